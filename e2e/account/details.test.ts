import assert from 'node:assert/strict';
import { expect } from '@playwright/test';
import { journey } from '../journey';
import { eventually } from '../steps/eventually';
import { picksFromTheLibrary } from '../steps/files';
import { NALEDI, PIETER } from '../steps/people';
import { accountOf, opensFromMyProfile } from './steps';

const NEW_NUMBER = '+27831112222';
const UPDATE = 'Update My Details';

journey('a refused name stays and is sent again; a lost answer is looked into', async ({ customer, backend }) => {
  await customer.isSignedIn(NALEDI, { link: 'https://shop.example.com/MY-PROFILE/my-details?from=mail' });
  await customer.sees(UPDATE, { disabled: true });
  await backend.fails('/users$', { method: 'PATCH', times: 1 });
  await customer.types('First Name', 'Nel2a');
  await customer.presses(UPDATE);
  await customer.reads('we can’t update your profile right now');
  await customer.presses('Cancel');

  await backend.losesAnswer('/users$', { method: 'PATCH' });
  await customer.pressesTwice(UPDATE);
  await customer.reads('Profile updated');
  await customer.sees('First Name', { value: 'Nela' });
  await customer.sees(UPDATE, { disabled: true });
  assert.equal((await accountOf(backend)).user.firstName, 'Nela');
  const sent = await backend.requests<{ accessToken: string }>('/users', 'PATCH');
  assert.deepEqual(
    sent.map(({ body }) => body.accessToken),
    ['***', '***'],
  );
});

journey('a late refresh does not bring the old name back', async ({ customer, backend }) => {
  await customer.isSignedIn();
  await customer.presses('My Profile');
  await customer.sees('Hi Naledi');
  const answer = await customer.waitsForAnswersFrom('/ksplus/profile');
  await customer.presses('Edit My Details');
  await customer.types('First Name', 'Nela');
  await customer.presses(UPDATE);
  await customer.reads('Profile updated');
  await answer();

  await customer.types('Email Address', 'nela@example.com');
  await customer.submits('Email Address');
  await backend.hears('/users', 2, 'PATCH');
  const { firstName, email } = (await accountOf(backend)).user;
  assert.deepEqual([firstName, email], ['Nela', 'nela@example.com']);
});

journey('a refresh refills only the fields that the customer has not touched', async ({ customer, backend }) => {
  await customer.isSignedIn();
  await customer.presses('My Profile');
  await customer.sees('Hi Naledi');
  await backend.fails('/ksplus/profile', { status: 200, body: { response: { firstName: 'Old', lastName: 'Zulu' } } });
  const answer = await customer.waitsForAnswersFrom('/ksplus/profile');
  await customer.presses('Edit My Details');
  await customer.types('First Name', 'Nela');
  await answer();
  await customer.sees('Last Name', { value: 'Zulu' });
  await customer.sees('First Name', { value: 'Nela' });
});

journey('a new number is saved only after its own PIN', async ({ customer, backend }) => {
  await opensFromMyProfile(customer, 'Edit My Details');
  await customer.types('Mobile Number', '0831112222');
  await customer.presses(UPDATE);
  await backend.pinFor(NEW_NUMBER);
  await customer.presses('Back to Profile Details');
  await customer.types('First Name', 'Nela');
  await customer.presses(UPDATE);
  const pin = await backend.pinFor(NEW_NUMBER);

  await backend.fails('/otp/verify', { times: 1 });
  await customer.typesThePin(pin);
  await customer.reads('Something went wrong');
  await customer.typesThePin(pin === '1234' ? '4321' : '1234');
  await customer.reads('You have 2 attempts remaining');
  assert.deepEqual(await backend.requests('/users', 'PATCH'), []);

  await backend.fails('/users$', { method: 'PATCH', times: 1 });
  await customer.typesThePin(pin);
  await customer.readsNoMore('Enter the One-Time PIN');
  await customer.presses('Retry');
  await customer.reads('Profile updated');
  await customer.sees('Hi Nela');
  assert.equal((await accountOf(backend, NEW_NUMBER)).user.firstName, 'Nela');
});

journey('used-up and wrong PINs are replaced, and the new number signs in', async ({ customer, backend }) => {
  await opensFromMyProfile(customer, 'Edit My Details');
  await customer.types('Email Address', 'nela@example.com');
  await customer.types('Mobile Number', '0831112222');
  await customer.presses(UPDATE);
  const usedUp = await backend.pinFor(NEW_NUMBER);
  await backend.losesAnswer('/otp/verify$');
  await customer.typesThePin(usedUp);
  await customer.reads("We couldn't confirm this.");
  await customer.typesThePin(usedUp);
  await customer.reads('Your OTP has expired');
  await customer.presses('Request A New OTP');

  const wrong = (await backend.pinFor(NEW_NUMBER)) === '1234' ? '4321' : '1234';
  for (const message of ['2 attempts remaining', '1 attempts remaining', 'No attempts remaining']) {
    await customer.typesThePin(wrong);
    await customer.reads(message);
  }
  await customer.presses('Request A New OTP');
  await customer.typesThePinSentTo(NEW_NUMBER);
  await customer.reads('Profile updated');
  assert.equal((await accountOf(backend, NEW_NUMBER)).user.email, 'nela@example.com');
  await eventually(async () =>
    assert.equal((await accountOf(backend, NEW_NUMBER)).customer.whatsAppMobile, NEW_NUMBER),
  );

  await customer.presses('Log Out');
  await customer.types('Mobile Number', '0831112222');
  await customer.presses("Let's Go!");
  await customer.reads('ENTER THE ONE-TIME PIN');
  await customer.typesThePinSentTo(NEW_NUMBER);
  await customer.confirmsTheBirthDateOf(NEW_NUMBER);
  await customer.presses('My Profile');
  await customer.sees('Hi Naledi');
});

journey(
  'order updates that could not follow to a new number do so at the next launch',
  async ({ customer, backend }) => {
    const whatsAppNumber = async () => (await accountOf(backend, NEW_NUMBER)).customer.whatsAppMobile;
    await backend.fails('/communication/whatsapp-v2', { status: 503 });
    await opensFromMyProfile(customer, 'Edit My Details');
    await customer.types('Mobile Number', '0831112222');
    await customer.presses(UPDATE);
    await customer.typesThePinSentTo(NEW_NUMBER);
    await customer.reads("We couldn't confirm that your WhatsApp order updates will go to your new number.");
    assert.equal(await whatsAppNumber(), NALEDI);

    await backend.recovers();
    await customer.relaunchesTheApp();
    await eventually(async () => assert.equal(await whatsAppNumber(), NEW_NUMBER));
  },
);

journey("another customer's address or number is never sent; a time-out says so", async ({ customer, backend }) => {
  await opensFromMyProfile(customer, 'Edit My Details');
  await customer.types('Email Address', (await backend.customer(PIETER)).email);
  for (const _press of ['first', 'second']) {
    await customer.presses(UPDATE);
    await customer.reads('Naledi, we seem to have encountered a problem');
    await customer.presses('Review my Information');
  }
  await customer.types('Mobile Number', '0831112222');
  await customer.presses(UPDATE);
  await customer.reads('Naledi, we seem to have encountered a problem');
  await customer.presses('Review my Information');

  await customer.types('Email Address', (await backend.customer(NALEDI)).email);
  await customer.types('Mobile Number', '0820000002');
  await customer.soonGivesUpOn('/users/verify');
  await backend.fails('/users/verify', { delayMs: 2000, times: 1 });
  await customer.presses(UPDATE);
  await customer.reads("We couldn't verify your Mobile Number.");
  await customer.presses('Retry');
  await customer.reads('We need to confirm something...');
  assert.deepEqual([...(await backend.requests('/users', 'PATCH')), ...(await backend.requests('/otp/'))], []);
});

journey.inBrowser(
  'a photo shows in the form and on the tab; a failed one is told',
  async ({ customer, backend, page }) => {
    const picture = page.getByTestId(/myAccountButton$/).locator('img:visible');
    async function choosesAPhoto() {
      await customer.presses(/^Change profile photo/);
      await picksFromTheLibrary(customer, page);
    }

    await opensFromMyProfile(customer, 'Edit My Details');
    await backend.fails('/profile-picture-v2', { times: 1 });
    await choosesAPhoto();
    await customer.presses('Got It');
    await expect(picture).toHaveCount(0);

    await choosesAPhoto();
    await expect(picture).toHaveJSProperty('naturalWidth', 300);
    await customer.goesBack();
    await customer.sees('Your photo');
    await expect(picture.last()).toHaveJSProperty('naturalWidth', 300);
  },
);
