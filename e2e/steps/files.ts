import type { FileChooser, Page } from 'playwright-core';
import type { Customer } from './customer';

/** Presses the row that opens the browser's file dialog, and answers the dialog. */
export async function choosesFiles(
  customer: Customer,
  page: Page,
  row: string,
  files: Parameters<FileChooser['setFiles']>[0],
) {
  const chooser = page.waitForEvent('filechooser');
  await customer.presses(row);
  await (await chooser).setFiles(files);
}

/** With the sheet open that offers camera and library. */
export const picksFromTheLibrary = (customer: Customer, page: Page, photo = 'app/assets/splash.png') =>
  choosesFiles(customer, page, 'Choose from library', photo);
