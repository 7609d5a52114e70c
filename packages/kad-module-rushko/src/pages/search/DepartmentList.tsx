/*
 * Turns the components of a section into a column of pressable rows. A press passes the whole
 * component to goToScreen, which picks the destination, so the rows know nothing of navigation.
 */
import type { MerchandisedComponent } from 'kad-contracts/pages';
import { theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { useComponentNavigation } from '../product-cards/useComponentNavigation';
import { DepartmentListItem } from './DepartmentListItem';

/** The departments or destinations of a merchandised section, one under the other. */
export function DepartmentList({ components }: { components?: MerchandisedComponent[] }) {
  const { goToScreen } = useComponentNavigation();
  // Stands after the hook, which has to run on each render. An empty array passes this check and
  // leaves an empty padded box.
  if (!components) return null;
  return (
    <View style={styles.list}>
      {components.map((component) => (
        <DepartmentListItem
          key={component.id}
          id={component.id}
          name={component.displayName}
          imageId={component.imageId}
          componentTypeID={component.componentTypeId}
          backgroundColor={theme.colors.skyLight}
          onPress={() => goToScreen(component)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { padding: 10 },
});
