import assert from 'node:assert/strict';
import { journey } from '../journey';
import { eventually } from '../steps/eventually';
import { PIETER } from '../steps/people';
import { GROCERIES, newestOrder, opensNewOrder, PAN, SOMETHING_WENT_WRONG } from './steps';

journey(
  'note, address instruction and number are changed, and a refused note is not confirmed',
  async ({ customer, backend }) => {
    await opensNewOrder(customer, backend);
    await backend.fails('/delivery-instruction', { status: 409, times: 1 });
    for (const outcome of ["We couldn't save your note.", 'We’ve updated your delivery note']) {
      await customer.presses(/Add delivery note/);
      await customer.types('Delivery Note', 'Ring twice');
      await customer.presses('Update');
      await customer.reads(outcome);
    }
    await customer.reads('Ring twice');

    await customer.presses(/address instruction/);
    await customer.types('Address Instruction', 'Green gate');
    await customer.presses('Update');
    await customer.reads('Update address instruction');

    await backend.losesAnswer('/update-contact');
    await customer.presses(/Update contact number/);
    await customer.types(/number/i, '0835550199');
    await customer.presses('Update');
    await customer.reads('+27 83 555 0199');
    await customer.readsNoMore(SOMETHING_WENT_WRONG);

    const { group, orders } = await newestOrder(backend);
    assert.equal(group?.contactDetails?.phoneNumber, '+27835550199');
    assert.equal(group?.address?.addressInstruction, 'Green gate');
    assert.deepEqual(orders[0]?.orderDelivery?.deliveryInstructions, [{ orderDeliveryMessage: 'Ring twice' }]);
  },
);

journey('an address that could not be checked for a change is not called final', async ({ customer, backend }) => {
  await opensNewOrder(customer, backend);
  await backend.fails('/amendable-address-check');
  await customer.presses(/Change delivery address/);
  await customer.reads("We couldn't change your delivery address. Please try again in a few moments.");
  await customer.presses('Okay');

  await backend.recovers();
  await customer.presses(/Change delivery address/);
  await customer.reads('Work');
});

journey('a delivery moves to another timeslot, after a refusal that is told', async ({ customer, backend }) => {
  await opensNewOrder(customer, backend);
  const bookedSlot = async () => (await newestOrder(backend)).orders[0]?.deliverySlot?.displayName ?? '';
  const first = await bookedSlot();
  async function choosesALaterSlot() {
    await customer.presses(/Change timeslot/);
    await customer.sees('Choose Timeslot', { disabled: true });
    // A new order has the first slot that is free, so the second day's is never its own.
    await customer.presses(/, 7-8pm$/, { nth: 1 });
    await customer.presses({ testId: 'confirm-timeslot-button' });
  }

  await backend.fails('/delivery-slots', { method: 'PUT', status: 409, times: 1 });
  await choosesALaterSlot();
  await customer.reads(SOMETHING_WENT_WRONG);
  assert.equal(await bookedSlot(), first);

  await choosesALaterSlot();
  await eventually(async () => {
    const slot = await bookedSlot();
    assert.match(slot, / 7-8pm$/);
    assert.notEqual(slot, first);
  });
});

journey(
  'one of two deliveries is cancelled once, though pressed twice and left unanswered',
  async ({ customer, backend }) => {
    await opensNewOrder(customer, backend, { lines: [...GROCERIES, PAN] });
    await customer.reads('Delivery 2 (of 2)');
    await backend.losesAnswer('/cancel');
    await customer.presses('Cancel this delivery', { nth: 1 });
    await customer.pressesTwice('Cancel Delivery');
    await customer.reads("Your Express grocery delivery has been cancelled and we've credited your wallet.");
    await customer.reads({ testId: 'refund-cancelled-cta' });

    const { orders } = await newestOrder(backend);
    assert.deepEqual(
      orders.map(({ status }) => status?.code),
      ['placed', 'cancelled'],
    );
    assert.equal((await backend.requests('/cancel', 'POST')).length, 1);
  },
);

journey('a refused cancellation is told, and the delivery goes on', async ({ customer, backend }) => {
  await opensNewOrder(customer, backend, { mobile: PIETER });
  await backend.fails('/cancel', { status: 200, body: { success: false } });
  await customer.presses('Cancel this delivery');
  await customer.reads('Are you sure you want to cancel your Grocery delivery?');
  await customer.presses('Cancel Delivery');
  await customer.reads('Your 60 MIN grocery delivery could not be cancelled.');
  await customer.sees('Cancel this delivery');
});
