import { type DeliveryState, deliveryActions, deliveryState, useDelivery } from '../../../store';
import { creditRequestItemsWithClaimReason } from '../rules/claimableItems';

const selectItems = ({ creditRequest }: DeliveryState) => creditRequest.creditRequestItems;

/** The items that have a reason: what the review lists and the summary sends. */
export const useClaimItems = () => creditRequestItemsWithClaimReason(useDelivery(selectItems)) ?? [];

/** Stops at what was supplied. Below 1 the item leaves the request, and so do those that were skipped. */
export function changeCreditQuantity(itemId: string, by: 1 | -1) {
  const items = (creditRequestItemsWithClaimReason(selectItems(deliveryState())) ?? []).flatMap((item) => {
    const creditQuantity = item.creditQuantity + by;
    if (item.orderItem.id !== itemId || (by > 0 && creditQuantity > (item.orderItem.resolved ?? 0))) return item;
    return creditQuantity > 0 ? { ...item, creditQuantity } : [];
  });
  deliveryActions().creditRequest.updateCreditRequestItems(items);
}

/** Among all items, the skipped ones too, as the reasons step counts them. */
export const indexOfClaimItem = (itemId: string) =>
  selectItems(deliveryState())?.findIndex(({ orderItem }) => orderItem.id === itemId);
