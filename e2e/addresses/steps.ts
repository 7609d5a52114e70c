import type { CustomerProfile, DeliveryAddress } from 'kad-contracts/customer';
import type { Backend } from '../steps/backend';
import type { Customer } from '../steps/customer';
import { NALEDI } from '../steps/people';

export async function addressesOf(backend: Backend, mobile = NALEDI) {
  const held = await backend.account<{ addresses: DeliveryAddress[]; customer: CustomerProfile }>(mobile);
  return { saved: held.addresses, names: held.addresses.map(({ name }) => name), inUse: held.customer.lastUsedAddress };
}

/** From the first page of the way to a new address to the map. */
export async function findsAddress(customer: Customer, typed: string, suggestion: string) {
  await customer.presses('Let Me Enter My Address');
  await customer.types('Search', typed);
  await customer.presses(suggestion);
}

export async function opensSavedAddresses(customer: Customer) {
  await customer.isSignedIn(NALEDI);
  await customer.presses('My Profile');
  await customer.presses('Saved Addresses');
}
