/*
 * Answers the app's requests about scripts: sending one in, listing the current, tracked and
 * closed ones, reading one, and cancelling. Reads go through scriptsOf or ownScript, which limit
 * them to the customer's own patients, and the results are shaped by the functions of
 * scriptAnswers. Both ways of sending a script end in takeScript, which stores it before setState
 * starts its course. Changes of state go through setState, except when a declined script is
 * closed.
 */
import type { IncomingHttpHeaders } from 'node:http';
import type { Success } from 'kad-contracts/common';
import type {
  CurrentScriptsReply,
  ScriptDetailsRecord,
  ScriptHistoryReply,
  TrackingScript,
} from 'kad-contracts/pharmacy';
import * as v from 'valibot';
import { originOf } from '../core/origin';
import { refuse } from '../core/reply';
import { get, patch, post } from '../core/route';
import { mobile, text } from '../core/schemas';
import type { Shop } from '../core/shop';
import { type Customer, customerWithMobile } from '../customer/customer';
import { asSubmitted, ownDocument } from './documents';
import { PHARMACY } from './paths';
import { ownPatient } from './patients';
import { asCurrentScript, asDetails, asHistoryItem, asOrderInProgress, asTrackingScript } from './scriptAnswers';
import { announce, isCurrent, newScript, ownScript, type Script, scriptsOf, setState } from './scripts';

const SCRIPTS = `${PHARMACY}/scripts`;

/**
 * Comparing the two negations demands exactly one of the fields: both present or both absent is
 * refused. A reference of spaces is trimmed to nothing and refused, as is an empty list, so
 * neither can pass as present.
 */
const upload = v.pipe(
  v.object({
    patientID: text,
    patientConsent: v.boolean(),
    allowGenerics: v.boolean(),
    notesToPharmacist: v.string(),
    noNotesToPharmacist: v.boolean(),
    eScriptReference: v.optional(v.pipe(v.string(), v.trim(), v.nonEmpty())),
    attachmentIDs: v.optional(v.pipe(v.array(text), v.nonEmpty())),
  }),
  v.check((body) => !body.eScriptReference !== !body.attachmentIDs, 'Send either eScriptReference or attachmentIDs'),
);

interface Call {
  shop: Shop;
  customer: Customer;
  headers: IncomingHttpHeaders;
}

/**
 * Pairs each wanted script with what the answer functions need, in the order of scriptsOf. The
 * filter accepts any truthy value, so a closing time will do as a test.
 */
const scriptsWhere = ({ shop, customer, headers }: Call, isWanted: (script: Script) => unknown) =>
  scriptsOf(shop, customer)
    .filter(isWanted)
    .map((script) => ({ shop, customer, script, origin: originOf(headers) }));

export const scriptRoutes = [
  post(`${SCRIPTS}/upload`, { body: upload }).answers<{ id: string }>(({ shop, customer, body }) =>
    takeScript(shop, customer, body),
  ),

  post('/local/script', { body: v.object({ mobile, patientId: text }) }).answers<{ id: string }>(({ shop, body }) =>
    takeScript(shop, customerWithMobile(shop, body.mobile), {
      patientID: body.patientId,
      patientConsent: true,
      allowGenerics: true,
      notesToPharmacist: '',
      noNotesToPharmacist: true,
      eScriptReference: 'ES10002000',
    }),
  ),

  get(`${SCRIPTS}/tracking`).answers<TrackingScript[]>((call) =>
    scriptsWhere(call, (script) => script.isTracked && isCurrent(script)).map(asTrackingScript),
  ),

  patch(`${SCRIPTS}/:id/tracking/dismiss`).answers<Success>(({ shop, customer, params }) => {
    // Dismissing hides the script from the tracking list and leaves its state alone, so it can
    // still appear under the current scripts.
    ownScript(shop, customer, params.id).isTracked = false;
    return { success: true };
  }),

  get(`${SCRIPTS}/current`).answers<CurrentScriptsReply>((call) => {
    const currentScripts = scriptsWhere(call, isCurrent).map(asCurrentScript);
    // isCurrent leaves out scripts with an order in progress, so the two lists never share a
    // script. The reply is a 404 only when both are empty.
    const ordersInProgress = scriptsWhere(call, ({ state }) => state === 'Order in progress').map(asOrderInProgress);
    if (currentScripts.length + ordersInProgress.length === 0) refuse(404, 'No script is current');
    return { currentScripts, ordersInProgress };
  }),

  get(`${SCRIPTS}/history`).answers<ScriptHistoryReply>((call) => {
    const closed = scriptsWhere(call, ({ closedAt }) => closedAt);
    // The store is ordered by submission, so the history has to be sorted by closing time, latest
    // first. The list was freshly mapped, so sorting in place does not disturb the store.
    closed.sort((one, other) => (other.script.closedAt ?? 0) - (one.script.closedAt ?? 0));
    return closed.length > 0 ? { scriptHistory: closed.map(asHistoryItem) } : refuse(404, 'There is no history');
  }),

  get(`${SCRIPTS}/:id`).answers<ScriptDetailsRecord>(({ shop, customer, params, headers }) =>
    asDetails({ shop, customer, script: ownScript(shop, customer, params.id), origin: originOf(headers) }),
  ),

  post(`${SCRIPTS}/update`, { body: v.object({ id: text, status: v.literal('cancelled') }) }).answers<Success>(
    ({ shop, customer, body }) => {
      const script = ownScript(shop, customer, body.id);
      const context = { shop, customer, script };
      // The order of these checks matters. An ordered script is refused first; one that is already
      // closed then answers with success and sends no second event, so repeating a cancellation is
      // harmless.
      if (script.state === 'Order in progress') refuse(409, 'The medicine of this script has been ordered');
      if (script.closedAt) return { success: true };
      // A declined script keeps its state in the history.
      if (script.state === 'Declined') {
        // setState would overwrite Declined with Cancelled, so the closing time is set here and
        // the event sent by hand.
        script.closedAt = shop.now();
        announce(context);
      } else setState(context, 'Cancelled');
      return { success: true };
    },
  ),
];

/** A repeated request makes a second script. */
function takeScript(shop: Shop, customer: Customer, request: v.InferOutput<typeof upload>) {
  // The fields left in answers carry the same names in Script and are spread into it unchanged.
  const { patientID, patientConsent, attachmentIDs = [], ...answers } = request;
  const patient = ownPatient(shop, customer, patientID);
  // A blocked patient is refused even with consent, because this comes before the question of
  // consent.
  if (patient.blocked) refuse(409, 'This patient may not buy medicine');
  if (patient.relationship !== 'self' && !patientConsent)
    refuse(400, "body.patientConsent: It is someone else's script");
  const { scripts } = shop.state.pharmacy;
  // The serial is the number of scripts of all customers before this one is added. With the eight
  // seeds alone it is 8, which gives RX104729404. The documents are looked up here too, so a
  // refused one leaves no script behind.
  const script = newScript(customer, scripts.length, {
    ...answers,
    patientId: patient.id,
    submittedAt: shop.now(),
    attachments: attachmentIDs.map((id) => asSubmitted(ownDocument(shop, customer, id, 'patient-new-script'))),
    // An e-script has no paper original.
    originalScript: answers.eScriptReference ? undefined : { status: 'no' },
  });
  // Added at the front, because followOrder searches from the end to find the oldest script.
  scripts.unshift(script);
  // The script already has this state; the call is needed for its timer and its event. It comes
  // after storing, since playScript finds the script in the store by its id.
  setState({ shop, customer, script }, 'Submitted');
  return { id: script.id };
}
