import type { OrderTracking } from 'kad-contracts/orders';
import type { StoredOrder } from './orderGroups';

/** The steps that a customer follows, each with the codes that belong to it. */
const steps = [
  {
    code: 'placed',
    title: 'Order placed',
    text: 'We have your order',
    codes: ['placed', 'dropped', 'accepted', 'amend'],
  },
  {
    code: 'in-progress',
    title: 'Shopping',
    text: 'We are picking your products',
    codes: ['in-progress', 'items-missing'],
  },
  {
    code: 'shopping-complete',
    title: 'Getting ready',
    text: 'Your products are packed',
    codes: ['pick-complete', 'shopping-complete', 'awaiting-trip', 'ready-to-collect', 'driver-assigned', 'collected'],
  },
  {
    code: 'departed',
    title: 'On the way',
    text: 'Your driver has left the store',
    codes: ['departed', 'driver-departed', 'arrived'],
  },
  { code: 'delivered', title: 'Delivered', text: 'Enjoy your shopping', codes: ['delivered', 'delivery-confirmed'] },
];

const ended = new Map([
  ['cancelled', 'Your order was cancelled'],
  ['failed', 'We could not deliver your order'],
]);

const finalCodes = ['delivered', 'delivery-confirmed', 'delivery-missing', ...ended.keys()];

export const isActive = ({ status }: StoredOrder) => !finalCodes.includes(status.code);

export function statusOf(code: string): StoredOrder['status'] {
  const step = steps.find(({ codes }) => codes.includes(code));
  const ending = ended.get(code);
  return {
    code,
    orderStatus: ending ? 'Cancelled' : (step?.title ?? code),
    orderStatusSubtext: ending ?? step?.text ?? '',
  };
}

export function trackingOf({ status, serviceOptionId, deliveryTime }: StoredOrder): OrderTracking {
  const current = steps.findIndex(({ codes }) => codes.includes(status.code));
  return {
    orderStatuses: steps.map(({ code, title, text }, index) => ({
      code: index === current ? status.code : code,
      orderStatus: title,
      customerFacingStatusMessage: text,
      isComplete: index < current || status.code === 'delivered',
      isCurrent: index === current,
    })),
    currentState: { code: status.code, customerFacingStatusMessage: status.orderStatusSubtext },
    failureReason: ended.get(status.code) ?? '',
    ETA: deliveryTime,
    serviceOptionId,
  };
}
