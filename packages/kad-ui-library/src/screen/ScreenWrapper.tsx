/*
 * Fills the screen with a content area whose rounded top corners stand out against a dark
 * backdrop, and keeps the content clear of the phone's bottom bar.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '../theme';
import { useInsets } from './insets';

export interface ScreenWrapperProps {
  children?: ReactNode;
  backgroundColor?: string;
  /**
   * Lets the content run to the bottom edge; the children then have to keep clear of the bar
   * themselves.
   */
  ignoreInsets?: boolean;
}

export function ScreenWrapper({ children, backgroundColor, ignoreInsets = false }: ScreenWrapperProps) {
  const { bottom } = useInsets();
  return (
    <View style={styles.wrapper}>
      <View
        style={[
          styles.content,
          { backgroundColor: backgroundColor || theme.colors.white, paddingBottom: ignoreInsets ? 0 : bottom },
        ]}
      >
        {children}
      </View>
    </View>
  );
}

/**
 * Without `overflow: 'hidden'` children would paint over the rounded corners.
 */
const styles = StyleSheet.create({
  wrapper: { flex: 1, backgroundColor: theme.colors.charcoalbase },
  content: { flex: 1, borderTopLeftRadius: 30, borderTopRightRadius: 30, overflow: 'hidden' },
});
