import type { Feature } from 'kad-engine';
import { orderCartStoreState } from '../../customer/orders/amendment/slice';
import { ordersStoreState } from '../../customer/orders/slice';
import { WebSocketEventCode } from '../../customer/orders/trackingStates';
import { type PaymentOwner, registerPaymentOwner } from '../../customer/payments/owners';
import { useLapsedChange } from './edit/useLapsedChange';
import { screens } from './screens';

declare module '../../customer/payments/owners' {
  interface PaymentOwners {
    orderChange: PaymentOwner;
    tip: PaymentOwner;
  }
}
registerPaymentOwner('orderChange', async () => {
  const { handleAmendmentResult } = await import('../../customer/orders/amendment/payment');
  return { events: { [WebSocketEventCode.OrderAmendmentResult]: handleAmendmentResult } };
});
registerPaymentOwner('tip', async () => (await import('./rating/tipPayment')).tipPayment);

export const ordersFeature: Feature = {
  screens,
  slices: { ordersStoreState, orderCartStoreState },
  appEffects: [{ id: 'order-change', hook: useLapsedChange }],
};
