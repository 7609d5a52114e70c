import type { DeliveryCart } from 'kad-contracts/orders';
import { lazyView } from 'kad-engine';
import { DEFAULT_PRICE_FACTOR } from '../../../constants';
import { deliveryState } from '../../../store';
import { trackGoToCartViaToasty } from '../basketEvents';
import { getKudoSavingsBannerValues, hasActiveKudoSavingsPlus, selectFreeDeliveryAmount } from '../freeDelivery';
import { ChangedCartToastyMessage, openBasket, showBasketToast } from './toasts';

interface ChangedTotal {
  /** In rands, before discounts. */
  previousCartTotal: number;
  isIncrease: boolean;
  isLineItemRemoved: boolean;
}

const Badge = lazyView(
  async () => (await import('../../../icons/KudoSavingsPlusBadgeImage')).KudoSavingsPlusBadgeImage,
);

/** Tells a member that a change has won or lost the free delivery, and anyone that it has removed a product. */
export function showFreeDeliveryThresholdToasty(change: ChangedTotal, cart: DeliveryCart) {
  const isMember = hasActiveKudoSavingsPlus();
  if (isMember && !deliveryState().app.kudoSavingsPlusBanner) getKudoSavingsBannerValues();

  if (isMember && hasCrossedAmount(change, cart)) {
    const message = <KSPlusToastyMessage isAdding={change.isIncrease} />;
    showBasketToast({ message, customIcon: <Badge />, primaryAction: openBasketFromToasty });
  } else if (change.isLineItemRemoved) {
    showBasketToast({ message: 'Product removed from basket.', primaryAction: openBasketFromToasty });
  }
}

function hasCrossedAmount({ isIncrease, previousCartTotal: before }: ChangedTotal, cart: DeliveryCart) {
  const amount = selectFreeDeliveryAmount(deliveryState(), cart.serviceOptionId);
  if (amount === undefined) return false;
  const after = (cart.lineItemTotals?.cartTotalAfterDiscounts ?? 0) / DEFAULT_PRICE_FACTOR;
  return isIncrease ? before <= amount && amount <= after : after <= amount && amount <= before;
}

function openBasketFromToasty() {
  trackGoToCartViaToasty();
  openBasket();
}

function KSPlusToastyMessage({ isAdding }: { isAdding: boolean }) {
  return (
    <ChangedCartToastyMessage
      nonBoldFirstText={`Product ${isAdding ? 'added to your' : 'removed from'} basket.`}
      boldText={isAdding ? '\nFree delivery achieved!' : " You don't get free delivery."}
      boldWeight="800"
    />
  );
}
