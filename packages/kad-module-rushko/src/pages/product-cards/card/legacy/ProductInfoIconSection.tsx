/*
 * Fills the bottom row of the card with one status at most, and the age icon beside it. An
 * available product shows its delivery, unless the caller hides that and the space stays empty. An
 * unavailable one shows a pill if it is ranged, or else a badge that can be pressed.
 */
import { theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { AgeRestrictionIcon } from '../../../../icons/cardIcons';
import type { Product } from '../../../../shop/catalogue/product';
import { Badge, OutOfStockPill } from '../badges';
import { DeliveryPill } from '../DeliveryPill';
import type { CardDelivery } from '../useCardDelivery';

interface ProductInfoIconSectionProps {
  product: Product;
  isProductAvailable: boolean;
  delivery: CardDelivery;
  variant?: string;
  /**
   * Affects available products only; the out-of-stock and not-ranged labels still show.
   */
  hideDeliveryIndicator?: boolean;
  onNotRangedPress: () => void;
}

/** The card's last row: when the product can come, or why it can't, and the age limit. */
export function ProductInfoIconSection(props: ProductInfoIconSectionProps) {
  const { product, isProductAvailable } = props;
  return (
    <View style={styles.row}>
      <View style={styles.status}>
        {isProductAvailable && !props.hideDeliveryIndicator && (
          <DeliveryPill {...props.delivery} variant={props.variant} />
        )}
        {!isProductAvailable && product.ranged && <OutOfStockPill text="OUT OF STOCK" paddingHorizontal={8} />}
        {!isProductAvailable && !product.ranged && (
          <Badge
            text="NOT RANGED"
            backgroundColor={theme.colors.charcoalDark}
            textSize={11}
            padding={5}
            onPress={props.onNotRangedPress}
          />
        )}
      </View>
      {product.forOver18 && <AgeRestrictionIcon />}
    </View>
  );
}

/**
 * The status takes the free width even when empty, which keeps the age icon at the right edge.
 */
const styles = StyleSheet.create({
  row: { height: 24, flexDirection: 'row', alignItems: 'center' },
  status: { flex: 1, alignItems: 'flex-start' },
});
