import { type APIResponse, CouldNotLoad, handleApiSuccess, MessagePage, safeNavigate, useLoad } from 'kad-engine';
import { List, theme } from 'kad-ui-library';
import { bagLine } from 'kad-ui-library/artwork';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { toggleListItem, useIsListItem } from '../../../customer/lists/listItems';
import { getCompletedOrders } from '../../../customer/orders/loading/pastOrders';
import { getProductIdsFromCompletedOrders } from '../../../customer/orders/rules/items';
import { PRODUCT_LIST_PAGE_PATH } from '../../../shop/catalogue/api';
import { SortOptionTypes } from '../../../shop/catalogue/constants';
import { loadProductPage } from '../../../shop/catalogue/filters/loadProductPage';
import { getProductDisplayName, type Product } from '../../../shop/catalogue/product';
import { RadioButton } from '../../../ui/controls/RadioButton';
import { SectionHeader } from '../../../ui/SectionHeader';
import { CardBody } from '../../product-cards/card/CardBody';
import { ItemSeparator } from '../../product-cards/rails/CardRow';
import { withOrderedWeight } from '../products/orderedWeight';

const { colors } = theme;
const PRODUCTS_WITHOUT_VIEW_ALL = 4;

/** The customer's regulars, to begin a list with. */
export function MyListProductCarousel({ isEditMyList }: { isEditMyList?: boolean }) {
  const { data, failure, reload } = useLoad(['regulars'], loadRegulars);
  if (!data) {
    if (failure) return <CouldNotLoad onRetry={reload} />;
    return <ActivityIndicator size="large" color={colors.greyLight} aria-label="Loading" style={styles.spinner} />;
  }
  const { hasNoRegulars, products } = data;
  if (hasNoRegulars) return <MessagePage drawing={bagLine} title="No regulars yet" titleTransform="uppercase" />;
  if (products.length === 0) return null;

  const viewAll = () =>
    safeNavigate('kad-module-rushko-MyShopProductListScreen', {
      products,
      productCount: products.length,
      isMyListAddProduct: true,
      isEditMyList,
    });
  return (
    <View style={styles.regulars}>
      <SectionHeader
        heading="Add from my regulars"
        viewAll={products.length > PRODUCTS_WITHOUT_VIEW_ALL}
        onViewAllPress={viewAll}
      />
      <List
        horizontal
        data={products.filter(getProductDisplayName)}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <RegularCard product={item} isEditMyList={isEditMyList} />}
        ItemSeparatorComponent={ItemSeparator}
        contentContainerStyle={styles.rail}
      />
    </View>
  );
}

function RegularCard({ product, isEditMyList }: { product: Product; isEditMyList?: boolean }) {
  const isChecked = useIsListItem(product.id);
  const toggle = () => toggleListItem(product, isEditMyList);
  const label = `Select ${getProductDisplayName(product)}`;
  return (
    <CardBody
      product={product}
      onPress={toggle}
      action={<RadioButton size={24} isChecked={isChecked} accessibilityLabel={label} onPress={toggle} />}
    />
  );
}

async function loadRegulars(): Promise<APIResponse<{ hasNoRegulars: boolean; products: Product[] }>> {
  const orders = await getCompletedOrders(false);
  if (!orders.ok) return orders;
  const { completedOrders } = orders.result;
  if (completedOrders.length === 0) return handleApiSuccess({ hasNoRegulars: true, products: [] });

  const page = await loadProductPage({
    productIds: getProductIdsFromCompletedOrders(completedOrders),
    selectedOption: SortOptionTypes.MyRegulars,
    url: PRODUCT_LIST_PAGE_PATH,
    showNotRangedProducts: true,
    showAllDisplayVariants: true,
  });
  if (!page.ok) return page;
  const lastFirst = [...completedOrders].reverse();
  const products = page.result.products.map((product) => withOrderedWeight(product, lastFirst));
  return handleApiSuccess({ hasNoRegulars: false, products });
}

const styles = StyleSheet.create({
  spinner: { marginTop: 64 },
  regulars: { paddingTop: 12 },
  rail: { paddingHorizontal: 16 },
});
