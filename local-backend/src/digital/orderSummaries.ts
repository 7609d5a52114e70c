/*
 * Shows digital purchases in the form of the order history. The customer's purchases are filtered
 * by product name and each becomes a group holding a single order of one product. Its status is
 * worked out from the purchase and its payment together.
 */
import type { OrderStatus } from 'kad-contracts/orders';
import type { OrderGroupSummary } from 'kad-contracts/placedOrders';
import type { Shop } from '../core/shop';
import type { Customer } from '../customer/customer';
import { type Purchase, purchasesOf } from './purchases';

/** For the history of the orders service: each purchase is a group of one order. */
export const digitalOrderSummaries = (shop: Shop, customer: Customer, search: string): OrderGroupSummary[] => {
  // Every word has to occur somewhere in the name, in any order: "gift road" finds "Long Road Gift
  // Voucher R1000". An empty search gives one empty word, which every name contains, so nothing is
  // filtered out.
  const words = search.toLowerCase().split(/\s+/);
  return purchasesOf(shop, customer)
    .filter(({ productName }) => words.every((word) => productName.toLowerCase().includes(word)))
    .map(summaryOf);
};

function summaryOf(purchase: Purchase): OrderGroupSummary {
  const { id, productId, productImageId: imageId, amount } = purchase;
  const status = orderStatusOf(purchase);
  return {
    id,
    reference: purchase.tbpReconReference,
    createdOn: purchase.createdAt,
    orderGroupCustomerStatus: status.orderStatus,
    totals: { priceFactor: 100, cartTotal: amount, productCosts: amount, totalOwing: amount },
    orders: [
      {
        id,
        serviceOptionId: 'digital',
        status,
        // The vendor answers within seconds.
        finalStatusTime: status.code === 'in-progress' ? undefined : purchase.createdAt,
        quantity: 1,
        productIds: [productId],
        productImageIds: [imageId],
        products: [{ imageId, counts: { quantity: 1, missing: 0 } }],
      },
    ],
  };
}

/**
 * The vendor's outcome is asked first. A declined payment leaves the purchase at `Created`, so it
 * shows only in `payment.status`; a new attempt sets that back, and the order reads "Processing"
 * again.
 */
function orderStatusOf({ status, payment }: Purchase): OrderStatus {
  if (status === 'Completed') return { code: 'delivered', orderStatus: 'Delivered' };
  if (status === 'Failed') return { code: 'failed', orderStatus: 'Failed' };
  if (payment.status === 'failed') return { code: 'failed', orderStatus: 'Payment failed' };
  return { code: 'in-progress', orderStatus: 'Processing' };
}
