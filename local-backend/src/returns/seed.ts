/*
 * Fills the shop with past and running returns for one seeded customer, from a short list of
 * stories. Each story first gets a delivered order of its own, and its returns are then built from
 * the lines of that order, so ids and prices match. The status of a return decides which earlier
 * statuses it has reached and when, which timesUpTo works out from the booking and the collection
 * slot. Days are relative to today, so the stories keep their age whenever the shop is seeded.
 */
import { linesOf } from '../carts/namedLines';
import { productNamed } from '../catalogue/products';
import { DAY_MS, MINUTE_MS } from '../core/durations';
import { newObjectId } from '../core/objectId';
import type { Shop } from '../core/shop';
import { storeDay, storeTime } from '../core/storeTime';
import { seededCustomer } from '../customer/customer';
import { addDeliveredGroup } from '../orders/delivered';
import type { GroupContext } from '../orders/orderGroups';
import { paidPerUnit } from './eligibility';
import { nextReturnReference, type StoredReturn, type StoredReturnGroup } from './returnGroups';
import { STATUS_CODES } from './statuses';

/**
 * Start of each seeded slot, in store time. The slot ends one hour later.
 */
const HOUR = 14;

interface ReturnStory {
  /**
   * One of STATUS_CODES, or an ending that lastBeforeEnding knows. Any other value would leave no
   * earlier status in reachedAt.
   */
  status: string;
  /** Quantities by product name. */
  products: Record<string, number>;
  reason: string;
  /** Why a product was declined, by its name. */
  declined?: Record<string, string>;
  collectionFee?: number;
}

interface Story {
  /** Days from today; past ones are below 0. The order was delivered two days before the booking. */
  bookedOn: number;
  /**
   * Counts from today as well. It lies after bookedOn in each story, because the driver's times
   * start on this day and must follow those of the booking.
   */
  collectionDay: number;
  returns: ReturnStory[];
}

/**
 * Used as a key in products and in declined. The two must match exactly, or the knife would count
 * as approved.
 */
const KNIFE = "Homely Chef's Knife 20 cm";

/** Oldest first. */
const stories: Story[] = [
  {
    bookedOn: -58,
    collectionDay: -56,
    returns: [{ status: 'failed', products: { 'Homely Dome Tent for Four': 1 }, reason: 'Changed my mind' }],
  },
  {
    bookedOn: -41,
    collectionDay: -39,
    returns: [{ status: 'cancelled', products: { 'Homely Rechargeable Torch': 1 }, reason: 'Changed my mind' }],
  },
  {
    bookedOn: -24,
    collectionDay: -23,
    returns: [
      {
        status: 'return-complete',
        products: { 'Homely Camping Chair': 2, [KNIFE]: 1 },
        reason: 'Changed my mind',
        declined: { [KNIFE]: 'The item has been used' },
        collectionFee: 3500,
      },
    ],
  },
  {
    bookedOn: -2,
    collectionDay: -1,
    returns: [
      { status: 'return-collected', products: { 'Homely AA Batteries 8 Pack': 2 }, reason: 'Wrong item delivered' },
      {
        status: 'return-processing-in-progress',
        products: { 'Homely Non-Stick Frying Pan 28 cm': 1 },
        reason: 'Arrived damaged',
      },
    ],
  },
  {
    bookedOn: -1,
    collectionDay: 3,
    returns: [{ status: 'awaiting-trip', products: { 'Homely Wireless Headphones': 1 }, reason: 'Parts are missing' }],
  },
];

/** The regular's returns, newest first, each group with the order that it came from. */
export function seedReturnGroups(shop: Shop) {
  const customer = seededCustomer(shop, 7);
  const groups: StoredReturnGroup[] = [];
  for (const story of stories) {
    // The booking is made at 09:12 store time; the plus sign turns the date into milliseconds.
    const createdAt = +storeTime(shop, story.bookedOn, 9) + 12 * MINUTE_MS;
    const lines = story.returns.flatMap(({ products }) => linesOf(products));
    // The age of the booking plus two days, in whole minutes. A booking made exactly 24 hours ago
    // gives 1,440 + 2,880 = 4,320.
    const minutesAgo = Math.round((shop.now() - createdAt + 2 * DAY_MS) / MINUTE_MS);
    const ordered = addDeliveredGroup(shop, customer, { lines, minutesAgo });
    // The pop-up of a completed return counts as seen already, so pending and done are both true.
    // In the other groups both are false.
    const isAnnounced = story.returns.some(({ status }) => status === 'return-complete');
    // The stories run from oldest to newest, so putting each group in front leaves the newest
    // first, as the shop's state expects. The new group is built before it is added, so
    // nextReturnReference sees only the older ones.
    groups.unshift({
      id: newObjectId(),
      uid: customer.uid,
      reference: nextReturnReference(groups),
      orderGroupId: ordered.group.id,
      createdAt,
      returns: story.returns.map((each) => returnOf(ordered, each, { createdAt, day: story.collectionDay })),
      peekaboo: { pending: isAnnounced, done: isAnnounced },
      standsStill: true,
    });
  }
  return groups;
}

/**
 * Takes the item ids and the price paid from the delivered order, and the address from the
 * customer's own list by the identifier on the order. A driver is added only when 'return-arrived'
 * has been reached.
 */
function returnOf(
  { shop, customer, group }: GroupContext,
  { status, products, reason, declined = {}, collectionFee = 0 }: ReturnStory,
  { createdAt, day }: { createdAt: number; day: number },
): StoredReturn {
  const start = +storeTime(shop, day, HOUR);
  const reachedAt = timesUpTo(status, createdAt, start);
  const delivered = group.orders.flatMap(({ orderItems }) => orderItems);
  const items = Object.entries(products).flatMap(([name, quantity]) => {
    const item = delivered.find(({ productId }) => productId === productNamed(name).id);
    // A product that is not in the delivered order is left out of the return.
    if (!item) return [];
    const declineReason = declined[name];
    // Having a reason is what makes an item declined. In the completed story the knife is declined
    // and the two chairs are approved without a reason.
    const verdict = { status: declineReason ? ('declined' as const) : ('approved' as const), declineReason };
    const line = { orderItemId: item.id, productId: item.productId, quantity, pricePerItem: paidPerUnit(item), reason };
    // Only a completed return carries verdicts. Before that the items have no status.
    return status === 'return-complete' ? { ...line, ...verdict } : line;
  });
  const address = customer.addresses.find(({ identifier }) => identifier === group.address.identifier);
  // A missing address stops the seeding, since the return can't be built without one.
  if (!address) throw new Error(`${customer.mobile} needs an address to have returns`);
  return {
    id: newObjectId(),
    storeId: delivered[0]?.storeId ?? '',
    statusCode: status,
    reachedAt,
    items,
    address: { ...address },
    slot: { start, end: +storeTime(shop, day, HOUR + 1), day: storeDay(shop, day), hour: HOUR },
    // The seeded wallet has a story of its own.
    refundMethod: status === 'return-complete' ? 'original-method' : 'wallet',
    collectionFee,
    contactNumber: customer.mobile,
    collectionNote: '',
    driver: reachedAt['return-arrived'] ? { positionsPassed: 0, coordinates: address.coordinates } : undefined,
  };
}

/**
 * The endings are not in STATUS_CODES, so this names the last usual status that a return had
 * reached before it was called off.
 */
const lastBeforeEnding = new Map([
  ['cancelled', 'awaiting-trip'],
  ['failed', 'return-arrived'],
]);

/** The booking's statuses follow the booking; the driver's follow the start of the slot. */
function timesUpTo(status: string, bookedAt: number, slotStart: number) {
  // Takes the codes up to and including the status. 'cancelled' gives the three of the booking and
  // 'failed' gives six, up to 'return-arrived'. An unknown status has index -1 and gives none.
  const reached = STATUS_CODES.slice(0, STATUS_CODES.indexOf(lastBeforeEnding.get(status) ?? status) + 1);
  const driverFrom = reached.indexOf('driver-assigned');
  // Booking steps are 20 minutes apart and driver steps 14. With a booking at 09:12 and a slot at
  // 14:00, 'awaiting-trip' falls at 09:52, 'driver-assigned' at 14:00 and 'return-complete' at
  // 15:24. Without a driver driverFrom is -1, and all steps count from the booking.
  const timeOf = (step: number) =>
    driverFrom < 0 || step < driverFrom
      ? bookedAt + step * 20 * MINUTE_MS
      : slotStart + (step - driverFrom) * 14 * MINUTE_MS;
  // The set keeps a usual status from appearing twice and puts an ending last. 'cancelled' thus
  // becomes step 3, an hour after the booking, and 'failed' step 6, 42 minutes into the slot.
  return Object.fromEntries([...new Set([...reached, status])].map((code, step) => [code, timeOf(step)]));
}
