import type { OrderItem } from 'kad-contracts/orders';
import type { ReplacementDecision } from 'kad-contracts/placedOrders';
import { truncateToCents } from '../../../shop/catalogue/prices';
import type { Product } from '../../../shop/catalogue/product';

/** What the picker is told about a sold-out item; without a backup, that the customer wants none. */
export function createReplacementDecision(orderItem: OrderItem, backup?: Product): ReplacementDecision {
  return {
    accepted: !!backup,
    original: getOriginalOrderItem(orderItem),
    replacement: backup && createReplacementOrderItem(backup, orderItem),
  };
}

function getOriginalOrderItem(orderItem: OrderItem): OrderItem {
  return {
    ...orderItem,
    productId: orderItem.productMinInfo?.id ?? '',
    priceFactor: 100,
    price: truncateToCents(orderItem.price ?? 0),
    replaced: orderItem.quantity,
  };
}

function createReplacementOrderItem(backup: Product, orderItem: OrderItem): Partial<OrderItem> {
  return {
    productMinInfo: { ...backup, variableWeightOptions: backup.variableWeightOptions ?? undefined },
    productId: backup.id,
    priceFactor: 100,
    price: truncateToCents(backup.price),
    replacementInfo: { replacedOrderItemId: orderItem.id },
    quantity: orderItem.quantity,
    resolved: 0,
    missing: 0,
    replaced: 0,
    selectedWeightRange: backup.selectedWeightRange,
  };
}
