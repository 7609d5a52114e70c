/*
 * Fills a new shop with past deliveries, some of them already credited or gone missing. Each story
 * becomes a delivered group, and its afterwards step then writes the state that a claim would have
 * left, with times in the past. These steps use the marking functions directly, because the
 * routes' own functions work with the present time. No entries are added to the list of accepted
 * claims.
 */
import { linesOf } from '../carts/namedLines';
import { MINUTE_MS } from '../core/durations';
import type { Shop } from '../core/shop';
import { seededCustomer } from '../customer/customer';
import { addDeliveredGroup, reach } from '../orders/delivered';
import type { OrderContext } from '../orders/orderGroups';
import { book, walletOf } from '../payments/wallet';
import { deliveredAt } from '../returns/eligibility';
import { markRefunded } from './claims';
import { markMissing, markReported } from './missingDelivery';

/**
 * Counted in minutes, like minutesAgo, so a day is 1440. Times on an order are in milliseconds and
 * need MINUTE_MS.
 */
const HOUR = 60;
const DAY = 24 * HOUR;

const HAKE = 'Blue Heron Hake Fillets 600 g';
/**
 * The same name that arrivesDamaged looks for, so a basket with it holds a damaged item.
 */
const TEAPOT = 'Homely Glass Teapot 1 L';
const WINE = 'Stone Weir Chenin Blanc 750 ml';
const MILK = 'Mooi Meadow Full Cream Fresh Milk 2 L';
const BERRIES = 'Vygie Valley Strawberries 250 g';

/** Something of each kind: to be collected, credited, taken to a store, or kept. */
const MIXED_BASKET = {
  'Homely Camping Chair': 1,
  [TEAPOT]: 1,
  [HAKE]: 2,
  'Oak & Ember Lean Beef Mince Per Kg': 1,
  [WINE]: 1,
  'Clear Day Body Lotion 400 ml': 1,
};

interface Story {
  customer: number;
  minutesAgo: number;
  basket: Record<string, number>;
  /** What became of the first delivery. */
  afterwards?(context: OrderContext): void;
}

/**
 * The ages fall on either side of the limits. At 30 minutes a delivery can still be reported
 * missing, at 47 hours an hour is left of the 48 for credit, at 3 days that has passed but the
 * teapot still counts as damaged, and at 100 days its 90 days are over too.
 */
const stories: Story[] = [
  { customer: 1, minutesAgo: 3 * HOUR, basket: MIXED_BASKET },
  { customer: 2, minutesAgo: 3 * HOUR, basket: MIXED_BASKET },
  { customer: 7, minutesAgo: 30, basket: { [MILK]: 1, [HAKE]: 1, 'Homely Rechargeable Torch': 1 } },
  { customer: 7, minutesAgo: 47 * HOUR, basket: { [BERRIES]: 3, [MILK]: 2, [WINE]: 2 }, afterwards: creditOneUnit },
  { customer: 7, minutesAgo: 3 * DAY, basket: { [HAKE]: 2, [MILK]: 1, [TEAPOT]: 1 }, afterwards: creditOneUnit },
  { customer: 7, minutesAgo: 16 * DAY, basket: { [MILK]: 2, 'Karoo Springs Cola 2 L': 2 }, afterwards: goMissing },
  { customer: 7, minutesAgo: 100 * DAY, basket: { [BERRIES]: 1, [TEAPOT]: 1 } },
];

export function seedDeliveries(shop: Shop) {
  for (const { customer, minutesAgo, basket, afterwards } of stories) {
    const context = addDeliveredGroup(shop, seededCustomer(shop, customer), { lines: linesOf(basket), minutesAgo });
    const [order] = context.group.orders;
    // The story applies to the first order alone, so that order is put in the context. Other
    // orders of the group stay simply delivered.
    if (order) afterwards?.({ ...context, order });
  }
}

function creditOneUnit(context: OrderContext) {
  // Dated 40 minutes after the delivery, well within the claim window.
  const time = deliveredAt(context.order) + 40 * MINUTE_MS;
  const [item] = context.order.orderItems;
  if (item) creditedAndSpent(context, markRefunded(item, 1, time), 'Credit request', time);
}

function goMissing(context: OrderContext) {
  const reportedAt = deliveredAt(context.order) + 10 * MINUTE_MS;
  const endedAt = reportedAt + 25 * MINUTE_MS;
  // Has to come before markMissing, which adds the end time to the report written here. With 10
  // and 25 minutes, the search ends 35 minutes after the delivery.
  markReported(context.order, reportedAt);
  reach(context, 'delivery-not-received', reportedAt);
  reach(context, 'delivery-missing', endedAt);
  creditedAndSpent(context, markMissing(context.order, endedAt), 'Delivery not received', endedAt);
}

/** The wallet shows the credit come and go, so that its seeded balance stays. */
function creditedAndSpent({ shop, customer, group }: OrderContext, amount: number, description: string, time: number) {
  const wallet = walletOf(shop, customer);
  const entry = { kind: 'previous-orders-credit', reference: group.reference } as const;
  book(wallet, { ...entry, amount, description }, time);
  // The same amount with a minus sign, ten hours later, so the two entries cancel out. Even for
  // the delivery of 47 hours ago this lies more than 36 hours in the past.
  book(wallet, { ...entry, amount: -amount, description: 'Used for an order' }, time + 10 * HOUR * MINUTE_MS);
}
