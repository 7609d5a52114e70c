/*
 * Walks a booked return through its states while a simulated phone follows along. Each journey
 * books through bookReturn and keeps the function it gives back, which moves that one return on at
 * the back end. From there the journeys alternate: the back end changes state or is told to fail,
 * then the customer presses and reads what the app made of it. A fault has to be set up before the
 * press or state change that should meet it. Request counts at the end show that nothing was sent
 * twice.
 */
import assert from 'node:assert/strict';
import { journey } from '../../journey';
import { eventually } from '../../steps/eventually';
import { NALEDI } from '../../steps/people';
import { accountOf } from '../steps';
import { bookReturn, opensTheDetailsFromHome } from './steps';

const BY_ID = '/returns/app/by-id';

journey('a return is followed to its refund, with one map and one pop-up', async ({ customer, backend }) => {
  const advance = await bookReturn(backend);
  await customer.isSignedIn();
  await customer.reads('return tracking');

  // The fault is set before the state changes, so the next request for the return by its id is the
  // one that fails. With times: 1 it is used up by then, and Retry gets a real answer.
  await backend.fails(BY_ID, { times: 1 });
  await advance('driver-departed');
  await customer.presses('Retry');
  await customer.presses('Collection Note');
  await customer.types('Collection Note', 'Ring twice');
  await customer.presses('Update');
  await customer.reads("We've updated your collection note");
  await customer.presses('Close');
  await advance('return-arrived');
  await customer.reads('Driver arrived');
  await customer.seesNoMore('Return details');

  // The pop-up must not close the page on which the customer is.
  await opensTheDetailsFromHome(customer);
  // The details were opened anew after the driver arrived, so the note comes from the saved return
  // and not from the form it was typed into.
  await customer.reads('Ring twice');
  await advance('return-complete');
  await customer.sees('View Refund');
  await customer.presses('Request Credit Note');
  await customer.presses('Send Email');
  await customer.reads("We've emailed your credit note");
  await customer.goesBack();

  await customer.sees('View my wallet');
  await customer.presses('View my return items');
  // bookReturn sends back two chairs, and R719.98 halves to R359.99 each.
  await customer.reads('Total Refund R719.98');
  // Waits until the back end has the call before the app is relaunched. Otherwise the relaunch
  // could cut it off, and the count at the end would say nothing about repeats.
  await backend.hears('/peekaboo/done');
  await customer.relaunchesTheApp();
  await customer.presses('My Profile');
  await customer.sees('Credits & Returns');
  assert.equal((await backend.requests('/peekaboo/done')).length, 1);
});

journey('a return is changed and cancelled; what is refused is taken back', async ({ customer, backend }) => {
  const advance = await bookReturn(backend);
  await advance('awaiting-trip');
  await customer.isSignedIn();
  await opensTheDetailsFromHome(customer);

  // The return was booked with a wallet refund. The first change is refused with 409, and 'Credit
  // my wallet' can be pressed a second time because the app has put the old choice back.
  await backend.fails('/refund-method', { status: 409, times: 1 });
  await customer.presses('Credit my wallet');
  await customer.presses('Refund my original payment method');
  await customer.reads("We couldn't save your change. Please try again.");
  await customer.presses('Credit my wallet');
  await customer.presses('Refund my original payment method');
  await customer.presses('Add Collection Note');
  await customer.types('Collection Note', 'At the gate');
  await customer.presses('Update');
  await customer.presses('Update contact number');
  await customer.types('Mobile Number', '0831234567');
  await customer.presses('Update');
  await customer.reads('+27 83 123 4567');
  // The screen may show a change before the back end holds it, so the account is read again until
  // all three values match. The number typed as 0831234567 is stored with +27 in place of its
  // leading 0.
  await eventually(async () => {
    const [held] = (await accountOf(backend)).returns;
    assert.deepEqual(
      [held?.refundMethod, held?.collectionNote, held?.contactNumber],
      ['original-method', 'At the gate', '+27831234567'],
    );
  });

  await customer.presses('View your return items');
  await customer.reads('Qty selected: 2/2');
  await customer.presses('Done');

  // The back end carries out the cancellation but its answer is lost. The app has to find out that
  // the return is cancelled without sending the call again, which the count of 1 below checks.
  await backend.losesAnswer('/returns/cancel', { times: 1 });
  await customer.presses('Cancel collection');
  await customer.presses('Cancel Return');
  await customer.reads('Your return collection has been cancelled.');
  await customer.seesNoMore('Cancel collection');
  await customer.presses('Track return');
  await customer.reads('Cancelled at your request');
  assert.equal((await backend.requests('/returns/cancel')).length, 1);
});

journey('a failed return shows its own steps, while another stays on Home', async ({ customer, backend }) => {
  const advanceFirst = await bookReturn(backend);
  await advanceFirst('awaiting-trip');
  const advanceSecond = await bookReturn(backend, { hour: 14 });
  await customer.isSignedIn();
  await opensTheDetailsFromHome(customer);
  await customer.sees('Cancel collection');

  // The failure happens while silence is on, and the message about it is then sent by hand. This
  // fixes the moment at which the phone hears of it, so the listings can be counted just before.
  await backend.send('POST', '/local/silence', { mobile: NALEDI, on: true });
  await advanceSecond('failed');
  await backend.send('POST', '/local/silence', { mobile: NALEDI, on: false });
  // Relies on the account listing the newest return first: the one that failed is the second
  // booking.
  const [failed] = (await accountOf(backend)).returns;
  const message = { code: 'return.status.failed', returnId: failed?.id };
  // Earlier listings count too, so the wait is for one more than there were. With 3 before the
  // message, it ends at the 4th.
  const listings = (await backend.requests('/return-groups/app/user')).length;
  await backend.send('POST', '/local/socket', { mobile: NALEDI, message });
  await backend.hears('/return-groups/app/user', listings + 1);

  await customer.reads('Return Failed');
  await customer.seesNoMore('Cancel collection');
  await customer.presses('Track return');
  await customer.reads('Reason: Nobody was at the address');
  await customer.presses('Return Details');
  await customer.goesBack();
  // This is the first booking, still awaiting its trip, which the failure of the second must not
  // push off Home.
  await customer.reads('Collection booked');
});
