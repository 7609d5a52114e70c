/*
 * Holds the scripts of the pharmacy and the rules by which they change state. A script is built by
 * newScript, stored newest first in the shop's state and moved by setState, which also keeps its
 * timer and tells the customer. The job playScript takes one step when a timer ends, and that step
 * sets the next timer until a state without a pause is reached. Tests and tools take the same
 * steps by hand through advancingScript.
 */
import type { OriginalScriptInfo, RepeatInfo, SubmittedDocument } from 'kad-contracts/pharmacy';
import { productNamed } from '../catalogue/products';
import { MINUTE_MS } from '../core/durations';
import { newObjectId } from '../core/objectId';
import { refuse } from '../core/reply';
import type { Advancing, Job } from '../core/service';
import type { Shop } from '../core/shop';
import { type Customer, findByUid } from '../customer/customer';
import { sendEvent } from '../orders/events';
import { patientsOf } from './patients';

/**
 * The pharmacist's side runs from Submitted through Processing to Ready to order or Declined.
 * followOrder moves a script between Ready to order, Order in progress and Completed. Cancelled
 * comes from the customer.
 */
export type ScriptState =
  'Submitted' | 'Processing' | 'Ready to order' | 'Declined' | 'Order in progress' | 'Completed' | 'Cancelled';

interface ScriptLine {
  productId: string;
  quantity: number;
  repeatInfo?: RepeatInfo;
  isCollectInStore?: boolean;
}

export interface Script {
  id: string;
  /**
   * The customer's uid. It is kept beside the patient so that ownScript can still tell whose
   * script it is when the patient's profile is gone.
   */
  owner: string;
  patientId: string;
  state: ScriptState;
  rxReference: string;
  submittedAt: number;
  /** Neither of these two: it was handed in at a store. */
  eScriptReference?: string;
  attachments: SubmittedDocument[];
  notesToPharmacist: string;
  noNotesToPharmacist: boolean;
  allowGenerics: boolean;
  originalScript?: OriginalScriptInfo;
  /** Empty until the pharmacist has read the script. */
  lines: ScriptLine[];
  readyBy?: string;
  declineReason?: string;
  /**
   * Set while an order holds the script's medicine, kept after delivery, and cleared when no
   * standing order has it any more.
   */
  orderGroupId?: string;
  /** False once its bar has been dismissed. */
  isTracked: boolean;
  /** When it went to the history. */
  closedAt?: number;
}

declare module '../core/shop' {
  interface State {
    /** Newest first. */
    pharmacy: { scripts: Script[] };
  }
}

export interface ScriptContext {
  shop: Shop;
  customer: Customer;
  script: Script;
}

const FIRST_REFERENCE = 104_729_300;
/**
 * What readyBy promises. It is independent of the pauses below, which decide when the state really
 * moves.
 */
const PROCESSING_MS = 30 * MINUTE_MS;

/** How long a script that moves by itself stays in a state. */
const pauses = new Map<ScriptState, number>([
  ['Submitted', 20_000],
  ['Processing', 40_000],
]);

type NewScript = Pick<Script, 'patientId' | 'submittedAt'> & Partial<Script>;

/**
 * Known fields are spread last and win over the defaults, even when given as undefined. The
 * reference grows by 13 for each serial: serial 2 gives RX104729326. Nothing is stored, scheduled
 * or announced here.
 */
export const newScript = ({ uid }: Customer, serial: number, known: NewScript): Script => ({
  id: newObjectId(),
  owner: uid,
  state: 'Submitted',
  rxReference: `RX${FIRST_REFERENCE + serial * 13}`,
  attachments: [],
  notesToPharmacist: '',
  noNotesToPharmacist: true,
  allowGenerics: true,
  lines: [],
  isTracked: true,
  ...known,
});

/**
 * Takes the product's name without its "Clear Day" prefix, which is added for the lookup.
 */
export const lineOf = (name: string, quantity: number, more?: Partial<ScriptLine>): ScriptLine => ({
  productId: productNamed(`Clear Day ${name}`).id,
  quantity,
  ...more,
});

export const readyByFromNow = (shop: Shop) => new Date(shop.now() + PROCESSING_MS).toISOString();

/** A patient's scripts go with their profile. */
export function scriptsOf(shop: Shop, customer: Customer) {
  // Goes by patient and not by owner, so removing a patient hides their scripts without deleting
  // them. The filter keeps the newest first.
  const patientIds = patientsOf(shop, customer).map(({ id }) => id);
  return shop.state.pharmacy.scripts.filter(({ patientId }) => patientIds.includes(patientId));
}

/**
 * Another customer's script gives 403. An unknown id gives 404, and so does an own script whose
 * patient has been removed.
 */
export function ownScript(shop: Shop, customer: Customer, id: string): Script {
  const owner = shop.state.pharmacy.scripts.find((script) => script.id === id)?.owner;
  if (owner && owner !== customer.uid) refuse(403, "This is another customer's script");
  return scriptsOf(shop, customer).find((script) => script.id === id) ?? refuse(404, 'There is no such script');
}

/** Neither ordered nor in the history. */
export const isCurrent = ({ state, closedAt }: Script) => !closedAt && state !== 'Order in progress';

/**
 * Any next repeat date holds a line back; it is not compared with today. A repeat without such a
 * date can be ordered, like the seeded Metformin, while the Insulin Pens are held back because
 * they are collected in store.
 */
export const canBeOrdered = ({ originalScript }: Script, { isCollectInStore, repeatInfo }: ScriptLine) =>
  originalScript?.status !== 'blocked' && !isCollectInStore && !repeatInfo?.nextRepeatDate;

export function setState(context: ScriptContext, state: ScriptState) {
  const { shop, script } = context;
  script.state = state;
  // Leaving Processing clears the promised time, so no other state shows one.
  script.readyBy = state === 'Processing' ? readyByFromNow(shop) : undefined;
  // Declined does not close a script: it stays current until the customer cancels it.
  if (state === 'Completed' || state === 'Cancelled') script.closedAt = shop.now();
  // A state without a pause drops a timer that is still running, so a script moved by hand is not
  // moved again by the old one.
  const pause = pauses.get(state);
  if (pause) shop.schedule(playScript, script.id, pause);
  else shop.unschedule(playScript, script.id);
  announce(context);
}

export const announce = ({ shop, customer }: ScriptContext) =>
  sendEvent(shop, customer, { code: 'PHARMACY.SCRIPT.STATE' });

/** Whatever was sent in, the pharmacist reads the same two medicines from it. */
function step(context: ScriptContext, to?: string) {
  // Of the values of to, only Declined changes the course; anything else means one step forward.
  // Declining also works on a script that is ready, and it empties the lines so that nothing can
  // be ordered on it. An ordered or closed script is left alone.
  const { script } = context;
  if (!isCurrent(script)) return;
  if (to === 'Declined') {
    script.declineReason = "The doctor's signature is missing. Please send a signed copy.";
    script.lines = [];
    script.originalScript = undefined;
    setState(context, 'Declined');
  } else if (script.state === 'Submitted') setState(context, 'Processing');
  else if (script.state === 'Processing') {
    // The lines are filled in before setState, so they are there when the customer is told that
    // the script is ready.
    script.lines = [lineOf('Amoxicillin 500 mg 15 Capsules', 1), lineOf('Cetirizine 10 mg 10 Tablets', 2)];
    setState(context, 'Ready to order');
  }
}

export const playScript: Job = {
  name: 'play-script',
  // The timer carries just an id, so script and customer are looked up afresh; if either is
  // missing, nothing happens.
  run(shop, id) {
    const script = shop.state.pharmacy.scripts.find((each) => each.id === id);
    const customer = script && findByUid(shop, script.owner);
    if (customer) step({ shop, customer, script });
  },
};

/**
 * Without an id it takes the customer's newest script, and without a match it returns undefined.
 * The status is a function because the state changes between steps.
 */
export function advancingScript(shop: Shop, customer: Customer, id?: string): Advancing | undefined {
  const script = scriptsOf(shop, customer).find((each) => !id || each.id === id);
  return script && { status: () => script.state, step: (to) => step({ shop, customer, script }, to) };
}
