/*
 * Builds the scripts that one seeded customer starts with, covering every script state except
 * Submitted. Each story is a partial script that newScript completes, with times counted back from
 * the shop's clock. Some stories first save a document or place an order, so seeding also adds to
 * those parts of the shop. As setState is not called, no timer is started for them.
 */
import { drawnOnce } from '../core/drawnOnce';
import { DAY_MS, MINUTE_MS } from '../core/durations';
import type { Shop } from '../core/shop';
import { storeTime } from '../core/storeTime';
import { type Customer, seededCustomer } from '../customer/customer';
import { nextReference } from '../orders/checkout/newOrder';
import { keepByDate, placedGroup } from '../orders/delivered';
import { setSlot } from '../orders/slots';
import { asSubmitted, saveDocument } from './documents';
import { patientsOf } from './patients';
import { scriptPdf, scriptPhoto } from './scriptPapers';
import { lineOf, newScript, readyByFromNow, type Script } from './scripts';

/**
 * Shared by the script line and the order below, which must name the same product. followOrder
 * compares product ids, and with no match it would return the script to Ready to order.
 */
const INHALER = 'Salbutamol Inhaler';

/** The regular customer's scripts, newest first. They stand still. */
export function seedScripts(shop: Shop): Script[] {
  const customer = seededCustomer(shop, 7);
  // Goes by position: the patients must come as the customer, the child, the blocked one and the
  // mother. Another order there would hand the scripts to the wrong people.
  const [own = '', child = '', blocked = '', mother = ''] = patientsOf(shop, customer).map(({ id }) => id);
  // A negative count lies ahead: daysAgo(-12) is twelve days from now, used for a next repeat
  // date.
  const daysAgo = (days: number) => shop.now() - days * DAY_MS;
  const received = (days: number) => ({ status: 'yes', receivedTime: new Date(daysAgo(days)).toISOString() });
  // Saves the document under this customer first, so that the attachment refers to one that can be
  // fetched. Returns a list of one.
  const attached = (fileName: string, bytes: Buffer, type?: string) => [
    asSubmitted(saveDocument(shop, customer, { context: 'patient-new-script', fileName, bytes, type })),
  ];

  // Keep these sorted by submittedAt, from five minutes to 95 days ago. The store takes them in
  // this order, and followOrder relies on it when it picks the oldest script.
  const stories: Parameters<typeof newScript>[2][] = [
    {
      patientId: child,
      state: 'Processing',
      submittedAt: shop.now() - 5 * MINUTE_MS,
      readyBy: readyByFromNow(shop),
      attachments: attached(
        'script.svg',
        drawnOnce('script', () =>
          scriptPhoto(['For Lwazi, 10 years', 'Amoxicillin 500 mg, 15', 'Cetirizine 10 mg, 20']),
        ),
        'image/svg+xml',
      ),
      originalScript: { status: 'no' },
      notesToPharmacist: 'Uses an inhaler when he plays sport.',
      noNotesToPharmacist: false,
    },
    {
      patientId: own,
      state: 'Ready to order',
      submittedAt: daysAgo(32),
      eScriptReference: 'ES48201937',
      originalScript: received(31),
      lines: [
        lineOf('Metformin 500 mg 60 Tablets', 2, { repeatInfo: { thisRepeatNumber: 2, numberOfRepeats: 6 } }),
        lineOf('Amlodipine 5 mg 30 Tablets', 0),
        lineOf('Glucose Test Strips 50 Pack', 1),
        lineOf('Simvastatin 20 mg 30 Tablets', 1),
        lineOf('Insulin Pens 5 Pack', 1, { isCollectInStore: true }),
      ],
    },
    {
      patientId: mother,
      state: 'Declined',
      submittedAt: daysAgo(33),
      attachments: attached('Script for Nomsa.pdf', scriptPdf(['For Nomsa', 'Metformin 500 mg, 60, twice daily'])),
      declineReason: 'The script is older than six months. Please ask your doctor for a new one.',
      allowGenerics: false,
    },
    {
      patientId: child,
      state: 'Order in progress',
      submittedAt: daysAgo(34),
      eScriptReference: 'ES48177402',
      lines: [lineOf(INHALER, 1)],
      orderGroupId: orderOfInhaler(shop, customer),
    },
    {
      patientId: blocked,
      state: 'Ready to order',
      submittedAt: daysAgo(40),
      originalScript: received(40),
      lines: [lineOf('Enalapril 10 mg 30 Tablets', 1)],
      isTracked: false,
    },
    {
      patientId: mother,
      state: 'Ready to order',
      submittedAt: daysAgo(48),
      eScriptReference: 'ES47990215',
      originalScript: { status: 'blocked' },
      lines: [
        lineOf('Levothyroxine 50 mcg 30 Tablets', 1, {
          repeatInfo: { thisRepeatNumber: 3, numberOfRepeats: 5, nextRepeatDate: new Date(daysAgo(-12)).toISOString() },
        }),
      ],
      isTracked: false,
    },
    {
      patientId: own,
      state: 'Cancelled',
      submittedAt: daysAgo(61),
      closedAt: daysAgo(60),
      eScriptReference: 'ES47520088',
    },
    {
      patientId: child,
      state: 'Completed',
      submittedAt: daysAgo(95),
      closedAt: daysAgo(94),
      originalScript: received(95),
      lines: [lineOf('Amoxicillin 500 mg 15 Capsules', 1)],
    },
  ];
  // Serials run backwards so that older scripts have lower references: with eight stories the
  // first gets 7 and RX104729391, the last gets 0 and RX104729300. The next script sent in
  // continues with 8.
  return stories.map((story, index) => newScript(customer, stories.length - 1 - index, story));
}

/**
 * Places yesterday's order for the inhaler and returns its group id. The script keeps that id, by
 * which followOrder finds it again when the order's status changes. It reads the state of the
 * orders, so that has to exist before this seed runs.
 */
function orderOfInhaler(shop: Shop, customer: Customer) {
  const group = placedGroup(shop, customer, {
    lines: [{ name: `Clear Day ${INHALER}`, quantity: 1 }],
    placedAt: shop.now() - DAY_MS,
    reference: nextReference(shop.state.orders.groups),
  });
  // One slot, from 16 to 17 on the store's clock, is given to every order of the group.
  const slot = { start: storeTime(shop, 2, 16).toISOString(), end: storeTime(shop, 2, 17).toISOString() };
  for (const order of group.orders) setSlot(order, slot);
  keepByDate(shop, group);
  return group.id;
}
