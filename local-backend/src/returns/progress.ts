/*
 * Moves a return through its statuses, either by a job that reschedules itself or by hand through
 * `advancingReturn`. Both ways meet in `nextStatus`, which does the work that belongs to the
 * coming status and then calls `setStatus` to record it, tell the customer and plan the next step.
 * While the driver is under way, the job moves the van position by position instead of changing
 * the status.
 */
import { storeWithId } from '../catalogue/stores';
import type { Advancing, Job } from '../core/service';
import type { Shop } from '../core/shop';
import { sumOf } from '../core/sumOf';
import type { Customer } from '../customer/customer';
import { sendEvent, sendPassingEvent } from '../orders/events';
import { POSITION_INTERVAL_MS, POSITIONS, pointAlong, roadOf } from '../orders/progress/driving';
import { moveCredit } from '../payments/wallet';
import { findReturn, hasEnded, lineValueOf, type ReturnContext, returnsOf, type StoredReturn } from './returnGroups';
import { hasReached, STATUS_CODES } from './statuses';

/** How long a return that plays by itself stays at a status, or between two positions of the van. */
const pauses = new Map([
  ['return-request', 15_000],
  ['return-approved', 15_000],
  ['awaiting-trip', 30_000],
  ['driver-assigned', 8000],
  ['driver-departed', POSITION_INTERVAL_MS],
  ['return-arrived', 10_000],
  ['return-collected', 15_000],
  ['return-received', 10_000],
  ['return-processing-in-progress', 15_000],
]);

export const playReturn: Job = {
  name: 'play-return',
  // The job carries only an id, so the return is looked up afresh; if it is gone, the run ends and
  // plans nothing more.
  run(shop, id) {
    const context = findReturn(shop, id);
    if (!context) return;
    const { statusCode, driver } = context.record;
    // Without a driver the road counts as finished, so the return goes on to its next status.
    const passed = driver?.positionsPassed ?? POSITIONS;
    if (statusCode === 'driver-departed' && passed < POSITIONS) driveTo(context, passed + 1);
    else nextStatus(context);
  },
};

/**
 * The single place where a status changes. The code and its time are written before the event goes
 * out, and the pause is chosen from the new status, so scheduling must come last.
 */
export function setStatus(context: ReturnContext, code: string) {
  const { shop, customer, record } = context;
  record.statusCode = code;
  record.reachedAt[code] = shop.now();
  sendEvent(shop, customer, { code: `return.status.${code}`, returnId: record.id });
  scheduleNextStep(context);
}

function scheduleNextStep({ shop, group, record }: ReturnContext) {
  // Returns that stand still, and statuses without a pause such as `return-complete`, `cancelled`
  // and `failed`, get no next run, and one that was planned is dropped.
  const pause = group.standsStill ? undefined : pauses.get(record.statusCode);
  if (pause) shop.schedule(playReturn, record.id, pause);
  else shop.unschedule(playReturn, record.id);
}

function nextStatus(context: ReturnContext) {
  const { record } = context;
  // A code that is not in the list gives index -1 and so the first status; the `hasEnded` check
  // below keeps a return that was called off from starting over.
  const code = STATUS_CODES[STATUS_CODES.indexOf(record.statusCode) + 1];
  if (!code || hasEnded(record)) return;
  // The van stands at the store twice: before it sets out and once the goods are back.
  if (code === 'driver-assigned' || code === 'return-received') placeDriver(record, 0);
  if (code === 'return-arrived') placeDriver(record, POSITIONS);
  // Runs before the status is set, so the items are approved and the credit is moved when the
  // customer hears of the completion. As an ended return goes no further, it is refunded once.
  if (code === 'return-complete') approveAndRefund(context);
  setStatus(context, code);
}

/** At one of the positions from the store (0) to the door. */
function placeDriver(record: StoredReturn, position: number) {
  const store = storeWithId(record.storeId)?.coords;
  // The share of the road covered: position 0 is the store, `POSITIONS` the door. If the store is
  // unknown the coordinates stay undefined, but the position still counts, so the drive comes to
  // an end.
  const coordinates = store && pointAlong(roadOf(store, record.address.coordinates), position / POSITIONS);
  record.driver = { positionsPassed: position, coordinates };
}

function driveTo(context: ReturnContext, position: number) {
  const { shop, customer, record } = context;
  placeDriver(record, position);
  const currentLocation = record.driver?.coordinates;
  // A position is not a status: `reachedAt` stays as it is, and the departure time that the ETA
  // builds on is kept.
  sendPassingEvent(shop, customer, { code: 'return.driver_location_updated', returnId: record.id, currentLocation });
  scheduleNextStep(context);
}

function approveAndRefund({ shop, customer, group, record }: ReturnContext) {
  for (const item of record.items) item.status = 'approved';
  group.peekaboo = { pending: true, done: false };
  // Only wallet refunds move money here; for the original method the items are merely approved.
  if (record.refundMethod !== 'wallet') return;
  // Two items at 6000 cents with no collection fee bring 12000 cents into the wallet.
  moveCredit(shop, customer, {
    kind: 'previous-orders-credit',
    amount: sumOf(record.items, lineValueOf) - record.collectionFee,
    description: 'Return refund',
    reference: group.reference,
  });
}

/** For `/local/advance`: the return with this id, or the next one of the named or the newest group. */
export function advancingReturn(shop: Shop, customer: Customer, id?: string): Advancing | undefined {
  const all = returnsOf(shop, customer);
  // The id may name a return or a group. A return's id matches no group and so selects just that
  // return; without an id the first group is taken, which is the newest.
  const groupId = id ?? all[0]?.group.id;
  const named = all.filter(({ group, record }) => record.id === id || group.id === groupId);
  // Prefers a return that is still running. If all have ended, the first one is given so that its
  // status can still be read.
  const context = named.find(({ record }) => !hasEnded(record)) ?? named[0];
  if (!context) return undefined;
  const { record } = context;
  return {
    status: () => record.statusCode,
    step(to) {
      // Once the goods are collected, the return can no longer fail.
      const canFail = !hasEnded(record) && !hasReached(record, 'return-collected');
      if (to === 'failed' && canFail) setStatus(context, 'failed');
      else nextStatus(context);
    },
  };
}
