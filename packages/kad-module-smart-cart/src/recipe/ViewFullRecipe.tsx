/*
 * Shows a whole recipe from its route parameters: the card, rows of products to buy, then
 * ingredients, method, and the optional serving ideas and tip. Nothing is fetched at this level.
 * The product rows lead on to the Ingredients screen, which gets the same heading and products as
 * parameters.
 */
import { generateTestId, getErrorMessage, logger, type ScreenProps, safeNavigate } from 'kad-engine';
import { Button, CustomText, Fonts, theme } from 'kad-ui-library';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ProductRow } from '../delivery/ProductRow';
import type { Product } from '../delivery/products';
import { NimbiScreenHeader } from '../ui/NimbiScreenHeader';
import { RecipeCard } from './RecipeCard';

const { colors } = theme;
/**
 * Used for the page's side padding and for the product row's bleed, so the two have to change
 * together.
 */
const MARGIN = 16;

/**
 * Here a failed share is logged as a warning, with no message on the screen.
 */
const logFailure = (message: string, failure: unknown) => logger.warn(message, { error: getErrorMessage(failure) });

/**
 * The parameters are the recipe itself, so the screen can't be opened without them.
 */
export function ViewFullRecipe({ route: { params: recipe } }: ScreenProps<'module-smart-cart-ViewFullRecipe'>) {
  const { chatId, products, ingredients, method, serveWith, tip } = recipe;
  // The !! before the length and the tip matters: a bare 0 or empty string would be handed to the
  // View as text, which React Native doesn't allow outside a text element. Product groups are
  // keyed by title, so titles must differ within a recipe.
  return (
    <View testID={generateTestId('view-full-recipe-screen')} style={styles.screen}>
      <NimbiScreenHeader title="View Recipe" dark={false} />
      <View style={styles.divider} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <RecipeCard recipe={recipe} chatId={chatId} variant="full" onShareFailure={logFailure} />
        {products?.map(({ title, items }) => (
          <ProductCarouselSection key={title} heading={title} products={items} />
        ))}
        <RecipeList title="Ingredients" items={ingredients} marginTop={12} />
        <RecipeList title="Method" items={method} variant="numbered" marginTop={15} />
        {!!serveWith?.length && <RecipeList title="Serve with" items={serveWith} marginTop={15} />}
        {!!tip && (
          <View style={styles.tip}>
            <CustomText value="Tip" accessibilityRole="header" style={[styles.text, styles.tipTitle]} />
            <CustomText value={tip} style={styles.text} />
          </View>
        )}
      </ScrollView>
    </View>
  );
}

/**
 * "View All" passes the heading on unchanged; the Ingredients screen itself removes a leading
 * "Shop ". The row gets the page's margin as its bleed, since it sits inside the padded content.
 */
function ProductCarouselSection({ heading, products }: { heading: string; products: Product[] }) {
  return (
    <View testID={generateTestId('product-carousel-section')} style={styles.section}>
      <View testID={generateTestId('product-carousel-heading')} style={styles.headingRow}>
        <CustomText value={heading} accessibilityRole="header" style={styles.heading} />
        <Button
          title="View All"
          variant="link"
          width="auto"
          testID={generateTestId('product-carousel-view-all')}
          onPress={() => safeNavigate('module-smart-cart-Ingredients', { heading, products })}
        />
      </View>
      <ProductRow testID={generateTestId('product-carousel-list')} products={products} bleed={MARGIN} />
    </View>
  );
}

interface RecipeListProps {
  title: string;
  items: string[];
  /**
   * Numbered is for steps whose order counts, as in the method.
   */
  variant?: 'bullet' | 'numbered';
  marginTop: number;
}

/**
 * Numbers start at 1, so the item at index 0 is marked "1.". The index is also the key, which lets
 * two equal lines stand in one list; it suits items that are not reordered. The test ID keeps the
 * title's spaces: "Serve with" gives "recipe-list-serve with".
 */
function RecipeList({ title, items, variant = 'bullet', marginTop }: RecipeListProps) {
  return (
    <View testID={generateTestId(`recipe-list-${title.toLowerCase()}`)} style={[styles.list, { marginTop }]}>
      <CustomText value={title} accessibilityRole="header" style={styles.heading} />
      {items.map((item, index) => (
        <View key={index} accessible style={styles.item}>
          <CustomText value={variant === 'numbered' ? `${index + 1}.` : '•'} style={[styles.text, styles.marker]} />
          <CustomText value={item} style={[styles.text, styles.itemText]} />
        </View>
      ))}
    </View>
  );
}

/**
 * The marker's fixed width of 24 makes the texts start in one line, whether a bullet, "1." or
 * "10." stands before them. With flex: 1, a long item wraps beside its marker, not under it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  divider: { height: 1, marginHorizontal: MARGIN, backgroundColor: colors.skyBase },
  content: { paddingTop: 18, paddingHorizontal: MARGIN, paddingBottom: 60 },
  section: { marginTop: 16, marginBottom: 8 },
  headingRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: 12 },
  heading: { flexShrink: 1, fontFamily: Fonts.OpenSansBold700, fontSize: 16, color: colors.charcoalDark },
  list: { gap: 8, marginBottom: 10 },
  item: { flexDirection: 'row' },
  text: { fontSize: 14, lineHeight: 20, color: colors.greyLight },
  marker: { width: 24 },
  itemText: { flex: 1 },
  tip: { gap: 4, marginTop: 10 },
  tipTitle: { fontFamily: Fonts.OpenSansBold700 },
});
