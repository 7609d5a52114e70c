/*
 * Builds the order history that a fresh shop starts with, by replaying short scripted stories
 * through order, picking and wallet code used elsewhere in the backend. For each story, groupOf
 * places a group at a computed time, gives each order its slot and then runs the story's outcome
 * on it. The slot must be set before the outcome runs, because delivering, calling off and
 * refunding take their times from the promise time that setSlot writes. References are drawn from
 * the groups made so far, so the stories have to be built one after another.
 */
import { linesOf } from '../carts/namedLines';
import { productNamed } from '../catalogue/products';
import { MINUTE_MS } from '../core/durations';
import type { Shop } from '../core/shop';
import { storeTime } from '../core/storeTime';
import { seededCustomer } from '../customer/customer';
import { book, walletOf } from '../payments/wallet';
import { nextReference } from './checkout/newOrder';
import { deliverAt, placedGroup, reach } from './delivered';
import type { OrderContext, StoredOrderGroup } from './orderGroups';
import { replace } from './progress/picking';
import { type RefundReason, refundEntry } from './settlement';
import { setSlot } from './slots';
import { costsOf } from './totals';

/**
 * The outcome runs once for each order of the group, after its slot is set, so a basket that
 * splits into several orders has it run several times.
 */
interface Story {
  /** Days from today to the slot; past ones are below 0. */
  day: number;
  /** Quantities by product name. */
  basket: Record<string, number>;
  /**
   * In cents, like the other amounts; 1000 is a tip of 10 rand.
   */
  tip?: number;
  /** What became of each delivery after it was placed. */
  outcome(context: OrderContext): void;
}

/**
 * These names serve both as basket keys and as arguments of swap, and both are looked up by name,
 * so a changed spelling must match the catalogue.
 */
const MILK = 'Mooi Meadow Full Cream Fresh Milk 2 L';
const BREAD = 'Highveld Mill White Bread 700 g';
const EGGS = 'Morning Field Large Eggs 18 Pack';
const RICE = 'Highveld Mill Long Grain Rice 2 kg';
const AVOCADOS = 'Little Acre Ripe & Ready Avocados 4 Pack';

const usualStories: Story[] = [
  {
    day: -20,
    basket: { 'Tafel & Thyme Margherita Pizza 400 g': 2, 'Karoo Springs Cola 2 L': 1 },
    outcome: (context) => callOff(context, 'cancelled', 'deliveryCancelledRefund'),
  },
  { day: -12, basket: { 'Homely Non-Stick Frying Pan 28 cm': 1, 'Tumbleweed Dog Food 8 kg': 1 }, outcome: deliver },
  {
    day: -3,
    basket: { [AVOCADOS]: 1, 'Morning Field Chicken Drumsticks Per Kg': 1, [RICE]: 1, [MILK]: 2 },
    tip: 1000,
    outcome: deliver,
  },
];

/**
 * Borrows the first two usual stories by position, those of day -20 and day -12. Reordering
 * usualStories would change this history too, and could break the oldest-to-newest order that
 * seedOrderGroups relies on.
 */
const regularsStories: Story[] = [
  {
    day: -34,
    basket: { [MILK]: 2, [EGGS]: 1, 'Mooi Meadow Salted Butter 500 g': 1 },
    outcome: (context) => callOff(context, 'failed', 'deliveryFailureRefund'),
  },
  ...usualStories.slice(0, 2),
  {
    day: -9,
    basket: { [RICE]: 1, 'Spice Dhow Coconut Milk 400 ml': 2, 'Little Acre Vine Tomatoes 1 kg': 1 },
    outcome(context) {
      // The swap comes before deliver, so that the dearer or cheaper backup is part of the
      // difference that deliver returns.
      swap(context, RICE, 'Spice Dhow Basmati Rice 1 kg');
      context.group.increase = { amount: deliver(context), isPaid: false };
    },
  },
  {
    day: -6,
    basket: { 'Oak & Ember Rump Steak Per Kg': 1, [AVOCADOS]: 1, 'Mooi Meadow Mature Cheddar 400 g': 1 },
    outcome(context) {
      // Arrives 40 minutes after the slot's end: a slot from 14:00 to 15:00 gives 15:40.
      deliver(context, 40);
      context.order.serviceGuaranteeInfo = { isLateDeliveryTriggeredBeyond: true, isPickFailTriggered: false };
      context.order.orderDelivery.DeliveryFeeRefunded = true;
    },
  },
  {
    day: -1,
    basket: { [MILK]: 2, [BREAD]: 1, [EGGS]: 1, 'Vygie Valley Strawberries 250 g': 2, 'Little Acre Bananas Per Kg': 1 },
    tip: 3000,
    outcome(context) {
      swap(context, BREAD, 'Highveld Mill Brown Bread 700 g');
      // A delivery that became cheaper gives a difference below 0, and the minus sign turns that
      // into a positive refund.
      refunded(context, 'deliveryTotalRefund', -deliver(context));
      // Splits the story's tip of 3000 into 2000 kept and 1000 given back; the wallet entry on the
      // next line must carry the same 1000.
      context.order.driverTip = { amount: 2000, refundedAmount: 1000 };
      refunded(context, 'driverTipRefund', 1000);
      context.order.driverRating = { rating: 1 };
    },
  },
  {
    day: 1,
    basket: {
      [MILK]: 1,
      [BREAD]: 1,
      'Little Acre Bananas Per Kg': 1,
      [EGGS]: 1,
      'Homely LED Bulbs 2 Pack': 1,
      'Homely Bucket 10 L': 1,
    },
    outcome() {},
  },
];

/** Newest first. */
export function seedOrderGroups(shop: Shop) {
  const groups: StoredOrderGroup[] = [];
  // Without "as const" each pair would widen to an array of mixed values, and the loop could not
  // tell the number from the stories.
  const stories = [
    [1, usualStories],
    [2, usualStories],
    [7, regularsStories],
  ] as const;
  for (const [number, ofCustomer] of stories) {
    // Each customer's stories run from oldest to newest, so adding at the front leaves that
    // customer's newest group first. The reference is worked out before the new group joins the
    // list.
    for (const story of ofCustomer) groups.unshift(groupOf(shop, number, story, nextReference(groups)));
  }
  return groups;
}

function groupOf(shop: Shop, number: number, { day, basket, tip, outcome }: Story, reference: string) {
  const customer = seededCustomer(shop, number);
  // A group for a coming day was placed 80 minutes ago; a past one at 18:00 on the day before its
  // slot, so day -3 gives 18:00 on day -4.
  const placedAt = day > 0 ? shop.now() - 80 * MINUTE_MS : +storeTime(shop, day - 1, 18);
  const group = placedGroup(shop, customer, { lines: linesOf(basket), placedAt, reference, tip });
  for (const order of group.orders) {
    const hour = order.serviceOptionId === 'sixty-min-delivery' ? 10 : 14;
    setSlot(order, {
      start: storeTime(shop, day, hour).toISOString(),
      end: storeTime(shop, day, hour + 1).toISOString(),
    });
    outcome({ shop, customer, group, order });
  }
  return group;
}

/**
 * The end of the slot, since setSlot stores that as the promise.
 */
const promisedTime = ({ order }: OrderContext) => Date.parse(order.customerPromiseTime);

/** Returns by how much picking made the delivery dearer. */
function deliver(context: OrderContext, minutesLate = -22) {
  return deliverAt(context, promisedTime(context) + minutesLate * MINUTE_MS);
}

function swap({ shop, order }: OrderContext, soldOut: string, backup: string) {
  // The product may sit in another order of the same group; then nothing is found and this order
  // stays as it is.
  const item = order.orderItems.find(({ productId }) => productId === productNamed(soldOut).id);
  if (item) replace(shop, order, item, { product: productNamed(backup) });
}

function callOff(context: OrderContext, code: 'cancelled' | 'failed', reason: RefundReason) {
  const time = promisedTime(context);
  // A failed delivery first leaves the store, half an hour before the promise. For a promise of
  // 15:00 that is departed at 14:30 and failed at 15:00, while a cancelled one ends at 12:00
  // without departing.
  if (code === 'failed') reach(context, 'departed', time - 30 * MINUTE_MS);
  reach(context, code, code === 'failed' ? time : time - 180 * MINUTE_MS);
  refunded(context, reason, costsOf(context.order).totalOwing);
}

/** A wallet that was seeded shows the credit come and go, so that its balance stays; an empty one stays empty. */
function refunded(context: OrderContext, reason: RefundReason, amount: number) {
  const { shop, customer, group, order } = context;
  order.refunds[reason] = amount;
  const wallet = walletOf(shop, customer);
  const entry = refundEntry(reason, amount, group.reference);
  book(wallet, entry, promisedTime(context));
  // Ten hours after the credit the same amount goes out again, so the two entries add up to zero.
  book(
    wallet,
    { ...entry, amount: -amount, description: 'Used for an order' },
    promisedTime(context) + 600 * MINUTE_MS,
  );
}
