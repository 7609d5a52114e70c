import type { Order } from 'kad-contracts/orders';
import type { DateInput } from 'kad-engine/time';
import { ONE_HOUR_MS, ONE_MINUTE_MS } from '../../../constants';
import { serviceOptionId } from '../../../serviceOptions';

/** In milliseconds; NaN when a time can't be read. */
const calculateTimeDifference = (first: DateInput, second: DateInput) =>
  new Date(first).getTime() - new Date(second).getTime();

function formatTimeDifference(ms: number): string {
  if (ms >= ONE_HOUR_MS) return `${Math.floor(ms / ONE_HOUR_MS)} hours`;
  return ms >= ONE_MINUTE_MS ? `${Math.floor(ms / ONE_MINUTE_MS)} mins` : `${Math.floor(ms / 1000)} secs`;
}

/** "Delivered 25 mins early" for a 60-minute order that beat its promise, else the order's status. */
export function formatTrackDriverBodyText(order?: Order): string {
  const statusText = order?.status?.orderStatus ?? '';
  if (order?.serviceOptionId !== serviceOptionId.SixtyMinute || order.status?.code !== 'delivered') return statusText;
  const [promised, delivered] = [order.customerPromiseTime, order.orderDelivery?.timeDelivered];
  const earlyBy = promised && delivered ? calculateTimeDifference(promised, delivered) : 0;
  return earlyBy > 0 ? `Delivered ${formatTimeDifference(earlyBy)} early` : statusText;
}
