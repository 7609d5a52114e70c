import { theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';

export const StyledDivider = ({ marginVertical }: { marginVertical?: number }) => (
  <View style={[styles.line, { marginVertical }]} />
);

const styles = StyleSheet.create({
  // A border: a view of this height would vanish where its edges round to the same pixel.
  line: { width: '90%', marginLeft: '5%', borderTopWidth: 0.6, borderTopColor: theme.colors.skyBase },
});
