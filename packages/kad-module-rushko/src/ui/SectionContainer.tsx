import { theme } from 'kad-ui-library';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { ComponentTypes } from '../home/constants';

/** The box of a merchandised section. Round tiles lie on a white card, all others on the page itself. */
export function SectionContainer({ componentType, style, ...view }: ViewProps & { componentType?: string }) {
  return <View {...view} style={[styles.box, componentType === ComponentTypes.Circular && styles.card, style]} />;
}

const styles = StyleSheet.create({
  box: { borderRadius: 15 },
  card: { margin: theme.margin, padding: theme.padding, backgroundColor: theme.colors.coreWhite },
});
