/*
 * Lays the delivery pill and the rating over the bottom edge of a product card. The row is
 * positioned absolutely, so it takes no room from the content above, which has to leave space for
 * it.
 */
import { StyleSheet, View } from 'react-native';
import { addPrefix } from '../testIds';
import type { CardPartProps } from './cardPart';
import { ProductCardPill } from './ProductCardPill';
import { ProductRating } from './ProductRating';

interface BottomSectionProps extends CardPartProps {
  pill?: ProductCardPill;
  rating?: ProductRating;
}

/** The delivery pill at the left and the rating at the right. */
export function BottomSection({ pill, rating, isAriaHidden, variant, baseTestId }: BottomSectionProps) {
  return (
    <View
      aria-hidden={isAriaHidden}
      testID={addPrefix('bottom-section-container', baseTestId)}
      style={[styles.section, !pill && styles.fromTheRight]}
    >
      {pill ? <ProductCardPill {...pill} variant={variant} baseTestId={baseTestId} /> : null}
      {rating ? <ProductRating {...rating} /> : null}
    </View>
  );
}

/**
 * `space-between` puts a lone child at the start of the row. Without a pill the row is reversed,
 * so its start is the right edge and the rating stays there.
 */
const styles = StyleSheet.create({
  section: {
    position: 'absolute',
    left: 8,
    right: 8,
    bottom: 8,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 3,
  },
  fromTheRight: { flexDirection: 'row-reverse' },
});
