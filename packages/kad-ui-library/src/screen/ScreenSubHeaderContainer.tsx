import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { getBackgroundColor, type HeaderVariant } from './headerColors';

export interface ScreenSubHeaderContainerProps {
  variant?: HeaderVariant;
  /** On all sides; by default 16 on all but the top. */
  padding?: number;
  children?: ReactNode;
}

/** Continues a header bar of the same variant downwards. */
export function ScreenSubHeaderContainer({ variant = 'dark', padding, children }: ScreenSubHeaderContainerProps) {
  return (
    <View
      style={[padding === undefined ? styles.padded : { padding }, { backgroundColor: getBackgroundColor(variant) }]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ padded: { paddingHorizontal: 16, paddingBottom: 16 } });
