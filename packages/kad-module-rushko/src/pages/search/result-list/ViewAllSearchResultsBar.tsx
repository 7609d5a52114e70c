// No screen uses this yet.

import { theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { returnToList } from '../../../customer/lists/listItems';
import { SearchButton } from '../SearchButton';

interface ViewAllSearchResultsBarProps {
  hasSearchResults?: boolean;
  onViewAllPressed?: () => void;
  isMyListAddProduct?: boolean;
  isEditMyList?: boolean;
}

export function ViewAllSearchResultsBar({
  hasSearchResults,
  onViewAllPressed,
  isMyListAddProduct,
  isEditMyList,
}: ViewAllSearchResultsBarProps) {
  if (!hasSearchResults) return null;
  return (
    <View style={styles.bar}>
      {isMyListAddProduct && (
        <SearchButton buttonText="Return To List" showSearchIcon={false} onPress={() => returnToList(isEditMyList)} />
      )}
      <SearchButton buttonText="See All Results" onPress={() => onViewAllPressed?.()} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    paddingVertical: 10,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 10,
    backgroundColor: theme.colors.white,
    boxShadow: '0 -2px 6px rgba(0, 0, 0, 0.08)',
  },
});
