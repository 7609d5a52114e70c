/*
 * Loads the products related to the one on the page and shows them as a row of cards. While
 * loading, a skeleton with the same heading holds the place. Without any result the band vanishes,
 * unless the reader has already scrolled to its end, in which case a blank space is kept.
 */
import { handleApiSuccess, useLoad } from 'kad-engine';
import { InView, Skeleton, SkeletonBlock, theme } from 'kad-ui-library';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AddToBasketJourney } from '../../../analytics/constants';
import { getRelatedProducts } from '../../../shop/catalogue/lookups';
import { getCardMinHeight, getCardWidth } from '../../product-cards/card/cardSizes';
import type { ProductCardProps } from '../../product-cards/card/ProductCard';
import { CardRow } from '../../product-cards/rails/CardRow';
import { SectionHeading } from '../SectionHeading';

/**
 * These props are not used here but passed on to the cards.
 */
interface RelatedProductsProps
  extends Pick<ProductCardProps, 'onClose' | 'amendOrderGroupId' | 'trackSelectedMacroFilters'> {
  productId: string;
}

export function RelatedProducts({ productId, ...card }: RelatedProductsProps) {
  // The product id is part of the key, so each product has its own result.
  const { data, isLoading } = useLoad(['related products', productId], async () =>
    handleApiSuccess(await getRelatedProducts(productId)),
  );
  // It is only ever set to true: once the end strip has come into view, scrolling back up does not
  // undo it.
  const [isPassed, setIsPassed] = useState(false);

  // This must come before the check for an empty list, because data that has not arrived looks the
  // same as none.
  if (isLoading) {
    return (
      <View style={styles.band}>
        <SectionHeading value="Related Products" style={styles.heading} />
        <Skeleton style={styles.cards}>
          {['first', 'second', 'third'].map((key) => (
            <SkeletonBlock
              key={key}
              width={getCardWidth()}
              height={getCardMinHeight()}
              radius={15}
              style={styles.card}
            />
          ))}
        </Skeleton>
        <InView share={0} onChange={(isInView) => isInView && setIsPassed(true)} style={styles.end} />
      </View>
    );
  }
  // Whoever reads what follows must not see it jump.
  if (!data?.length) return isPassed ? <View style={styles.room} /> : null;
  return (
    <View style={styles.band}>
      <SectionHeading value="Related Products" style={styles.heading} />
      <CardRow {...card} products={data} addToBasketJourney={AddToBasketJourney.RelatedProducts} />
    </View>
  );
}

/**
 * Declared above `styles`, which reads it as soon as the module loads.
 */
const HEADING_HEIGHT = 22;

/**
 * The negative side margin lets the band reach past the page's padding. In `room`, two of the five
 * margins match those above and below the heading and two match the end strip.
 */
const styles = StyleSheet.create({
  band: { marginTop: 16, marginHorizontal: -theme.padding, backgroundColor: theme.colors.skyLighter },
  heading: { margin: theme.margin },
  cards: { flexDirection: 'row', gap: 8, paddingHorizontal: theme.margin, overflow: 'hidden' },
  card: { backgroundColor: theme.colors.skyBase },
  end: { height: 2 * theme.margin },
  room: { height: 5 * theme.margin + HEADING_HEIGHT + getCardMinHeight() },
});
