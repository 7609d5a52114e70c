/*
 * Shows the variants of a product as a sideways row of picture cards, with the one on display
 * marked. Tapping another card opens that variant's own page and takes the tracking origin and any
 * order along. The full list is left to the parent, which is told when "View All" is pressed.
 * Duplicates are removed before drawing, and each card is keyed by its variant's id.
 */
import { Image } from 'expo-image';
import { generateTestId } from 'kad-engine';
import { CustomText, Fonts, selectedState, TouchRoom, theme, VariantsIcon } from 'kad-ui-library';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { type OpenPDPParams, useOpenPDP } from '../../../shop/catalogue/openPDP';
import { getDedupedDisplayVariants, getProductDisplayName, type Product } from '../../../shop/catalogue/product';
import { SectionHeading } from '../SectionHeading';

const { colors } = theme;

interface VariantProductCarouselProps {
  /**
   * The product on display, which supplies both the variants and the id of the marked card.
   */
  product: Product;
  /** Handed on to the page of a variant. */
  origin: OpenPDPParams;
  /**
   * The parent opens the sheet, so this component keeps no state of its own.
   */
  onViewAllPress: () => void;
}

export function VariantProductCarousel({ product, origin, onViewAllPress }: VariantProductCarouselProps) {
  const openPDP = useOpenPDP();
  return (
    <View style={styles.section}>
      <View style={styles.header}>
        <SectionHeading value="More Options" />
        <VariantsIcon size={20} />
        <TouchableOpacity accessibilityRole="button" onPress={onViewAllPress} style={styles.viewAll}>
          <TouchRoom />
          <CustomText value="View All" fontFamily={Fonts.OpenSansBold700} fontColor={colors.brindleTeal} />
        </TouchableOpacity>
      </View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.row}
        contentContainerStyle={styles.cards}
      >
        {getDedupedDisplayVariants(product).map((variant) => {
          // The marked card ignores a tap, as its page is already open. Its state is also given to
          // screen readers, and the name sits on the touchable, which is why the picture's own
          // label is empty.
          const isShown = variant.id === product.id;
          return (
            <TouchableOpacity
              key={variant.id}
              accessibilityRole="button"
              accessibilityLabel={getProductDisplayName(variant)}
              {...selectedState(isShown)}
              testID={generateTestId(`variant-product-card-${variant.id}`)}
              onPress={() => !isShown && openPDP({ ...origin, product: variant })}
              style={[styles.card, isShown && styles.shown]}
            >
              <Image
                accessibilityLabel=""
                source={{ uri: variant.imageProductCardURL }}
                contentFit="contain"
                style={styles.image}
              />
            </TouchableOpacity>
          );
        })}
      </ScrollView>
    </View>
  );
}

/**
 * The row's negative margin cancels the page's side padding so that cards scroll to the screen's
 * edge, and the content padding moves the first card back in line. With a padding of 16, the card
 * starts at -16 + 16 = 0.
 */
const styles = StyleSheet.create({
  section: { marginTop: 24, gap: 16 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  viewAll: { marginLeft: 'auto' },
  row: { marginHorizontal: -theme.padding },
  cards: { gap: 8, paddingHorizontal: theme.padding },
  card: {
    width: 100,
    height: 100,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: theme.borderRadius,
    borderWidth: 1,
    borderColor: colors.skyLight,
  },
  shown: { borderColor: colors.brindleTeal },
  image: { width: 80, height: 80 },
});
