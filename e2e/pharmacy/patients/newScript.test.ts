import assert from 'node:assert/strict';
import { expect } from '@playwright/test';
import { journey } from '../../journey';
import { REGULAR } from '../../steps/people';
import { accountOf } from '../scripts/steps';
import { confirmsPatient, describesAChild, entersEScript, opensAddNewScript, PHOTO, picks } from './steps';

const PROMPT = { testId: 'patient-section-select-patient-prompt' };
const CONSENT = { testId: 'patient-consent-switch-switch' };
const NO_NOTES = 'No other medication or notes to declare';
const PHARMACY_HOME = { testId: /my-profiles/ };

journey('a script for a child made on the way goes to that child, once', async ({ customer, backend }) => {
  await opensAddNewScript(customer);
  await customer.sees({ testId: 'add-script-main-cta' }, { text: 'Who Is This Script For?', disabled: true });
  await customer.presses(PROMPT);
  await customer.presses('Add someone else');
  await describesAChild(customer);
  await customer.presses('Submit Profile');
  await customer.sees('Confirm Patient Consent', { disabled: true });
  await customer.presses(CONSENT);
  await entersEScript(customer, '  RX-2041 ');
  await customer.types('Leave a note', 'Takes iron');

  await backend.fails('/scripts/upload', { times: 1 });
  await customer.presses('Submit Script');
  await customer.reads("We couldn't submit your script right now");
  await customer.presses('Got It');
  await backend.losesAnswer('/scripts/upload');
  await customer.pressesTwice('Submit Script');
  await customer.sees(PHARMACY_HOME);

  const { scripts } = await accountOf(backend);
  assert.deepEqual(
    scripts.map((each) => [each.patient?.firstName, each.eScriptReference, each.notesToPharmacist]),
    [['Kea', 'RX-2041', 'Takes iron']],
  );
});

journey(
  'a script that is corrected after a lost answer is not sent twice, nor passed off as corrected',
  async ({ customer, backend }) => {
    await opensAddNewScript(customer);
    await customer.presses(PROMPT);
    await confirmsPatient(customer, /^Select patient named Naledi/);
    await entersEScript(customer, 'RX-2041');
    await customer.types('Leave a note', 'Takes iron');
    await backend.losesAnswer('/scripts/upload');
    await backend.fails('/scripts/current');
    await customer.presses('Submit Script');
    await customer.reads("We couldn't confirm this.");
    await customer.presses('Got It');

    await backend.recovers();
    await customer.presses('Remove e-script');
    await entersEScript(customer, 'RX-2042');
    await customer.presses('Submit Script');
    await customer.reads('Your script was already sent');
    await customer.presses('Close');
    await customer.sees(PHARMACY_HOME);
    assert.equal((await accountOf(backend)).scripts.length, 1);
  },
);

journey("the patient's next script is sent, although the first may have been lost", async ({ customer, backend }) => {
  async function submits(reference: string) {
    await customer.presses(PROMPT);
    await confirmsPatient(customer, /^Select patient named Naledi/);
    await entersEScript(customer, reference);
    await customer.presses(NO_NOTES);
    await customer.presses('Submit Script');
  }
  await opensAddNewScript(customer);
  await backend.losesAnswer('/scripts/upload');
  await backend.fails('/scripts/current');
  await submits('RX-2041');
  await customer.presses('Got It');
  await backend.recovers();
  await customer.presses('Back');
  await customer.presses('Leave without submitting');

  await customer.presses('Add New Script');
  await customer.reads('my scripts');
  await customer.presses('Add New Script');
  await customer.presses({ testId: /script-education-cta$/ });
  await submits('RX-2042');
  await customer.sees(PHARMACY_HOME);
  const { scripts } = await accountOf(backend);
  assert.deepEqual(scripts.map(({ eScriptReference }) => eScriptReference).sort(), ['RX-2041', 'RX-2042']);
});

journey('each patient needs consent anew, a blocked one is refused, and leaving asks', async ({ customer }) => {
  await opensAddNewScript(customer, REGULAR);
  await customer.presses(PROMPT);
  await customer.presses('Lwazi Nkosi');
  await customer.presses('Confirm Patient');
  await customer.seesNoMore('Confirm Patient');
  await customer.presses(CONSENT);
  await customer.sees('Add Script', { disabled: true });

  await customer.presses('Lwazi Nkosi');
  await customer.sees('Confirm Patient', { disabled: true });
  await confirmsPatient(customer, 'Bongani Nkosi');
  await customer.reads('Patient profile has been disabled from purchasing medicine');
  await customer.presses('Close');
  await customer.presses('Lwazi Nkosi');
  await confirmsPatient(customer, 'Nomsa Nkosi');
  await customer.sees(CONSENT, { checked: false });

  // The iPhone's swipe is off.
  await (customer.platform === 'ios' ? customer.presses('Back') : customer.goesBack());
  await customer.presses('Return To Script');
  await customer.sees('Confirm Patient Consent');
  await customer.presses('Back');
  await customer.presses('Leave without submitting');
  await customer.sees(PHARMACY_HOME);
});

journey.inBrowser('a photo stays picked when its upload fails', async ({ customer, backend, page }) => {
  await opensAddNewScript(customer);
  await customer.presses(PROMPT);
  await confirmsPatient(customer, /^Select patient named Naledi/);
  await customer.presses({ testId: 'script-section-upload-script' });
  await picks(customer, page, PHOTO);
  await customer.types('Leave a note', 'Thrown away by the tick');
  await customer.presses(NO_NOTES);
  await customer.presses('I accept generic or alternative medications.');

  await backend.fails('/pharmacy/documents$', { times: 1 });
  await customer.presses('Submit Script');
  await customer.reads("We couldn't upload your script.");
  await customer.presses('Got It');
  await expect(page.getByTestId('image-tile-0').locator('img')).toHaveJSProperty('naturalWidth', 1024);
  await backend.losesAnswer('/scripts/upload');
  await customer.presses('Submit Script');
  await customer.sees(PHARMACY_HOME);

  const { scripts } = await accountOf(backend);
  assert.deepEqual(
    scripts.map((each) => [each.attachments?.[0]?.type, each.allowGenerics, each.notesToPharmacist]),
    [['image/jpeg', false, '']],
  );
});
