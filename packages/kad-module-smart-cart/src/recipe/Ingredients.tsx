/*
 * Lists a recipe's products in two columns, with one button that adds them to the basket. Heading
 * and products arrive as route parameters, for example from "View All" in the full recipe. The
 * same array feeds the count, the button and the grid, so the three agree.
 */
import { generateTestId, type ScreenProps } from 'kad-engine';
import { Button, CustomText, Fonts, List, theme } from 'kad-ui-library';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { getRushkoActiveProductProvider } from '../delivery/bridge';
import { ProductCard } from '../delivery/ProductCard';
import { NimbiScreenHeader } from '../ui/NimbiScreenHeader';
import { useAddAllIngredients } from './useAddAllIngredients';

const { colors } = theme;

export function Ingredients({ route }: ScreenProps<'module-smart-cart-Ingredients'>) {
  // Opened without parameters, the screen shows "0 Ingredients" and an empty grid.
  const { heading = 'Ingredients', products = [] } = route.params ?? {};
  // Drops a leading "shop" in any case: "Shop Vegetables" becomes "Vegetables", and six products
  // then read "6 Vegetables". "Shopping list" stays whole, because a space must follow the word.
  const title = heading.replace(/^shop\s+/i, '');
  const addAllIngredientsToBasket = useAddAllIngredients(products);
  // On a window 390 wide this gives 175. The grid's side padding of 12 leaves 183 for a column, so
  // 8 remain around the centred card. Taken from the hook, it follows a rotation.
  const gridWidth = useWindowDimensions().width / 2 - 20;
  const ActiveProductProvider = getRushkoActiveProductProvider();

  // The list's key joins ID and position, so a product listed twice still has two different keys,
  // such as "7-0" and "7-3". The provider wraps the whole list so that the cards share it.
  return (
    <View testID={generateTestId('ingredients-screen')} style={styles.screen}>
      <NimbiScreenHeader title={title} dark={false} />
      <View testID={generateTestId('ingredients-divider')} style={styles.divider} />
      <View testID={generateTestId('ingredients-header-bar')} style={styles.bar}>
        <CustomText
          testID={generateTestId('ingredients-count')}
          value={`${products.length} ${title}`}
          style={styles.count}
        />
        <Button
          title="Add All To Basket"
          accessibilityLabel="Add all ingredients to basket"
          testID={generateTestId('ingredients-add-all-btn')}
          onPress={addAllIngredientsToBasket}
          width="auto"
          height={40}
          paddingHorizontal={12}
          borderRadius={15}
          buttonColor={colors.raDerizuFauxSalmon}
          titleColor={colors.white}
          fontSize={12}
          fontFamily={Fonts.OpenSansExtraBold800}
        />
      </View>
      <View style={styles.grid}>
        <ActiveProductProvider>
          <List
            testID={generateTestId('ingredients-product-grid')}
            data={products}
            numColumns={2}
            showsVerticalScrollIndicator={false}
            keyExtractor={({ id }, index) => `${id}-${index}`}
            renderItem={({ item, index }) => (
              <View style={styles.cell}>
                <ProductCard
                  product={item}
                  addToBasketPosition={index}
                  borderColor="transparent"
                  gridWidth={gridWidth}
                />
              </View>
            )}
            contentContainerStyle={styles.cells}
          />
        </ActiveProductProvider>
      </View>
    </View>
  );
}

/**
 * Both the screen and the grid need flex: 1, which gives the list a bounded height to scroll in.
 * The bottom padding lets the last row scroll clear of the edge.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  divider: { height: 1, marginHorizontal: 16, backgroundColor: colors.skyLight },
  bar: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 12, paddingHorizontal: 16 },
  count: { flex: 1, fontFamily: Fonts.OpenSansSemiBold600, fontSize: 14, color: colors.greyLight },
  grid: { flex: 1, backgroundColor: colors.skyLight },
  cells: { paddingTop: 8, paddingHorizontal: 12, paddingBottom: 64 },
  cell: { alignItems: 'center' },
});
