import { CustomText, dismissingByDrag, Fonts, List, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDelivery } from '../../../store';
import { ScreenContainer } from '../../../ui/ScreenContainer';
import { SearchHeader } from '../../search/header/SearchHeader';
import { SearchHeaderTheme, SearchInputTheme } from '../../search/header/themes';
import { ProductSearchResultListItem } from '../../search/result-list/ProductSearchResultListItem';
import { CreateListScreenHeader } from '../ui/CreateListScreenHeader';
import { CreateListButtons } from './CreateListButtons';
import { MyListProductCarousel } from './MyListProductCarousel';
import { NewListDetails } from './NewListDetails';

const { colors, borderRadius } = theme;

interface ListFormProps {
  title: string;
  isEditMyList?: boolean;
  onSave: () => void;
  /** Between the name and the products. */
  children?: ReactNode;
}

/** The working copy, as one virtual list of its products. While it has none, the regulars are offered. */
export function ListForm({ title, isEditMyList, onSave, children }: ListFormProps) {
  const products = useDelivery(({ myList }) => myList.myListItems);
  return (
    <ScreenContainer backgroundColour={colors.white} topColour={colors.white}>
      <CreateListScreenHeader title={title} isEditMyList={isEditMyList} warnsOfUnsavedChanges />
      <View style={styles.body}>
        <List
          data={products}
          keyExtractor={({ id }) => id}
          renderItem={({ item, index }) => (
            <View
              style={[
                styles.row,
                index === 0 ? styles.first : styles.divided,
                index === products.length - 1 && styles.last,
              ]}
            >
              <ProductSearchResultListItem product={item} isMyListAddProduct isEditMyList={isEditMyList} />
            </View>
          )}
          ListHeaderComponent={
            <View style={styles.header}>
              <NewListDetails isEditMyList={isEditMyList} />
              {children}
              <ChoseProductForList count={products.length} isEditMyList={isEditMyList} />
            </View>
          }
          ListEmptyComponent={<MyListProductCarousel isEditMyList={isEditMyList} />}
          maintainVisibleContentPosition={{ disabled: true }}
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode={dismissingByDrag}
        />
        <CreateListButtons onSave={onSave} />
      </View>
    </ScreenContainer>
  );
}

function ChoseProductForList({ count, isEditMyList }: { count: number; isEditMyList?: boolean }) {
  return (
    <>
      <CustomText value="CHOOSE PRODUCTS" accessibilityRole="header" style={styles.heading} />
      <CustomText value={`${count} products added`} accessibilityLiveRegion="polite" style={styles.count} />
      <SearchHeader
        hideBackArrow
        navigateToSearchWhenSelected
        showSoftInputOnFocus={false}
        headerTheme={SearchHeaderTheme.Light}
        searchInputTheme={SearchInputTheme.Light}
        searchInputMarginTop={8}
        isMyListAddProduct
        isEditMyList={isEditMyList}
      />
    </>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1, backgroundColor: colors.skyLight },
  header: { backgroundColor: colors.white },
  heading: { marginHorizontal: 16, fontFamily: Fonts.OpenSansExtraBold800, fontSize: 20, color: colors.charcoalDark },
  count: { marginHorizontal: 16, fontFamily: Fonts.OpenSansSemiBold600, fontSize: 14, color: colors.greyLighter },
  row: { overflow: 'hidden', marginHorizontal: 12, backgroundColor: colors.white },
  first: { marginTop: 12, borderTopLeftRadius: borderRadius, borderTopRightRadius: borderRadius },
  divided: { borderTopWidth: 2, borderTopColor: colors.skyLight },
  last: { marginBottom: 16, borderBottomLeftRadius: borderRadius, borderBottomRightRadius: borderRadius },
});
