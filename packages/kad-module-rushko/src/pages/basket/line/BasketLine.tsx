import type { LineItem } from 'kad-contracts/orders';
import { theme } from 'kad-ui-library';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { removeLines } from '../../../customer/cart/changeManyLines';
import { getCartLineItemDisplayName } from '../../../customer/cart/lineItems';
import { getProductLimitText } from '../../../customer/cart/messages/toasts';
import { isLineItemUnavailableForDelivery } from '../../../customer/cart/rules/availability';
import { isProductLimitExceeded } from '../../../customer/cart/rules/limits';
import { getPriceColor } from '../../../customer/cart/rules/priceColor';
import { useLineItemById } from '../../../customer/cart/selectors';
import { lineItemHasTriggeredDiscounts } from '../../../customer/cart/totals';
import type { Product } from '../../../shop/catalogue/product';
import { OutOfStockPill } from '../../product-cards/card/badges';
import { getQuantitySetterHint } from '../../product-cards/card/cardLabels';
import { QuantitySetter } from '../../product-cards/card/QuantitySetter';
import { HeldLine } from './HeldLine';
import { getAccessibilityOrderSummaryItemColumnLabel } from './lineLabel';
import {
  BasketItemNamePrice,
  BasketItemQuantitySetter,
  BasketItemRemovalRow,
  BasketItemWarning,
  BasketSummaryProductItemLayout,
} from './lineParts';
import { getItemPrice, hasBundledDiscountTriggered } from './linePrice';
import { getBasketLineItemWarningVisibility } from './lineWarnings';
import { BasketItemMedicalAidEligibility, getLineItemPharmacyInfo } from './medicalAid';
import { buildAccessibilityActions, useLineActions } from './useLineActions';

const { colors } = theme;

interface Circumstances {
  enableSlotDisplayV2: boolean;
  /** The whole delivery has no slot. */
  isBasketSlotUnavailable: boolean;
  hasPriceChanged: boolean;
  /** By the app's own rules, this line delays the delivery. */
  delayMessage?: string;
}

interface BasketLineProps extends Circumstances {
  lineId: string;
  /** Undefined while it is being loaded, null when the catalogue has none. */
  product: Product | null | undefined;
}

/** Reads its own record, so that a tap on another line doesn't render this one. */
export const BasketLine = memo(function BasketLine({ lineId, product, ...circumstances }: BasketLineProps) {
  const lineItem = useLineItemById(lineId);
  if (!lineItem?.quantity) return null;
  if (product) return <BasketSummaryProductItemV3 {...circumstances} lineItem={lineItem} product={product} />;
  return product === null ? <DelistedLine lineItem={lineItem} /> : <HeldLine lineItem={lineItem} />;
});

function BasketSummaryProductItemV3(props: Circumstances & { lineItem: LineItem; product: Product }) {
  const { lineItem, product, enableSlotDisplayV2, isBasketSlotUnavailable, hasPriceChanged, delayMessage } = props;
  const { quantity, warning, isStockAvailable } = lineItem;
  const actions = useLineActions(lineItem, product);

  const displayName = getCartLineItemDisplayName(product, lineItem.selectedWeightRange);
  const isUnavailableForDelivery = isLineItemUnavailableForDelivery(lineItem, enableSlotDisplayV2);
  const inactive = isBasketSlotUnavailable || isUnavailableForDelivery;
  const productLimitExceeded = isProductLimitExceeded(product.productServiceOptions, quantity + 1);
  const delayedWarningText = enableSlotDisplayV2 && lineItem.deliveryDelayed ? warning : delayMessage;
  const notes = getBasketLineItemWarningVisibility({
    enableSlotDisplayV2,
    isBasketSlotUnavailable,
    isUnavailableForDelivery,
    hasPriceChanged,
    delayedWarningText,
    productLimitExceeded,
    isLineItemInStock: isStockAvailable === true,
    lineItemWarning: warning,
  });
  const delays = delayMessage ? [{ lineItemId: lineItem.id, message: delayMessage }] : [];

  return (
    <BasketSummaryProductItemLayout
      testID="basket-line"
      product={product}
      inactive={inactive}
      onPress={actions.openProduct}
      accessibilityRole={inactive ? 'button' : 'adjustable'}
      accessibilityLabel={getAccessibilityOrderSummaryItemColumnLabel(
        lineItem,
        delays,
        product,
        quantity,
        isUnavailableForDelivery,
      )}
      accessibilityHint={inactive ? undefined : getQuantitySetterHint(quantity, isStockAvailable)}
      accessibilityActions={buildAccessibilityActions(isStockAvailable)}
      onAccessibilityAction={actions.onAccessibilityAction}
    >
      {/* The line's label says both in words. */}
      <View aria-hidden>
        <BasketItemNamePrice
          displayName={displayName}
          priceText={hasBundledDiscountTriggered(lineItem) ? undefined : getItemPrice(lineItem, product)}
          priceColor={getPriceColor(product.isOnPromotion, lineItemHasTriggeredDiscounts(lineItem))}
          isDisabled={inactive}
        />
      </View>
      {notes.showUnavailableForDeliveryTag && (
        <BasketItemRemovalRow onRemove={actions.remove}>
          <BasketItemWarning text={(enableSlotDisplayV2 && warning) || 'Not available for delivery'} />
        </BasketItemRemovalRow>
      )}
      {!inactive && isStockAvailable && (
        <BasketItemQuantitySetter>
          <QuantitySetter
            isActive
            quantity={quantity}
            productId={product.id}
            productName={displayName}
            disableAdd={productLimitExceeded}
            onIncreasePress={actions.increase}
            onDecreasePress={actions.decrease}
          />
        </BasketItemQuantitySetter>
      )}
      <BasketItemMedicalAidEligibility info={getLineItemPharmacyInfo(lineItem)} />
      {notes.showLineItemWarning && <BasketItemWarning text={warning ?? ''} iconSize={18} />}
      {notes.showOutOfStock && (
        <BasketItemRemovalRow onRemove={actions.remove}>
          <OutOfStockPill text="Out of Stock" />
        </BasketItemRemovalRow>
      )}
      {notes.showPriceChange && <BasketItemWarning text="Price change" isAtEnd />}
      {notes.showDeliveryDelayed && <BasketItemWarning text={delayedWarningText ?? ''} color={colors.charcoalbase} />}
      {notes.showProductLimitTag && (
        <BasketItemWarning
          text={getProductLimitText(product, quantity + 1)}
          color={colors.greyLight}
          iconColor={colors.greyLight}
        />
      )}
    </BasketSummaryProductItemLayout>
  );
}

/** The catalogue has no record of the product, but the cart still holds it. It has to go before the checkout. */
function DelistedLine({ lineItem }: { lineItem: LineItem }) {
  return (
    <View style={styles.delisted}>
      <BasketItemNamePrice displayName={lineItem.productMinInfo?.name ?? ''} priceColor={colors.greyLight} isDisabled />
      <BasketItemRemovalRow onRemove={() => removeLines([lineItem])}>
        <BasketItemWarning text="This product is no longer available" />
      </BasketItemRemovalRow>
    </View>
  );
}

const styles = StyleSheet.create({
  delisted: { gap: 8, paddingVertical: 12 },
});
