/*
 * Holds the statuses of a return in their order, with the copy for each, and turns a stored return
 * into what the customer sees. The steps table is the single source: the flat list of codes and
 * the lookup of texts are both derived from it. Progress is read from the current status code, and
 * reachedAt matters only for a return that was called off.
 */
import type { ReturnStatus, ReturnTrackingStatus } from 'kad-contracts/returns';
import { isCalledOff, type StoredReturn } from './returnGroups';

/**
 * The third text becomes secondaryCopy, which is empty when it is left out.
 */
type Texts = [title: string, text: string, reason?: string];

/** The steps that a customer follows, each with the statuses that belong to it. */
const steps: Record<string, Texts>[] = [
  {
    'return-request': ['Return placed', 'We have your return request'],
    'return-approved': ['Return approved', 'Please pack your items'],
    'awaiting-trip': ['Collection booked', 'We are planning your driver’s trip'],
  },
  { 'driver-assigned': ['Driver assigned', 'Your driver is getting ready'] },
  {
    'driver-departed': ['On the way', 'Your driver has left the store'],
    'return-arrived': ['Driver arrived', 'Your driver is at your address'],
  },
  { 'return-collected': ['Collected', 'Your items are on their way to the store'] },
  {
    'return-received': ['At the store', 'The store has your items'],
    'return-processing-in-progress': ['Being inspected', 'We are checking your items'],
  },
  { 'return-complete': ['Return complete', 'Your return has been processed'] },
];

/**
 * Kept apart from the steps, so that STATUS_CODES holds only the usual course. Their texts can
 * still be looked up.
 */
const endings: Record<string, Texts> = {
  cancelled: ['Cancelled', 'This return was cancelled', 'Cancelled at your request'],
  failed: ['Collection failed', 'We could not collect your return', 'Nobody was at the address'],
};

/** From the booking to the refund. */
export const STATUS_CODES = steps.flatMap(Object.keys);

const texts = new Map([...steps, endings].flatMap(Object.entries<Texts>));

/**
 * Compares with undefined, so that a time of 0 would still count as reached.
 */
export const hasReached = ({ reachedAt }: StoredReturn, code: string) => reachedAt[code] !== undefined;

function statusWith(statusCode: string, isComplete: boolean): ReturnStatus {
  // A code without texts is shown as its own title, with empty copy.
  const [statusTitle, primaryCopy, secondaryCopy = ''] = texts.get(statusCode) ?? [statusCode, ''];
  return { statusCode, statusTitle, primaryCopy, secondaryCopy, isComplete };
}

export const statusOf = ({ statusCode }: StoredReturn) => statusWith(statusCode, statusCode === 'return-complete');

/** A return that was called off shows the steps that it had reached, and then its end. */
export function stepsOf(record: StoredReturn): ReturnTrackingStatus['statuses'] {
  const { statusCode } = record;
  // The step that holds the current status shows that status, and the others show their first one.
  // At 'return-arrived' the third step reads 'Driver arrived', not 'On the way'.
  const usual = steps.map((step) => (statusCode in step ? statusCode : (Object.keys(step)[0] ?? '')));
  // A return that failed at the door keeps 'return-request', 'driver-assigned' and
  // 'driver-departed', followed by 'failed'.
  const codes = isCalledOff(record) ? [...usual.filter((code) => hasReached(record, code)), statusCode] : usual;
  const current = codes.indexOf(statusCode);
  // Steps before the current one are complete. The last step of a finished return is both complete
  // and current, as nothing comes after it.
  return codes.map((code, index) => ({
    ...statusWith(code, index < current || statusCode === 'return-complete'),
    isCurrent: index === current,
  }));
}
