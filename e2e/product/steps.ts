/*
 * Opens a product by its link for a signed-in customer, and looks up by product name what the
 * backend knows of it.
 */
import assert from 'node:assert/strict';
import type { BackupChoice } from 'kad-contracts/catalogue';
import type { Backend } from '../steps/backend';
import type { Customer } from '../steps/customer';
import { NALEDI } from '../steps/people';

export const GRANOLA = 'Early Ibis Honey & Almond Granola 750 g';

export async function idOf(backend: Backend, name: string) {
  const products = await backend.products();
  // The name must match exactly; an unknown one fails here, by name, instead of as a broken link
  // later.
  return products.find((product) => product.name === name)?.id ?? assert.fail(`The shop has no "${name}"`);
}

export async function opensTheProduct(customer: Customer, backend: Backend, name: string, mobile = NALEDI) {
  await customer.isSignedIn(mobile, { link: `https://shop.example.com/product/${await idOf(backend, name)}` });
  await customer.sees({ testId: 'pdp-back-button' });
}

export async function savedBackupOf(backend: Backend, name: string, mobile = NALEDI) {
  const { backups } = await backend.account<{ backups: Record<string, BackupChoice> }>(mobile);
  // Undefined when the account has no backup for this product.
  return backups[await idOf(backend, name)];
}
