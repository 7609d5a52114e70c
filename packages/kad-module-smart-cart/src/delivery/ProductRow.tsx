/*
 * Lays product cards in a horizontal list, inside the provider that keeps one stepper open at a
 * time. The row reaches past the page's margin by `bleed` on both sides, and the list's content
 * padding gives the same distance back. With a `bleed` of 16 the first card therefore still starts
 * in line with the page.
 */
import { List } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { SmartBasketJourney } from '../constants';
import { getRushkoActiveProductProvider } from './bridge';
import { CARD_HEIGHT, ProductCard } from './ProductCard';
import { getProductId, type Product } from './products';

interface ProductRowProps {
  products: Product[];
  /** The page's side margin: the cards scroll through it to the edge of the screen. */
  bleed: number;
  addToBasketJourney?: string;
  testID?: string;
}

export function ProductRow({ products, bleed, addToBasketJourney, testID }: ProductRowProps) {
  const ActiveProductProvider = getRushkoActiveProductProvider();
  // The default is needed here although `ProductCard` has the same one: the card spreads its props
  // over its defaults, so a journey passed as undefined would replace it.
  const journey = addToBasketJourney ?? SmartBasketJourney.RECIPE_BASKET_JOURNEY;
  // The index in each key keeps it unique when a product is listed twice, as in `milk-0` and
  // `milk-3`.
  return (
    <ActiveProductProvider>
      <View style={{ minHeight: CARD_HEIGHT, marginHorizontal: -bleed }}>
        <List
          horizontal
          nestedScrollEnabled
          testID={testID}
          data={products}
          keyExtractor={(product, index) => `${getProductId(product, index)}-${index}`}
          renderItem={({ item, index }) => (
            <ProductCard product={item} addToBasketPosition={index} addToBasketJourney={journey} />
          )}
          ItemSeparatorComponent={Gap}
          contentContainerStyle={{ paddingHorizontal: bleed }}
        />
      </View>
    </ActiveProductProvider>
  );
}

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({ gap: { width: 8 } });
