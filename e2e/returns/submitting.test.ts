/*
 * Checks what happens once a request is submitted: returns go to SUBMIT, credits and feedback to
 * the issues of their order, and one press may send both. The journeys make either call fail, lose
 * its answer or come late, then compare what the customer is told with what sentSoFar finds in the
 * backend. Two rules run through them: nothing is sent twice, and no money is promised that was
 * not credited. Failures are armed just before the press that should meet them, as an earlier
 * request could use them up.
 */
import assert from 'node:assert/strict';
import type { ReturnSubmission } from 'kad-contracts/returns';
import { addressesOf } from '../addresses/steps';
import { RICE } from '../credits/steps';
import { journey } from '../journey';
import { deliver, HAKE } from '../steps/delivered';
import { eventually } from '../steps/eventually';
import { NALEDI } from '../steps/people';
import { placeOrder } from '../tracking/steps';
import {
  accountOf,
  addsAPhoto,
  arrangesTheCollection,
  CHAIR,
  choosesATime,
  FOOTER_BUTTON,
  givesReasons,
  ISSUES,
  opensTheProducts,
  opensTheSummary,
  SUBMIT,
  sentSoFar,
  ticks,
} from './steps';

journey('a return and a credit go out together, once, each to its own delivery', async ({ customer, backend }) => {
  await opensTheProducts(customer);
  await givesReasons(customer, [CHAIR, HAKE]);
  // Raises the hake from 1 to 2, so the credit is 2 × R89.99 = R179.98, or 17998 cents in the
  // wallet.
  await customer.presses(`Add one, ${HAKE}`);
  await customer.presses('Continue');
  await customer.reads('Request & Return Summary');
  await arrangesTheCollection(customer);
  // The second press must not send anything: one return, one claim and a single request are
  // expected.
  await customer.pressesTwice('Submit Request & Return');
  await customer.reads('R179.98 TO BE CREDITED SHORTLY');

  assert.deepEqual(await sentSoFar(backend), { returns: [[CHAIR]], claims: ['credit'] });
  const { claims, wallet, orderGroups } = await accountOf(backend);
  assert.deepEqual([claims[0]?.orderId, wallet.balanceAmount], [orderGroups[0]?.orders?.[0]?.id, 17998]);
  assert.equal((await backend.requests(SUBMIT)).length, 1);
});

// Both rows start from the same summary with a chair and a hake. The button decides whether the
// return goes along, and with it the path to wait for, what the backend should hold and the
// wording of the result.
for (const [what, button, path, sent, result] of [
  [
    'what was booked and credited',
    'Submit Request & Return',
    SUBMIT,
    { returns: [[CHAIR]], claims: ['credit'] },
    'R89.99 TO BE CREDITED SHORTLY',
  ],
  [
    'a credit without its return',
    'Submit Request',
    ISSUES,
    { returns: [], claims: ['credit'] },
    'You will be credited R89.99 shortly',
  ],
] as const) {
  journey(`${what} is told when the network is back, and again after the next loss`, async ({ customer, backend }) => {
    await opensTheSummary(customer, [CHAIR, HAKE]);
    await arrangesTheCollection(customer);
    const answer = await customer.waitsForAnswersFrom(path);
    await customer.presses(button);
    // The network is cut only when the backend has carried out the request, so the work is done
    // while the customer has yet to hear of it.
    await eventually(async () => assert.deepEqual(await sentSoFar(backend), sent));
    await customer.losesTheNetwork();
    await customer.reads('It looks like you’re offline.');
    await answer();
    await customer.findsTheNetworkAgain();
    await customer.reads(result);
    await customer.losesTheNetwork();
    await customer.reads('It looks like you’re offline.');
    // The result has to come back a second time, so showing it once must not use it up.
    await customer.findsTheNetworkAgain();
    await customer.reads(result);
  });
}

journey('a return is collected elsewhere, and the shop keeps its address and basket', async ({ customer, backend }) => {
  await backend.send('POST', '/local/basket', { mobile: NALEDI, lines: [{ name: HAKE, quantity: 1 }] });
  await opensTheSummary(customer, [CHAIR]);
  await customer.presses(/^Change collection address/);
  // The first choice of Work meets these failures, one for each call, which is why it takes Retry
  // and then a second choice of the address to get through.
  await backend.fails('/store-contexts', { times: 1 });
  await backend.fails('/order-group/', { times: 1 });
  await customer.presses(/Work/);
  await customer.presses('Retry');
  await customer.presses('Try A Different Address');
  await customer.presses(/Work/);
  await customer.presses(/^Preferred refund method/);
  await customer.presses('Refund to my original payment method');
  await customer.presses('Update collection note');
  await customer.types('Collection note', 'Ask for Naledi');
  await customer.presses('Update');

  // The slots fail to load once, so the time is chosen by way of Retry instead of the usual
  // button.
  await backend.fails('/collection-slots', { times: 1 });
  await customer.presses('Choose Time Slot');
  await choosesATime(customer, { by: 'Retry' });
  // An answer of status 200 that says the slot is not valid, so this is a refusal and not a failed
  // call. The customer has to pick another time before submitting again.
  await backend.fails('/collections/validate', { body: { isValid: false }, status: 200, times: 1 });
  await customer.presses('Submit Return');
  await customer.reads('The collection slot you selected is no longer available');
  await customer.presses('Got it');
  await choosesATime(customer, { hours: '2-3pm', by: /^View or change collection time/ });
  await customer.presses('Submit Return');
  await customer.presses('Got It, Thanks');

  const { saved, inUse } = await addressesOf(backend);
  const [booked] = (await accountOf(backend)).returns;
  // others must be empty: the refused slot stopped the first press before a return was sent.
  const [submission, ...others] = await backend.requests<ReturnSubmission>(SUBMIT);
  // The return carries the Work address while the one in use for shopping is still Home.
  assert.deepEqual(
    [booked?.address?.id, booked?.refundMethod, booked?.collectionNote, inUse?.name, others],
    [saved.find(({ name }) => name === 'Work')?.identifier, 'original-method', 'Ask for Naledi', 'Home', []],
  );
  // The slot of 2-3pm, chosen last, starts at 14:00; the first choice of 8-9am must not be sent.
  assert.match(submission?.body.collectionSlot.start ?? '', /T14:00:00/);
  assert.ok(submission?.body.storeContexts.some(({ storeId }) => storeId === '1102'));
});

journey('a credit that went through is not sent again with the return that failed', async ({ customer, backend }) => {
  await opensTheSummary(customer, [CHAIR, HAKE]);
  await arrangesTheCollection(customer);
  // Two failures: the first meets the joint submission, the second the return sent alone. Try
  // again is the third attempt and succeeds. The refusal comes with status 200, so it has to be
  // read from the body.
  await backend.fails(SUBMIT, {
    status: 200,
    body: { success: false, error: { message: 'The van is full' } },
    times: 2,
  });
  await customer.presses('Submit Request & Return');
  await customer.reads('there was an issue with the return collection');
  await customer.tapsBesideTheDialog();
  await customer.presses('Got it');
  await customer.presses(/^View or edit your return items/);
  await customer.reads('Product Review');
  // The credited hake has left the review, and with it the risk of asking for its credit again.
  await customer.readsNoMore(HAKE);
  await customer.presses('Continue');
  await arrangesTheCollection(customer);
  await customer.presses('Submit Return');
  await customer.reads('The van is full');
  await customer.presses('Try again');
  await customer.reads('RETURN SUBMITTED');
  assert.deepEqual(await sentSoFar(backend), { returns: [[CHAIR]], claims: ['credit'] });
  // Counts the POST requests alone, across all three attempts at the return.
  assert.equal((await backend.requests('/issues', 'POST')).length, 1);
});

journey('one delivery that was credited is told, although all else has failed', async ({ customer, backend }) => {
  const SUGAR = 'Plain & Good Pantry Sugar 10 kg';
  await deliver(backend, { [CHAIR]: 1, [HAKE]: 1, [SUGAR]: 1 });
  await opensTheSummary(customer, [CHAIR, HAKE, SUGAR]);
  await arrangesTheCollection(customer);
  await backend.fails(SUBMIT, { status: 400 });
  // Fails one call, yet a claim is still expected: hake and sugar go out as separate calls. The
  // amount is matched loosely, as either of them may be the one that is credited.
  await backend.fails(ISSUES, { status: 400, times: 1 });
  await customer.presses('Submit Request & Return');
  await customer.reads(/^R[\d.]+ will be credited shortly, but there was an issue with the rest/);
  assert.deepEqual(await sentSoFar(backend), { returns: [], claims: ['credit'] });
});

journey('lost answers are looked into, and nothing is sent twice', async ({ customer, backend }) => {
  await opensTheSummary(customer, [CHAIR, HAKE]);
  await arrangesTheCollection(customer);
  // Unlike a failure, this lets the request take effect: the return is in the backend at the end,
  // although SUBMIT was called just once.
  await backend.losesAnswer(SUBMIT);
  await customer.presses('Submit Return');
  await customer.presses('Continue Credit Request');

  await backend.losesAnswer(ISSUES);
  // The look-up that could settle the matter fails too, so the page must admit that it does not
  // know. Try again then finds the credit without sending it anew.
  await backend.fails('order-groups-info', { times: 1 });
  await customer.presses(FOOTER_BUTTON);
  await customer.reads("We couldn't confirm this.");
  await customer.presses('Try again');
  await customer.reads('You will be credited R89.99 shortly');
  await customer.presses("Thanks, I'm Done");
  assert.deepEqual(await sentSoFar(backend), { returns: [[CHAIR]], claims: ['credit'] });
  assert.deepEqual(
    [(await backend.requests(SUBMIT)).length, (await backend.requests('/issues', 'POST')).length],
    [1, 1],
  );
});

journey('what was changed after a lost answer is not promised', async ({ customer, backend }) => {
  await deliver(backend, { [CHAIR]: 2, [HAKE]: 2 });
  await opensTheSummary(customer, [CHAIR, HAKE]);
  await arrangesTheCollection(customer);
  await backend.losesAnswer(SUBMIT);
  await backend.losesAnswer(ISSUES);
  // Either look-up matches this pattern, and both fail until recovers(), so neither the return nor
  // the credit can be confirmed after the first press.
  await backend.fails('/return-groups/|order-groups-info');
  await customer.presses('Submit Request & Return');
  await customer.reads("We couldn't confirm this.");
  await customer.presses('Got it');

  await backend.recovers();
  await customer.presses(/^View or edit your return items/);
  // Raises both quantities to 2 after the backend has already accepted 1 of each.
  for (const product of [CHAIR, HAKE]) await customer.presses(`Add one, ${product}`);
  await customer.presses('Continue');
  await arrangesTheCollection(customer);
  await customer.presses('Submit Request & Return');
  await customer.reads('Please check your return');
  await customer.presses('Close');
  // The price of one hake, as first sent, and not the R179.98 for the two now on the page. The
  // changed return is likewise not confirmed, and the customer is asked to check it.
  await customer.reads('R89.99 TO BE CREDITED SHORTLY');
  assert.deepEqual(await sentSoFar(backend), { returns: [[CHAIR]], claims: ['credit'] });
});

journey('a refused product does not hide the credit that an earlier press has brought', async (people) => {
  const { customer, backend } = people;
  await deliver(backend, { [HAKE]: 1, [RICE]: 1 });
  await opensTheSummary(customer, [HAKE]);
  // The first press does bring the credit for the hake, but both its answer and the look-up are
  // lost, so the page still lists the product as open.
  await backend.losesAnswer(ISSUES);
  await backend.fails('order-groups-info', { times: 1 });
  await customer.presses(FOOTER_BUTTON);
  await customer.presses('Cancel');

  await customer.goesBack();
  await customer.presses('Add More Products');
  await ticks(customer, RICE);
  await customer.presses('Continue');
  await customer.presses('Item missing');
  await customer.presses('Continue');
  await customer.reads('Product Review');
  await customer.presses('Continue');
  // R89.99 for the hake and R44.99 for the rice.
  await customer.reads('Total R134.98');
  // Refuses the second press. The page must still report the R89.99 from the first one, and leave
  // just the rice, R44.99, to be requested.
  await backend.fails(ISSUES, { status: 409, times: 1 });
  await customer.presses(FOOTER_BUTTON);
  await customer.reads('R89.99 will be credited shortly');
  await customer.presses('Got it');
  await customer.reads('Total R44.99');
});

journey('a credit that was never made is not promised when its time has run out', async ({ customer, backend }) => {
  await opensTheSummary(customer, [HAKE]);
  await backend.fails(ISSUES, { times: 1 });
  await customer.presses(FOOTER_BUTTON);
  await customer.reads('Credit request submission failed');
  // Moves the backend's clock 49 hours ahead, between the failed attempt and the next.
  await backend.send('POST', '/local/clock', { advanceMs: 49 * 3_600_000 });
  await customer.presses('Try again');
  // Waits for the second POST, because the message below is the same as after the first and could
  // otherwise be read too early.
  await backend.hears('/issues', 2, 'POST');
  await customer.reads('Credit request submission failed');
  assert.deepEqual(await sentSoFar(backend), { returns: [], claims: [] });
});

journey("the driver's map waits until a request has been sent", async ({ customer, backend }) => {
  const advance = await placeOrder(backend);
  await opensTheProducts(customer);
  await givesReasons(customer, [HAKE]);
  // Counted beforehand, so that the wait below is for one load more than there have been, which is
  // the one that follows the departure.
  const loads = (await backend.requests('/orders/groups')).length;
  await advance('departed');
  await backend.hears('/orders/groups', loads + 1);
  // The customer can go on with the request although the order has departed. The map's text is
  // read only after the request is sent and its result closed.
  await customer.presses(`Add one, ${HAKE}`);
  await customer.presses('Continue');
  await customer.presses('Submit Request');
  await customer.presses("Thanks, I'm Done");
  await customer.reads('CA 482-117');
});

journey('feedback beside a return promises no money', async ({ customer, backend }) => {
  await opensTheSummary(customer, [CHAIR, HAKE]);
  await arrangesTheCollection(customer);
  await customer.presses(/^How can we make it right/);
  await customer.presses('I’m just providing feedback');
  await customer.presses('Submit Request & Return');
  await customer.reads('To prepare your return for collection:');
  await customer.readsNoMore('TO BE CREDITED');
  // The claim is recorded as feedback, not as credit, while the return goes out as usual.
  assert.deepEqual(await sentSoFar(backend), { returns: [[CHAIR]], claims: ['feedback'] });
});

journey('a return below the minimum is held back, and its feedback is thanked for', async ({ customer, backend }) => {
  const BUCKET = 'Homely Bucket 10 L';
  await deliver(backend, { [BUCKET]: 1, [HAKE]: 1 });
  await opensTheSummary(customer, [BUCKET, HAKE]);
  // arrangesTheCollection cannot be used here: the bucket costs R59.99, below the R100.00 minimum,
  // so asking for a time brings the notice instead of the slots.
  await customer.presses('Confirm Collection Address');
  await customer.presses('Choose Time Slot');
  await customer.reads('Your return must have a total value of at least R100.00 to be submitted.');
  await customer.presses('Okay, Got It');
  await customer.presses(/^How can we make it right/);
  await customer.presses('I’m just providing feedback');
  await customer.presses('Submit Request');
  await customer.presses('Continue Return');
  await customer.reads('Total R59.99');
  // The feedback has been sent by itself, and the bucket is still waiting on the page with its
  // total.
  assert.deepEqual(await sentSoFar(backend), { returns: [], claims: ['feedback'] });
});

journey.inBrowser(
  'a damaged product needs a photo and a note, which go with it',
  async ({ customer, backend, page }) => {
    // Expects an open question page and leaves it by the given button: Next when another product
    // follows, Continue for the last.
    async function reportsDamage(reason: RegExp, button: string) {
      await customer.presses(reason);
      await addsAPhoto(customer, page);
      // Two spaces do not count as a note, so the button stays disabled even though the photo is
      // there.
      await customer.types('Additional comments', '  ');
      await customer.sees(button, { disabled: true });
      await customer.types('Additional comments', 'Torn');
      await customer.presses(button);
    }
    await opensTheProducts(customer);
    for (const product of [CHAIR, HAKE]) await ticks(customer, product);
    await customer.presses('Continue');
    await reportsDamage(/^Arrived damaged/, 'Next');
    await reportsDamage(/^Damaged or spoilt/, 'Continue');
    await customer.reads('Product Review');
    await customer.presses('Continue');
    await arrangesTheCollection(customer);
    await customer.presses('Submit Request & Return');
    await customer.reads('RETURN PLACED');

    const [submission] = await backend.requests<ReturnSubmission>(SUBMIT);
    // A missing submission gives an empty list, so the comparison below fails with readable values
    // instead of an exception.
    const [chair] = submission?.body.returnItems ?? [];
    const [claim] = (await accountOf(backend)).claims;
    // One photo each: the chair's travels with the return and the hake's with the claim.
    assert.deepEqual([chair?.images.length, chair?.additionalNotes, claim?.photos], [1, 'Torn', 1]);
    // Once sent, the customer's note must not remain in what the phone has stored.
    assert.ok(!(await customer.everythingOnThePhone()).includes('Torn'));
  },
);
