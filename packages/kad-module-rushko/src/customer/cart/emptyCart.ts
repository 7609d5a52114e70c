/*
 * Supplies the blank cart record, with zero totals and savings, that stands in where there is no
 * server cart.
 */
import type { CartSavings, DeliveryCart, LineItemTotals } from 'kad-contracts/orders';
import type { serviceOptionId } from '../../serviceOptions';

export const noTotals: LineItemTotals = { cartTotalAfterDiscounts: 0, discountTotal: 0, productTotal: 0 };
export const noSavings: CartSavings = { productSavings: 0, discountCodesSavings: 0, totalSavings: 0 };

/** A cart that the server does not know yet. */
export function emptyCart(option: serviceOptionId): DeliveryCart {
  // Totals and savings are copied, so that changing one cart's amounts can't alter the shared
  // constants or another empty cart.
  return {
    id: '',
    cartVersion: 0,
    updatedOn: Date.now(),
    lineItems: [],
    userId: '',
    serviceOptionId: option,
    deliverySlot: {},
    replacementOptions: [],
    replacementPreferenceId: '',
    minimumOrderValue: 0,
    paymentCard: null,
    stores: [],
    lineItemTotals: { ...noTotals },
    cartSavings: { ...noSavings },
  };
}
