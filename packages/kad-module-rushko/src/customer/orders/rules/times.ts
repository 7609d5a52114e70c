/*
 * Words the times of an order for the customer: an arrival time, a slot of hours, or the line at
 * the checkout. Each formatter first chooses which time counts, by status or by what was selected,
 * and then hands it to the small day and hour helpers. Day words depend on the current clock, so a
 * text goes stale when the date changes. A missing time ends in an empty text, except at the
 * checkout, which has wording of its own.
 */
import { addHours } from 'date-fns/addHours';
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import type { CartDeliverySlot, DeliverySlot, DeliverySlotTime } from 'kad-contracts/capacity';
import type { Order } from 'kad-contracts/orders';
import { type DateInput, formatDateAs, hour, hourWithHalfOfDay, isToday, shortWeekday } from 'kad-engine/time';
import { ONE_MINUTE_MS } from '../../../constants';
import { DeliverySlotText, serviceOptionId } from '../../../serviceOptions';
import { isDeliveryNotReceivedOrderStatus, isFinishedOrderStatus } from '../status';

/** "2:35 PM"; empty without a time. */
export const formatDeliveryTime = (time?: DateInput | null) => formatDateAs(time || null, 'h:mm a', '');

const dayAndMonth = (time: DateInput) => formatDateAs(time, 'dd MMM');

const hours = (start: DateInput, end: DateInput) => `${hour(start)}-${hourWithHalfOfDay(end)}`;

function comingDay(time: DateInput): string {
  // Calendar days are counted, not spans of 24 hours: midnight tonight is already one day away.
  const days = differenceInCalendarDays(time, Date.now());
  if (days === 0) return 'Today';
  if (days === 1) return 'Tomorrow';
  // From seven days on a weekday would be ambiguous, so the date is used. Past days end up here
  // too.
  return days > 1 && days < 7 ? shortWeekday(time) : dayAndMonth(time);
}

function comingOrPastDay(time: DateInput): string {
  const days = differenceInCalendarDays(time, Date.now());
  if (days === -1) return 'Yesterday';
  // Two to six days back read as "Last Sat"; today, later days and those a week or more back go to
  // comingDay.
  return days < -1 && days > -7 ? `Last ${shortWeekday(time)}` : comingDay(time);
}

/** "Tue, 2:35 PM"; empty without a time. For a delivery that was reported missing: when the answer is due, or came. */
export function getOrderDeliveryEta(order: Order, showsWeekday = false): string {
  // This comes before the estimates, so a reported order shows the time of its answer even if a
  // delivery time is set.
  if (isDeliveryNotReceivedOrderStatus(order.status?.code)) return formatDeliveryTime(answerTime(order));
  const hasEstimates = order.cartId && order.serviceOptionId === serviceOptionId.OneDay;
  // The last estimate wins where there is one; an absent or empty one falls through to the order's
  // own time.
  const time =
    (hasEstimates && order.orderDelivery?.DeliveryEstimates?.at(-1)?.EstimatedDeliveryTime) || order.deliveryTime;
  if (!time) return '';
  return showsWeekday && !isToday(time)
    ? `${shortWeekday(time)}, ${formatDeliveryTime(time)}`
    : formatDeliveryTime(time);
}

function answerTime({ status, deliveryNotReceived: report }: Order) {
  if (status?.code !== 'delivery-not-received') return report?.resolvedTime;
  // Without a start there is no due time, and the formatter gives an empty text. A missing timer
  // counts as 0 minutes.
  return report?.createdOn && report.createdOn + (report.dnrOrderTimerMinutes ?? 0) * ONE_MINUTE_MS;
}

/** The checkout's line: "ETA 3:45 PM", "From Tue 9:00 AM". */
export function formatOrderSummaryEta(chosen?: CartDeliverySlot | null, first?: DeliverySlotTime | null): string {
  if (!chosen && !first) return DeliverySlotText.noTimeSlot;
  // Immediate delivery is tested before any selected slot and promises one hour from now, so 14:45
  // gives "ETA 3:45 PM".
  if (chosen?.immediateDeliverySelected) return `ETA ${formatDeliveryTime(addHours(Date.now(), 1))}`;
  const prefix = chosen?.selectedSlot ? 'ETA' : 'From';
  // A selected slot is quoted by its end, the latest moment it promises; otherwise the start of
  // the first slot is used.
  const time = chosen?.selectedSlot?.end || first?.startTime;
  if (!time) return `${prefix} Unknown`;
  return [prefix, ...(isToday(time) ? [] : [shortWeekday(time)]), formatDeliveryTime(time)].join(' ');
}

/** "Tomorrow, 9-11 AM"; only the hours for a slot that ends today by UTC. */
export function formatOrderDeliverySlot(slot?: DeliverySlot | null): string {
  if (!slot?.start || !slot.end) return '';
  // toJSON gives null for an invalid date, where toISOString would throw.
  const utcDate = (time: DateInput) => new Date(time).toJSON()?.slice(0, 10);
  const day = utcDate(slot.end) === utcDate(Date.now()) ? '' : `${comingDay(slot.start)}, `;
  return day + hours(slot.start, slot.end);
}

/** "Today, 2-3 PM": the hour in which the order is due. A finished order shows its slot; empty without a time. */
export function formattedTimeSlotOrderETA({ status, deliverySlot: slot, deliveryTime, orderDelivery }: Order): string {
  const isFinished = isFinishedOrderStatus(status?.code);
  if (isFinished && slot?.start && slot.end) return `${dayAndMonth(slot.end)}, ${hours(slot.start, slot.end)}`;
  // A finished order without a full slot gets here. "delivered" uses the real time of arrival, the
  // others the planned one.
  const time = status?.code === 'delivered' ? orderDelivery?.timeDelivered : deliveryTime;
  if (!time) return '';
  // A time on the full hour is taken as the end of its slot: 18:00 gives 5-6 PM, but 18:01 gives
  // 6-7 PM.
  const start = addHours(time, new Date(time).getMinutes() === 0 ? -1 : 0);
  // The day comes from the time itself, not from the shifted start, so midnight tomorrow reads
  // "Tomorrow, 11-12 AM".
  return `${isFinished ? dayAndMonth(time) : comingOrPastDay(time)}, ${hours(start, addHours(start, 1))}`;
}
