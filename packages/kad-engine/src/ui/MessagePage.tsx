import { EmptyState, type EmptyStateProps, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Emblem, type EmblemProps } from './Emblem';

interface MessagePageProps extends EmblemProps, Pick<EmptyStateProps, 'titleTransform' | 'testID'> {
  title: string;
  text?: string;
  /** What the customer can do here. */
  children?: ReactNode;
}

/** In place of a page's content: an emblem, a message and its buttons. */
export function MessagePage({ drawing, accents, color, discColor, text, children, ...message }: MessagePageProps) {
  return (
    <EmptyState
      {...message}
      picture={<Emblem drawing={drawing} accents={accents} color={color} discColor={discColor} />}
      description={text}
      color={theme.colors.greyLighter}
    >
      {children && <View style={styles.actions}>{children}</View>}
    </EmptyState>
  );
}

const styles = StyleSheet.create({
  actions: { width: 240, maxWidth: '100%', marginTop: 16, gap: 8 },
});
