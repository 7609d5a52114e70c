import type { DisplayCategory } from 'kad-contracts/catalogue';
import { theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { DepartmentListItem } from '../../search/DepartmentListItem';

export const VIEW_ALL_CATEGORY_ID = '0';

interface DisplayCategoryListProps {
  displayCategories?: DisplayCategory[];
  /** Puts a "View All" row first, with the picture `l1CategoryImageId`. */
  showViewAllCategory?: boolean;
  l1CategoryImageId?: string;
  backgroundColor?: string;
  onPress: (category: DisplayCategory) => void;
  testID?: string;
}

export function DisplayCategoryList({ displayCategories, onPress, testID, ...look }: DisplayCategoryListProps) {
  const viewAll = { id: VIEW_ALL_CATEGORY_ID, name: 'View All', imageId: look.l1CategoryImageId, level: 0 };
  const byName = [...(displayCategories ?? [])].sort((one, other) => one.name.localeCompare(other.name));
  return (
    <View testID={testID} style={styles.list}>
      {(look.showViewAllCategory ? [viewAll, ...byName] : byName).map((category) => (
        <DepartmentListItem
          key={category.id}
          id={category.id}
          name={category.name}
          imageId={category.imageId}
          backgroundColor={look.backgroundColor}
          onPress={() => onPress(category)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { padding: theme.padding },
});
