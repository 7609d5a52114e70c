import { useStoreState } from 'kad-engine';
import { FeatureFlagKey } from '../../../session/flags';
import { selectUserFeatureFlag } from '../../../session/selectors';
import { isWordedDeal } from '../../../shop/catalogue/bonusBuy';
import { checkProductAvailability } from '../../../shop/catalogue/product';
import { viewBonusBuyDetail } from '../../../shop/catalogue/viewBonusBuyDetail';
import { withKeyboardDismiss } from '../../../ui/keyboard';
import { getProductCardAccessibilityConfig } from './cardAccessibility';
import type { BodyProps, CardLook } from './cardBodyProps';
import { ProductCardLayout } from './legacy/ProductCardLayout';
import { ProductCardAdapter } from './ProductCardAdapter';
import { useCardDelivery } from './useCardDelivery';

interface CardBodyProps
  extends CardLook,
    Pick<
      BodyProps,
      'product' | 'isBackupSearch' | 'action' | 'width' | 'showOverlay' | 'onPressOverlay' | 'onPress' | 'onLongPress'
    > {
  /** In the basket. It is spoken, and it decides the way of delivery. */
  quantity?: number;
  amendOrderGroupId?: string;
  /** The label says nothing of a missing delivery slot. */
  bypassDeliverySlotCheck?: boolean;
  /** By default the deal's page or the product's. */
  onDealPress?: () => void;
  /** A screen reader's actions. */
  onAccessibilityIncrease?: () => void;
  onAccessibilityDecrease?: () => void;
}

export const useUiLibraryProductCard = () =>
  !!useStoreState(selectUserFeatureFlag(FeatureFlagKey.EnableUiLibraryProductCard));

/** A product as a card, in the body that the customer's flags choose. What its presses do is up to the caller. */
export function CardBody(props: CardBodyProps) {
  const { product, isBackupSearch, amendOrderGroupId, quantity = 0 } = props;
  const Body = useUiLibraryProductCard() ? ProductCardAdapter : ProductCardLayout;
  const hideVitalityIcon = useStoreState(selectUserFeatureFlag(FeatureFlagKey.HideVitalityIcon));
  const delivery = useCardDelivery(product, quantity, amendOrderGroupId);
  const onDealPress = props.onDealPress ?? (() => viewBonusBuyDetail(product, amendOrderGroupId));

  const accessibility = getProductCardAccessibilityConfig({
    product,
    activeQuantity: quantity,
    hasDeliverySlot: !!(delivery.enableSlotDisplayV2 ? delivery.deliverySlotV2 : delivery.firstAvailableDeliverySlot),
    bypassDeliverySlotCheck: props.bypassDeliverySlotCheck || !delivery.areSlotsKnown,
    onAccessibilityIncrease: props.onAccessibilityIncrease,
    onAccessibilityDecrease: props.onAccessibilityDecrease,
    onViewBonusBuyDetailForAccessibility: isWordedDeal(product.bonusBuy) ? onDealPress : undefined,
  });

  return (
    <Body
      {...props}
      isProductAvailable={checkProductAvailability(product, isBackupSearch)}
      delivery={delivery}
      showVitalityIcon={!hideVitalityIcon}
      accessibility={accessibility}
      onPress={withKeyboardDismiss(props.onPress)}
      onLongPress={withKeyboardDismiss(props.onLongPress)}
      onPressOverlay={withKeyboardDismiss(props.onPressOverlay)}
      onDealPress={onDealPress}
    />
  );
}
