/*
 * Runs the pharmacy together with ordering, lists, documents and patients on a test backend, and
 * checks scripts from upload to history. Requests go in as customer 1 or as the seeded regular
 * customer 7. Steering calls send scripts, advance them and move the clock, so no test waits for
 * real time. Results are mostly read back through the account, where scripts stand newest first.
 */
import type { CurrentScript, OrderInProgress } from 'kad-contracts/pharmacy';
import { PDFDocument } from 'pdf-lib';
import { productNamed } from '../catalogue/products';
import { listsService } from '../lists/service';
import { orderingServices } from '../orderingServices';
import { findOrder } from '../orders/orderGroups';
import { setStatus } from '../orders/statuses';
import { testBackend } from '../testing';
import { documentsService } from './documents';
import { PHARMACY } from './paths';
import { patientsService } from './patientRoutes';
import { scriptPdf } from './scriptPapers';
import { pharmacyService } from './service';

const backend = testBackend(...orderingServices, listsService, documentsService, patientsService, pharmacyService);
const mobile = '+27820000001';
const REGULAR = '+27820000007';
const AMOXICILLIN = 'Clear Day Amoxicillin 500 mg 15 Capsules';

const call = (number: number, method: 'GET' | 'POST' | 'PATCH' | 'DELETE', path: string, body?: object) =>
  backend.call(method, PHARMACY + path, { headers: backend.asCustomer(number), body });

/**
 * Sends no type, so whatever type the document ends up with was worked out by the backend.
 */
const upload = (bytes: Buffer, context = 'patient-new-script') =>
  call(1, 'POST', '/documents', { fileName: 'document-0', context, data: bytes.toString('base64') });

/**
 * A complete set of answers for an upload, lacking the patient and the source of the script. Tests
 * spread their own fields after it to override one.
 */
const answers = { patientConsent: true, allowGenerics: true, notesToPharmacist: '', noNotesToPharmacist: true };

/**
 * Sends a script for the customer's first patient through the local route, which fills in an
 * e-script reference, and returns its id.
 */
async function sendScript() {
  const [patient] = (await backend.account()).patients;
  return (await backend.steer('script', { mobile, patientId: patient.id })).body.id;
}

const states = async () => (await backend.account()).scripts.map(({ state }: { state: string }) => state);

test('a document gets its type from its bytes, and goes with the script', async () => {
  // The bytes of a web page are refused, whatever the file is called.
  expect((await upload(Buffer.from('<html>'))).status).toBe(400);
  const pdf = scriptPdf(['Rest']);
  // The seeds' PDF is written by hand, so a real PDF library has to open it and find its single
  // page.
  expect((await PDFDocument.load(new Uint8Array(pdf))).getPageCount()).toBe(1);
  const { id } = (await upload(pdf)).body;
  const patientID = (await backend.account()).patients[0].id;
  await call(1, 'POST', '/scripts/upload', { ...answers, patientID, attachmentIDs: [id] });
  expect((await backend.account()).scripts[0].attachments).toEqual([
    { id, type: 'application/pdf', fileName: 'document-0' },
  ]);
});

test('nothing of one customer is open to another', async () => {
  const { scripts, patients } = await backend.account(REGULAR);
  // The regular customer's newest seed is used because it has an attachment, so one script serves
  // for both the script and the document attempts.
  const [{ id, attachments }] = scripts;
  const document = attachments[0].id;
  const patientID = (await backend.account()).patients[0].id;
  // The last two attempts mix ownership: first an own patient with a foreign document, then a
  // foreign patient with a reference. Each part has to be checked by itself.
  const attempts = [
    await call(1, 'GET', `/scripts/${id}`),
    await call(1, 'PATCH', `/scripts/${id}/tracking/dismiss`),
    await call(1, 'POST', '/scripts/update', { id, status: 'cancelled' }),
    await call(1, 'GET', `/documents/${document}`),
    await call(1, 'DELETE', `/documents/${document}`),
    await call(1, 'POST', '/scripts/upload', { ...answers, patientID, attachmentIDs: [document] }),
    await call(1, 'POST', '/scripts/upload', { ...answers, patientID: patients[0].id, eScriptReference: 'ES1' }),
  ];
  // 403 and not 404: ownScript looks through all scripts before it narrows to the customer's own.
  expect(attempts.map(({ status }) => status)).toEqual(attempts.map(() => 403));
  expect((await call(1, 'GET', '/documents')).body).toEqual([]);
});

// The number is the patient's place in the regular customer's list: 0 is the customer, 1 the
// child, 2 the blocked patient. The two 400s have different sources: missing consent is refused by
// takeScript, a missing source by the schema of the body.
test.each([
  ['a child, with consent', 1, { eScriptReference: 'ES1' }, 200],
  ['a child, without consent', 1, { eScriptReference: 'ES1', patientConsent: false }, 400],
  ['a blocked patient', 2, { eScriptReference: 'ES1' }, 409],
  ['oneself, with neither reference nor document', 0, {}, 400],
])('a script for %s', async (_, place, fields, status) => {
  const patientID = (await backend.account(REGULAR)).patients[place].id;
  expect((await call(7, 'POST', '/scripts/upload', { ...answers, patientID, ...fields })).status).toBe(status);
});

test('left alone, a script is ready after a minute', async () => {
  await sendScript();
  await backend.steer('pace', { auto: true });
  // Submitted lasts 20 seconds and Processing 40. After 21 seconds only the first pause is over;
  // 41 more reach 62, enough even if the second pause began at 21.
  await backend.steer('clock', { advanceMs: 21_000 });
  expect(await states()).toEqual(['Processing']);
  await backend.steer('clock', { advanceMs: 41_000 });
  expect(await states()).toEqual(['Ready to order']);
});

test('an order takes the oldest script with its medicine, gives it back when cancelled, and completes it', async () => {
  // Both scripts are sent before either is advanced, so two with the same medicine are ready when
  // the order comes.
  for (const id of [await sendScript(), await sendScript()]) {
    await backend.steer('advance', { mobile, what: 'script', id, to: 'Ready to order' });
  }
  const order = () => backend.steer('order', { mobile, lines: [{ name: AMOXICILLIN, quantity: 1 }] });
  const { body: group } = await order();
  expect(group.orders[0].orderItems[0].pharmacyInfo).toEqual({ claimable: true, scriptItemReference: 'SIR100701' });
  // The second entry is the older script, so that is the one the order took.
  expect(await states()).toEqual(['Ready to order', 'Order in progress']);

  // Sets the status on the order itself, inside a change of the shop; followOrder then finds no
  // standing order with the medicine and frees the script.
  backend.shop.change(() => {
    const context = findOrder(backend.shop, group.orders[0].id);
    if (context) setStatus(context, 'cancelled');
  });
  expect(await states()).toEqual(['Ready to order', 'Ready to order']);

  // The freed script is taken again by the new order, which shows that nothing of the first order
  // still holds it.
  await order();
  await backend.steer('advance', { mobile, what: 'order', to: 'delivered' });
  expect(await states()).toEqual(['Ready to order', 'Completed']);
});

test('script medicine is sold on a live script only, and up to its quantity', async () => {
  const id = await sendScript();
  const line = { id: 'line', productId: productNamed(AMOXICILLIN).id };
  // Every call sends the same line id with another quantity and returns just the status.
  const put = async (quantity: number) => {
    const carts = [{ serviceOptionId: 'sixty-min-delivery', lineItems: [{ ...line, quantity }] }];
    const headers = backend.asCustomer();
    return (await backend.call('POST', '/orders/api/v3/carts/update', { headers, body: { carts } })).status;
  };
  // The script has only been submitted, so it has no lines yet and covers no medicine.
  expect(await put(1)).toBe(498);
  await backend.steer('advance', { mobile, what: 'script', id, to: 'Ready to order' });
  // The pharmacist's reading gives this medicine a quantity of 1, so 2 is refused and 1 accepted.
  expect([await put(2), await put(1)]).toEqual([498, 200]);

  await call(1, 'POST', '/scripts/update', { id, status: 'cancelled' });
  const order = await backend.steer('order', { mobile, lines: [{ name: AMOXICILLIN, quantity: 1 }] });
  expect(order).toMatchObject({ status: 409, body: { message: expect.stringContaining('script') } });
  // With the script cancelled, the line must still be removable, or the cart would be stuck with
  // it.
  expect(await put(0)).toBe(200);
});

test('the regular customer’s seeds hold together', async () => {
  const { currentScripts, ordersInProgress } = (await call(7, 'GET', '/scripts/current')).body;
  const groupIds = (await backend.account(REGULAR)).orderGroups.map(({ id }: { id: string }) => id);
  // Exactly one seeded script is on order, and its group must be among the customer's own.
  expect(ordersInProgress.map(({ orderGroupID }: OrderInProgress) => groupIds.includes(orderGroupID))).toEqual([true]);
  // Of eight seeds, two are closed, one is on order and two are untracked, which leaves three.
  expect((await call(7, 'GET', '/scripts/tracking')).body).toHaveLength(3);
  for (const { imageURL } of currentScripts.flatMap(({ products }: CurrentScript) => products)) {
    expect((await backend.call('GET', `${imageURL}?width=156&height=156`)).status).toBe(200);
  }
});
