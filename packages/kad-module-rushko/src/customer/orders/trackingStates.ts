/*
 * Names the socket events that this package handles for orders, returns, payments and the account,
 * and lists them in the form in which the listener subscribes. The values are the wire codes, so
 * they must match what the socket sends, including the mix of upper case, dots and hyphens. The
 * subscription list takes its codes from the first table, so a spelling is changed in one place.
 */
import { MODULE_ID } from '../../constants';

/** Codes of the order-events socket. The two that end in a point are prefixes. */
export const WebSocketEventCode = {
  OrderETA: 'ORDER.ETA_UPDATED',
  StatusUpdates: 'ORDER.STATUS.',
  CreditUpdated: 'credit-updated',
  PickingUpdate: 'picking-count-update',
  DriverTracking: 'ORDER.DRIVER_LOCATION_UPDATED',
  SlotCapacityUpdated: 'slot-capacity-updated',
  OrderAmendmentResult: 'ORDER.AMENDMENT_PAYMENT_RESULT',
  ReturnDriverLocationUpdated: 'return.driver_location_updated',
  ReturnStatusUpdates: 'return.status.',
  OrderPayment: 'payment.order',
  OrderTip: 'payment.tip',
  UserFeatureFlag: 'user.feature.flag',
  PaymentRefund: 'payment.refund',
  DigitalOrderStatus: 'digital-order.status',
  CustomerAddressChanged: 'delivery-address-changed',
} as const;
export type WebSocketEventCode = (typeof WebSocketEventCode)[keyof typeof WebSocketEventCode];

/** Return events that bring the customer to the tracking of the return. */
export const ReturnStatusUpdates = {
  DRIVER_DEPARTED: 'return.status.driver-departed',
  RETURN_ARRIVED: 'return.status.return-arrived',
  RETURN_COLLECTED: 'return.status.return-collected',
  LOCATION_UPDATED: 'return.driver_location_updated',
} as const;
/**
 * Three of these codes begin with 'return.status.' and fall under that prefix, while the location
 * code equals the separate `ReturnDriverLocationUpdated`.
 */
export type ReturnStatusUpdates = (typeof ReturnStatusUpdates)[keyof typeof ReturnStatusUpdates];

/** The package's listener at the engine's socket, and what it listens to. */
export const WS_LISTENER_ID = `${MODULE_ID}-ws`;
/**
 * A code added to `WebSocketEventCode` needs an entry here as well. An entry with `isPrefix`
 * stands for the codes that begin with it, as 'return.status.' does for
 * 'return.status.return-arrived'.
 */
export const RUSHKO_WS_EVENT_CODES: { code: WebSocketEventCode; isPrefix?: true }[] = [
  { code: WebSocketEventCode.StatusUpdates, isPrefix: true },
  { code: WebSocketEventCode.ReturnStatusUpdates, isPrefix: true },
  { code: WebSocketEventCode.OrderETA },
  { code: WebSocketEventCode.PickingUpdate },
  { code: WebSocketEventCode.DriverTracking },
  { code: WebSocketEventCode.SlotCapacityUpdated },
  { code: WebSocketEventCode.OrderAmendmentResult },
  { code: WebSocketEventCode.OrderPayment },
  { code: WebSocketEventCode.ReturnDriverLocationUpdated },
  { code: WebSocketEventCode.OrderTip },
  { code: WebSocketEventCode.UserFeatureFlag },
  { code: WebSocketEventCode.CreditUpdated },
  { code: WebSocketEventCode.PaymentRefund },
  { code: WebSocketEventCode.DigitalOrderStatus },
  { code: WebSocketEventCode.CustomerAddressChanged },
];
