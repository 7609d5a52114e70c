import assert from 'node:assert/strict';
import { journey } from '../journey';
import type { Backend } from '../steps/backend';
import type { Customer } from '../steps/customer';
import { NALEDI, PIETER } from '../steps/people';
import { FAILURE, listNamed, opensMyShop } from './steps';

const invitation = (backend: Backend, listId: string) => `${backend.url}/invite?deeplink=sharing&list=${listId}`;

async function choosesToInvitePieter(customer: Customer) {
  await opensMyShop(customer);
  await customer.presses('Weekly Basics');
  await customer.presses('Invite Friends');
  await customer.types('Search Input Field', 'pieter');
  await customer.readsNoMore('Alice Whitfield');
  await customer.presses('Send Invite');
}

async function invitesPieter(customer: Customer) {
  await choosesToInvitePieter(customer);
  await customer.presses('Share List');
  await customer.sees('Invite Sent!', { disabled: true });
}

journey('an invited friend joins, and is no longer pending', async ({ customer, backend }) => {
  await invitesPieter(customer);
  await customer.presses('Invited');
  await customer.reads('Pieter has not responded to your invite yet.');
  await customer.presses('Got it!');
  const { id, InvitedPhoneNumbers } = await listNamed(backend, 'Weekly Basics');
  assert.deepEqual(InvitedPhoneNumbers, ['owner27820000001', '27820000002']);

  await customer.isSignedIn(PIETER, { link: invitation(backend, id) });
  await customer.reads('Want to join Weekly Basics list shared by 27820000001?');
  await customer.presses('Add Me');
  await customer.reads('List joined successfully!');
  await customer.sees({ testId: `list-tile-${id}` });
  assert.deepEqual((await listNamed(backend, 'Weekly Basics', PIETER)).InvitedPhoneNumbers, ['owner27820000001']);
});

journey('Back closes the ways to invite a friend, who can still be invited', async ({ customer }) => {
  await choosesToInvitePieter(customer);
  await customer.reads('Share List');
  await customer.goesBack();
  await customer.readsNoMore('Share List');
  await customer.sees('Send Invite');
});

journey('an invitation that cannot be read is asked for again, not called unknown', async ({ customer, backend }) => {
  const { id } = await listNamed(backend, 'Weekly Basics', NALEDI);
  await backend.fails(`/mylists/${id}`, { times: 1 });
  await customer.isSignedIn(PIETER, { link: invitation(backend, id) });
  await customer.reads(FAILURE);
  await customer.presses('Retry');
  await customer.presses('No, Thanks');
  await customer.opensTheLink(invitation(backend, 'gone'));
  await customer.reads('List not found.');
});

journey.inBrowser('the shared link can be pasted into a browser', async ({ customer, page }) => {
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await invitesPieter(customer);
  const text = await page.evaluate(() => navigator.clipboard.readText());
  const [, link = ''] =
    /^Naledi Mokoena has started a group list called Weekly Basics on Brindle Rushko\. (\S+)/.exec(text) ?? [];
  await page.goto(link);
  await customer.reads('Want to join Weekly Basics');
});
