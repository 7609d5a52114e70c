/*
 * Drives the order summary through the labels a customer sees, then compares what the backend
 * stored and charged with what the page showed. A journey fills a basket, gets past the address
 * and time slots, changes something on the page and presses Make Payment. Amounts are in cents,
 * either read from the page or worked out by hand, and hasPaidOnce then looks for exactly that sum
 * as the single charge. Failures and lost answers are arranged on the backend before the press
 * that meets them, so those calls cannot be moved below it.
 */
import assert from 'node:assert/strict';
import type { MakeOrderRequest } from 'kad-contracts/checkout';
import { journey } from '../journey';
import { accountOf } from '../payments/steps';
import { SEARCH_FIELD } from '../search/steps';
import { eventually } from '../steps/eventually';
import { NALEDI, PIETER } from '../steps/people';
import {
  BREAD,
  BROOM,
  checksOut,
  choosesASlot,
  choosesMissingSlots,
  getsReadyToPay,
  hasPaidOnce,
  ORDER_CALL,
  orderCalls,
  PRE_ORDER,
  paymentAmount,
  reachesTheOrderSummary,
} from './steps';

journey('one order from Home to paid holds all that the Order Summary showed', async ({ customer, backend }) => {
  await customer.isSignedIn();
  await customer.presses({ testId: 'search-input-container' });
  await customer.types(SEARCH_FIELD, 'White Bread 700');
  await customer.presses(`Add, ${BREAD}`);
  await customer.goesBack();
  await checksOut(customer);
  await getsReadyToPay(customer);

  await customer.presses(/^View or change your delivery time/);
  await choosesASlot(customer, 3);
  await customer.presses('R20');
  await customer.presses('Add delivery note');
  await customer.types('Delivery Note', 'Ring twice');
  await customer.presses('Update');
  await customer.presses(/^Update contact number/);
  await customer.types('Mobile Number', '08311');
  // Five digits are too few, so the button must stay disabled. The full 0831112233 is then shown
  // with +27 in place of its leading zero.
  await customer.sees('Update', { disabled: true });
  await customer.types('Mobile Number', '0831112233');
  await customer.presses('Update');
  await customer.reads('+27 83 111 2233');

  // 1899 + 3500 + 2000 is 7399 cents, read from the page as R73.99; the 2000 is the R20 tip. The
  // check is repeated because the page may still show the sum from before the last change.
  await eventually(async () => assert.equal(await paymentAmount(customer), 1899 + 3500 + 2000));
  await customer.presses('Make Payment');
  const group = await hasPaidOnce({ customer, backend }, 1899 + 3500 + 2000);

  const [order] = group.orders ?? [];
  // hasPaidOnce has already proved that there was exactly one order call, so the first is the one
  // that was paid. The cast only informs the type checker; the body is not checked at run time.
  const sent = (await orderCalls(backend))[0]?.body as MakeOrderRequest;
  assert.equal(sent.cartsInfo[0]?.deliverySlot?.immediateDeliverySelected, false);
  // The stored start is compared with the one the app sent, not with a fixed hour, so the journey
  // passes at whatever time it runs.
  assert.equal(order?.deliverySlot?.start, sent.cartsInfo[0]?.deliverySlot?.deliverySlot?.start);
  assert.equal(order?.driverTip?.amount, 2000);
  // The last instruction is the one that counts here, so earlier entries in the list would not
  // disturb the check.
  assert.equal(order?.orderDelivery?.deliveryInstructions?.at(-1)?.orderDeliveryMessage, 'Ring twice');
  assert.equal(group.contactDetails?.phoneNumber, '+27831112233');
  assert.equal(group.address?.name, 'Home');
  await customer.sees('Basket Empty');
});

journey(
  'a promo code counts after a refused one, without its answer and after a large tip',
  async ({ customer, backend }) => {
    await reachesTheOrderSummary({ customer, backend });
    await getsReadyToPay(customer);
    // Read before any code or tip, as the base for the final sum. If it is 12995, the charge must
    // be 12995 - 5000 + 15000 = 22995.
    const before = await paymentAmount(customer);
    // Opens the promo dialog anew for each try, so the message of the try before has to be closed
    // first.
    const applies = async (code: string) => {
      await customer.presses('Add Promo Code');
      await customer.types('Promo code', code);
      await customer.presses('Apply');
    };
    // Only the first try meets the 503 and reads that the code couldn't be checked. The second
    // sends the same code to a working backend, whose refusal is closed with the same button.
    await backend.fails(PRE_ORDER, { status: 503, times: 1 });
    await applies('EXPIRED');
    await customer.reads("We couldn't check this code.");
    await customer.presses('Got it');
    await applies('EXPIRED');
    await customer.presses('Got it');
    await backend.losesAnswer(PRE_ORDER);
    // The code is typed with a blank on either side and its answer is lost, yet the page must
    // still report it as applied.
    await applies(' WELCOME50 ');
    await customer.reads('Promo code successfully applied');

    await customer.presses('Custom');
    // R5 is below the minimum of R10 and is refused in the field. R150 is accepted, but only after
    // one more question, which "Yes, sure!" answers.
    await customer.types('Enter Custom Amount', 'R 5');
    await customer.reads('Minimum tip amount of R10.00');
    await customer.types('Enter Custom Amount', 'R 150');
    await customer.presses('Update Tip');
    await customer.presses('Yes, sure!');
    // Opening the tip again and confirming it unchanged must not add it twice: the charge below
    // holds 15000 once.
    await customer.presses('R150');
    await customer.presses('Update Tip');

    await customer.presses('Make Payment');
    await hasPaidOnce({ customer, backend }, before - 5000 + 15000);
  },
);

journey('a removed delivery takes its tip along', async ({ customer, backend }) => {
  // With the broom in the basket the order splits into two deliveries, which the next steps rely
  // on.
  await reachesTheOrderSummary({ customer, backend }, NALEDI, [BREAD, BROOM]);
  await getsReadyToPay(customer);
  await customer.reads('Delivery 2 (of 2)');
  // The tip goes to the second delivery, the one removed next. What is left is 5 × 1899 + 3500 =
  // 12995, with no 2000 in it.
  await customer.presses('R20', { nth: 1 });
  await customer.presses('Remove Hyper Delivery');
  await customer.presses('Remove Delivery');

  const groceriesOnly = 5 * 1899 + 3500;
  await eventually(async () => assert.equal(await paymentAmount(customer), groceriesOnly));
  await customer.presses('Make Payment');
  const group = await hasPaidOnce({ customer, backend }, groceriesOnly);
  assert.equal(group.orders?.length, 1);
});

journey('another address brings its prices and keeps the note', async ({ customer, backend }) => {
  await reachesTheOrderSummary({ customer, backend });
  await getsReadyToPay(customer);
  await customer.presses('Add delivery note');
  await customer.types('Delivery Note', 'Ring twice');
  await customer.presses('Update');
  await customer.presses(/^Change delivery address/);
  await customer.presses(/^Mom/);
  // The new address needs a second pre-order call. Without this wait, the amount read below could
  // still be the one for the old address.
  await backend.hears(PRE_ORDER, 2);

  // The other address may ask for a slot again; if it doesn't, this step changes nothing.
  await choosesMissingSlots(customer);
  const amount = await paymentAmount(customer);
  await customer.presses('Make Payment');
  const group = await hasPaidOnce({ customer, backend }, amount);
  assert.equal(group.address?.name, 'Mom');
  assert.equal(group.orders?.[0]?.orderDelivery?.deliveryInstructions?.at(-1)?.orderDeliveryMessage, 'Ring twice');
});

journey('a failed first price, an expired slot and a sold-out product each lead on', async ({ customer, backend }) => {
  // Arranged before the summary is opened, so that the first prices asked for are the ones that
  // fail. After the message, getsReadyToPay presses Confirm Delivery Address once more and must
  // get through.
  await backend.fails(PRE_ORDER, { times: 2 });
  await reachesTheOrderSummary({ customer, backend });
  await customer.presses('Confirm Delivery Address');
  await customer.reads('Please try again.');
  await customer.presses('Got It');
  await getsReadyToPay(customer);

  await customer.presses(/^View or change your delivery time/);
  await choosesASlot(customer, 2);
  // The refusal is the backend's answer to the order itself, given once. The app has to turn this
  // message into a text for the customer and ask for another slot.
  await backend.fails(ORDER_CALL, { status: 400, body: { message: 'delivery-slot-expired' }, times: 1 });
  await customer.presses('Make Payment');
  await customer.reads('The delivery slot you selected is no longer available.');
  await customer.presses('Got It');
  await customer.presses('Choose Timeslot for 60-minute Delivery');
  await choosesASlot(customer, 3);

  // The bread sells out only now, with the basket priced and the slot chosen, so it is Make
  // Payment that discovers it.
  await backend.send('POST', '/local/product', { name: BREAD, inStock: false });
  await customer.presses('Make Payment');
  await customer.reads('Sorry, some products are currently out of stock');
  await customer.presses('Got it');
  await customer.readsNoMore('Change delivery address');
  // Two orders were attempted and neither may have led to a charge, so the list must be empty and
  // not merely lack a certain amount.
  assert.deepEqual((await accountOf(backend)).charges, []);
});

// The same steps run for two customers, one for each payment flow. The mobile number is handed on
// to hasPaidOnce, which would otherwise look at Naledi's account.
for (const [flow, mobile] of [
  ['second', NALEDI],
  ['first', PIETER],
] as const) {
  journey(
    `a card that needs its CVV pays through the bank's page, in the ${flow} payment flow`,
    async ({ customer, backend }) => {
      await reachesTheOrderSummary({ customer, backend }, mobile);
      await getsReadyToPay(customer);
      const amount = await paymentAmount(customer);
      await customer.presses(/^Payment details/);
      await customer.presses(/3220/);
      await customer.presses('Confirm');
      await customer.presses('Enter CVV');
      // One digit and a letter are not a CVV, so the hint must appear before the right three
      // digits are typed.
      await customer.types('Please enter your CVV', '9a');
      await customer.reads('CVV Code is the 3-digit number on the back of your card');
      await customer.types('Please enter your CVV', '739');
      await customer.presses('Make Payment');
      await customer.presses('Keep reminding me');
      await customer.presses('Approve');

      await hasPaidOnce({ customer, backend }, amount, { mobile });
      // The CVV must not remain in the phone's storage. The optional backslash also catches a
      // value inside stored JSON, where the closing quote is escaped, as in \"739\".
      assert.doesNotMatch(await customer.everythingOnThePhone(), /"739\\?"/);
    },
  );
}
