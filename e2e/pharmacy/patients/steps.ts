/*
 * Shared moves and test data for journeys around pharmacy patients. The openers sign a customer in
 * straight onto a screen, and the other steps expect their form, picker or sheet to be open
 * already. Steps that close something wait until it has gone, so the caller's next press cannot
 * land on it.
 */
import type { Page } from '@playwright/test';
import type { Customer } from '../../steps/customer';
import { choosesFiles } from '../../steps/files';
import { NALEDI } from '../../steps/people';
import { linkTo } from '../scripts/steps';

/**
 * This number and the corrected one differ in the tenth digit, 3 against 4. The last digit drops
 * from 2 to 0 to make up for it, which keeps both Luhn sums at 40. Changing another digit means
 * working out the last one again.
 */
export const CHILD_ID_NUMBER = '1905075123082';
export const CORRECTED_ID_NUMBER = '1905075124080';

export const opensProfiles = (customer: Customer, mobile = NALEDI) =>
  customer.isSignedIn(mobile, { link: linkTo('My Curavo Profiles') });

export const opensAddNewScript = (customer: Customer, mobile = NALEDI) =>
  customer.isSignedIn(mobile, { link: linkTo('Add New Script') });

/** With the picker open. */
export async function confirmsPatient(customer: Customer, name: string | RegExp) {
  // A plain name is put into the label of its row, while a pattern is matched as given.
  await customer.presses(typeof name === 'string' ? `Select patient named ${name}` : name);
  await customer.presses('Confirm Patient');
  await customer.seesNoMore('Confirm Patient');
}

export async function entersEScript(customer: Customer, reference: string) {
  await customer.presses({ testId: 'script-section-enter-e-script' });
  await customer.types('E-script Reference Number', reference);
  await customer.presses('Continue');
  await customer.seesNoMore('Continue');
}

/**
 * Fills in the form but does not submit it, so callers can add files or set up faults first.
 */
export async function describesAChild(customer: Customer) {
  await customer.types('First Name', 'Kea');
  await customer.types('Last Name', 'Mokoena');
  await customer.types('SA ID Number', CHILD_ID_NUMBER);
  await customer.types('Mobile Number', '0831234567');
  await customer.types('Add allergies', 'Bees');
  await customer.presses('No medical conditions or medication to declare');
}

/**
 * A string and not a list, which makes picks take the photo row.
 */
export const PHOTO = 'app/assets/icon.png';

/**
 * Has the shape Playwright accepts for a file held in memory. The name is part of the content, so
 * two files with different names also differ in their bytes.
 */
export const pdfNamed = (name: string) => ({
  name,
  mimeType: 'application/pdf',
  buffer: Buffer.from(`%PDF-1.4 ${name}`),
});

type Files = string | ReturnType<typeof pdfNamed>[];

/** With an upload sheet open. */
export async function picks(customer: Customer, page: Page, files: Files) {
  // The type of the argument decides the row: a path means a photo, a list means PDFs.
  const row = typeof files === 'string' ? 'Choose from library' : 'Upload a PDF';
  await choosesFiles(customer, page, row, files);
  await customer.readsNoMore(row);
}
