import { theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** The white panel with a page's buttons. */
export const Footer = ({ children }: { children: ReactNode }) => <View style={styles.footer}>{children}</View>;

const styles = StyleSheet.create({
  footer: {
    ...theme.bottomSheetBorderRadius,
    gap: 4,
    padding: 16,
    backgroundColor: theme.colors.white,
    boxShadow: '0 -2px 12px rgba(22, 28, 35, 0.08)',
  },
});
