import { theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

export const rowText = { fontSize: 14, lineHeight: 20, fontColor: theme.colors.greyLight };

export function ConsentRow({ children }: { children: ReactNode }) {
  return <View style={styles.row}>{children}</View>;
}

const styles = StyleSheet.create({
  row: { minHeight: 48, marginVertical: 8, flexDirection: 'row', alignItems: 'center', gap: 12 },
});
