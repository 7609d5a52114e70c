/*
 * Sets up a return through the back end instead of the screens, so that journeys can start from a
 * booked collection. An order is delivered first, because the submission needs the ids of its
 * group, store and item, and it is sent with a session of the same customer. The function handed
 * back remembers the return's id, so two bookings can be moved on independently.
 */
import type { SubmitReturnResponse } from 'kad-contracts/returns';
import type { Backend } from '../../steps/backend';
import type { Customer } from '../../steps/customer';
import { deliver } from '../../steps/delivered';
import { NALEDI } from '../../steps/people';
import { accountOf, CHAIR } from '../steps';

const DAY_MS = 24 * 60 * 60 * 1000;

/** Books the collection of two camping chairs from another phone. Gives the way to move that return on. */
export async function bookReturn(backend: Backend, { hour = 10 } = {}) {
  const group = await deliver(backend, { [CHAIR]: 2 }, { minutesAgo: 600 });
  const { customer } = await accountOf(backend);
  const { accessToken } = await backend.session(NALEDI);
  // The date is cut from a UTC time while the slot is written in +02:00, so late in the evening it
  // can lag a day behind local time. Two days ahead still leaves the slot in the future. The hour
  // goes in unpadded and needs two digits: 10 gives 10:00 to 11:00.
  const day = new Date(Date.now() + 2 * DAY_MS).toISOString().slice(0, 10);
  const [order] = group.orders ?? [];
  const item = { quantity: 2, returnReasonId: 'return-changed-mind', images: [], additionalNotes: '' };
  const submission = {
    orderGroupId: group.id,
    storeContexts: [{ storeId: order?.stores?.[0]?.id, serviceOptionIds: ['one-day-collection'] }],
    returnItems: [{ ...item, orderItemId: order?.orderItems?.[0]?.id }],
    collectionSlot: { start: `${day}T${hour}:00:00+02:00`, end: `${day}T${hour + 1}:00:00+02:00` },
    collectionNote: '',
    mobile: NALEDI,
    addressId: customer.lastUsedAddress?.identifier,
    contactId: customer.identifier,
    refundType: 'wallet',
  };
  const headers = { authorization: `Bearer ${accessToken}` };
  const answer = await backend.send<SubmitReturnResponse>(
    'POST',
    '/returns/api/v1/returns/submit',
    submission,
    headers,
  );
  const [id] = answer.returnIds ?? [];
  // A refused booking shows itself by the absence of an id. Stopping here gives the back end's
  // reason instead of a puzzling failure later in the journey.
  if (!id) throw new Error(`The return was not booked: ${answer.error?.message}`);
  return (to: string) => backend.send('POST', '/local/advance', { mobile: NALEDI, what: 'return', id, to });
}

export async function opensTheDetailsFromHome(customer: Customer) {
  await customer.presses({ testId: 'order-tracking-button' });
  await customer.presses('Return Details');
  await customer.reads('Collection address');
}
