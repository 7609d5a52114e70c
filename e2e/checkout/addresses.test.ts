/*
 * Covers the places where an address and an order meet: moving a placed order, completing a
 * half-entered address during checkout, and replacing one that was deleted. The customer works
 * through the screens, while the results are read from the account's orders, charges and saved
 * addresses. Those readings poll where the server may still be busy after the last press.
 */
import assert from 'node:assert/strict';
import { addressesOf, findsAddress, opensSavedAddresses } from '../addresses/steps';
import { journey } from '../journey';
import { GROCERIES, opensMyOrders } from '../orders/steps';
import { accountOf } from '../payments/steps';
import { SEARCH_FIELD } from '../search/steps';
import { eventually } from '../steps/eventually';
import { NALEDI, WITHOUT_ADDRESS } from '../steps/people';
import { BREAD, checksOut, getsReadyToPay, orderCalls } from './steps';

journey('a placed order moves to a dearer address once its card has had the CVV', async ({ customer, backend }) => {
  await backend.send('POST', '/local/order', { mobile: NALEDI, lines: GROCERIES, card: '3220' });
  await opensMyOrders(customer);
  await customer.presses(/Order no\. /);
  await customer.presses(/Change delivery address/);
  // Stops with the CVV typed but not yet paid, so the caller can either turn back or go through
  // with it.
  const confirmsTheMove = async () => {
    await customer.presses(/^Work/);
    await customer.reads('Your order value will change slightly');
    await customer.presses('Confirm changes');
    await customer.types('Please enter CVV', '739');
  };
  await confirmsTheMove();
  await customer.goesBack();
  // Turning back must leave the order alone, so nothing may have been sent up to here.
  assert.equal((await backend.requests('transfer-dummies')).length, 0);

  await confirmsTheMove();
  await customer.pressesTwice('Make Payment');
  // The address is the last thing awaited before the counts below, which would prove nothing while
  // the move was still running.
  await eventually(async () => assert.equal((await accountOf(backend)).orderGroups[0]?.address?.name, 'Work'));
  await customer.sees('Basket Empty');
  // One charge for the order and one for the move, despite the double press on Make Payment.
  assert.deepEqual(
    (await accountOf(backend)).charges.map((charge) => charge.for),
    ['order', 'change'],
  );
  assert.equal((await orderCalls(backend)).length, 1);
  // The phone's stored data must not contain the CVV as a quoted value. The optional backslash
  // also catches it in JSON that was stored as a string inside other JSON.
  assert.doesNotMatch(await customer.everythingOnThePhone(), /"739\\?"/);
});

journey('an address whose details were put off is completed on the way to the order', async ({ customer, backend }) => {
  await customer.isSignedIn(WITHOUT_ADDRESS);
  await findsAddress(customer, 'Keurboom Clare', '31 Keurboom Street');
  await customer.presses('Use This Address');
  // Leaves the address with its street but without unit or instructions, which the checkout has to
  // ask for later.
  await customer.presses('I’ll do this later');
  await customer.presses({ testId: 'search-input-container' });
  await customer.types(SEARCH_FIELD, 'Frying Pan 28');
  await customer.presses('Add, Homely Non-Stick Frying Pan 28 cm');
  // The tabs are out of reach from the search screen, so the customer goes back first.
  await customer.goesBack();
  await customer.presses({ testId: /bottom-tab-Basket$/ });
  await customer.presses('Checkout');
  await customer.presses('Continue');

  await customer.presses('Flat/Apartment');
  await customer.types('Apartment Number', '7');
  await customer.types('Flat / Apartment Name', 'Protea Court');
  await customer.types('Address Instructions', 'Second door');
  await customer.presses('Save Delivery Address');
  await getsReadyToPay(customer);
  await customer.reads('Second door');
  await customer.reads('Add Payment Method');
  const { saved } = await addressesOf(backend, WITHOUT_ADDRESS);
  // A single row shows that the saved address was completed, not stored a second time beside the
  // bare one.
  assert.deepEqual(
    saved.map(({ streetNumber, unitNumber, complexName }) => [streetNumber, unitNumber, complexName]),
    [['31', '7', 'Protea Court']],
  );
});

journey('after the address in use was deleted, the checkout asks for another', async ({ customer, backend }) => {
  await backend.send('POST', '/local/basket', { mobile: NALEDI, lines: [{ name: BREAD, quantity: 9 }] });
  await opensSavedAddresses(customer);
  await customer.presses('10 Keurboom Street');
  // More than one Close is on the screen here, and the second is the one meant.
  await customer.presses('Close', { nth: 1 });
  await customer.presses('Remove Address');
  await customer.presses('Choose a Different address');
  // Cancelling leaves the customer with no chosen address, which is the state the checkout has to
  // cope with.
  await customer.presses('Cancel');

  await checksOut(customer);
  await customer.presses('Confirm Delivery Address');
  await customer.presses('Work');
  await customer.presses('View changes');
  // Choosing in the checkout also has to change the address in use on the account, not just on
  // this order.
  await eventually(async () => assert.equal((await addressesOf(backend)).inUse?.name, 'Work'));
});
