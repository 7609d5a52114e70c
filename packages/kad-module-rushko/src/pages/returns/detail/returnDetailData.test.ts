import type { ReturnDetails } from 'kad-contracts/returns';
import {
  calculateTotalRefundAmountFromApprovedItems,
  mapReturnDetailItemsToOrderItems,
  mapReturnWithDetailsToReturnDetailData,
} from './returnDetailData';

const recordOf = (details: ReturnDetails) => mapReturnWithDetailsToReturnDetailData({ return: details });

test.each([
  ['approved', 101, 101],
  ['APPROVED', 2000, 2000],
  ['approved', 100, 0],
  ['declined', 2000, 0],
  [undefined, 2000, 0],
])('an item that is %s at %i cents refunds %i', (status, price, refund) => {
  expect(calculateTotalRefundAmountFromApprovedItems([{ status, price }])).toBe(refund);
});

test('a return that the service says nothing about still reads well', () => {
  expect(recordOf({})).toMatchObject({
    returnDate: '',
    returnStatus: 'Return Requested',
    collectionAddress: 'Address not available',
    paymentMethod: 'Refund my original payment method',
    productTotal: 'R0.00',
    collectionFee: 'R0.00',
    eta: '',
  });
});

test('the price of a line is shared among the units that go back, not those that were delivered', () => {
  const { returnItems, productTotal } = recordOf({
    returnItems: [
      { price: 1000, quantity: 5, selectedQuantity: 3, reason: 'Changed my mind' },
      { price: 500, quantity: 0 },
    ],
  });
  expect(productTotal).toBe('R15.00');
  expect(mapReturnDetailItemsToOrderItems(returnItems)).toMatchObject([
    { orderItemId: 'returned-item-0', quantity: 3, pricePerItem: 333, selectedReason: { name: 'Changed my mind' } },
    { orderItemId: 'returned-item-1', quantity: 1, pricePerItem: 500, selectedReason: undefined },
  ]);
});
