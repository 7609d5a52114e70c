/*
 * Works out what the order history cards show: counts, times, the order of deliveries and which
 * pictures to preview. The functions are pure and sort copies, so the loaded data keeps its order.
 * Most of them accept gaps in the data and fall back to 0, an empty list or the next best time.
 */
import type { OrderDeliverySummary, OrderGroupSummary } from 'kad-contracts/placedOrders';
import { formatDateAs } from 'kad-engine/time';
import { formatDeliveryTime, getOrderDeliveryEta } from '../../../customer/orders/rules/times';
import { isFinishedOrderStatus, oneOf } from '../../../customer/orders/status';
import { serviceOptionId } from '../../../serviceOptions';

// What the cards of the order history say.

type Orders = OrderDeliverySummary[];

const { SixtyMinute, OneDay, Digital } = serviceOptionId;

const MOST_PREVIEWS = 5;

/**
 * A missing time counts as 1970, so an order without `deliveryTime` sorts before the dated ones of
 * its kind.
 */
const millisOf = (time?: string | null) => new Date(time ?? 0).getTime();

/**
 * Drops missing times before sorting. `filter` makes a new array, so sorting in place leaves the
 * caller's alone.
 */
const inOrder = (times: (string | undefined)[]) =>
  times.filter(Boolean).sort((one, other) => millisOf(one) - millisOf(other));

export const itemsText = (count: number) => `${count} ${count === 1 ? 'Item' : 'Items'}`;

export const countUnits = (orders: Orders) => orders.reduce((sum, { quantity }) => sum + (quantity ?? 0), 0);

/**
 * Counts entries in `productIds` and ignores `quantity`, which `countUnits` adds up instead.
 */
export const countOrderProducts = (orders: Orders) => orders.flatMap(({ productIds }) => productIds ?? []).length;

export const latestFinalTime = (orders: Orders) => inOrder(orders.map((order) => order.finalStatusTime)).at(-1);

export const isFinished = ({ status }: OrderDeliverySummary) => isFinishedOrderStatus(status?.code);

/** The earliest first, and finished ones last. */
export const inDeliveryOrder = (orders: Orders) =>
  [...orders].sort(
    (one, other) =>
      Number(isFinished(one)) - Number(isFinished(other)) || millisOf(one.deliveryTime) - millisOf(other.deliveryTime),
  );

/**
 * A digital order has no delivery to wait for, so its time is empty. A finished one shows its time
 * without "ETA".
 */
export function deliveryRowTime(order: OrderDeliverySummary) {
  const time = order.serviceOptionId === Digital ? '' : getOrderDeliveryEta(order, true);
  return time && !isFinished(order) ? `ETA ${time}` : time;
}

export interface PreviewImageGroup {
  images: string[];
  status?: string;
}

/** Five pictures for the whole group: of the 60-minute, the one-day and the digital order, in that order. */
export function getPreviewProductImages({ orders }: OrderGroupSummary): PreviewImageGroup[] {
  // Has three places, with `undefined` where the group lacks that kind of order, and takes the
  // first order of each kind.
  const shown = [SixtyMinute, OneDay, Digital].map((option) =>
    orders?.find((order) => order.serviceOptionId === option),
  );
  // One order with `products` switches the whole group to counts; an order without them then adds
  // no pictures, even if it has `productImageIds`.
  const knowsCounts = shown.some((order) => order?.products);
  let room = MOST_PREVIEWS;
  // `room` carries over from one order to the next, so the sequence matters: after 2 pictures the
  // next order gets up to 3, and at 0 the slice is empty.
  return shown.map((order) => {
    const images = ((knowsCounts ? suppliedImages(order) : order?.productImageIds) ?? []).slice(0, room);
    room -= images.length;
    return { images, status: order?.status?.code };
  });
}

/**
 * Keeps a product if at least one unit came. Without counts the test is 0 < 0, so the product is
 * left out.
 */
const suppliedImages = (order?: OrderDeliverySummary) =>
  order?.products?.flatMap(({ imageId, counts }) =>
    imageId && (counts?.missing ?? 0) < (counts?.quantity ?? 0) ? imageId : [],
  );

/**
 * Whatever is neither 60-minute nor one-day ranks last, digital orders included.
 */
const rankOf = ({ serviceOptionId: option }: OrderDeliverySummary) =>
  option === SixtyMinute ? 0 : option === OneDay ? 1 : 2;

/** Five pictures of each delivery. */
export const getSearchResultImages = (orders: Orders) =>
  [...orders]
    .sort((one, other) => rankOf(one) - rankOf(other))
    .flatMap(({ productImageIds }) => productImageIds?.slice(0, MOST_PREVIEWS) ?? []);

/**
 * One order in such a status is enough for the group to show an ETA.
 */
const showsEta = oneOf(
  'in-progress',
  'accepted',
  'awaiting-trip',
  'payment-pending',
  'ready-to-collect',
  'dispatch-complete',
  'shopping-complete',
  'placed',
  'dropped',
  'created',
  'pack-in-progress',
  'items-missing',
  'pack-dropped',
  'pack-accepted',
  'refund-pending',
  'refund-processed',
);

/** Of the earlier delivery. A digital order has none, so it shows when it ended or was placed. */
export function searchResultTime({ orders, createdOn }: OrderGroupSummary) {
  const all = orders ?? [];
  // Takes the last order of that kind, should there be several.
  const timeOf = (option: serviceOptionId) =>
    all.filter((order) => order.serviceOptionId === option).at(-1)?.deliveryTime;
  // Missing times are dropped, so this is the earlier of the two, the only one there is, or
  // `undefined`.
  const [deliveryTime] = inOrder([timeOf(SixtyMinute), timeOf(OneDay)]);
  if (deliveryTime && all.some(({ status }) => showsEta(status?.code)))
    return `ETA ${formatDeliveryTime(deliveryTime)}`;
  // Falls back from the delivery time to the latest final time, then to the time of the order
  // itself.
  return formatDateAs(deliveryTime ?? latestFinalTime(all) ?? createdOn ?? null, 'd MMM yyyy hh:mm', '');
}
