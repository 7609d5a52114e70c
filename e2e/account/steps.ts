import type { CustomerProfile } from 'kad-contracts/customer';
import type { Consent, ContactPreference, User } from 'kad-contracts/gateway';
import type { Backend } from '../steps/backend';
import type { Customer } from '../steps/customer';
import { NALEDI } from '../steps/people';

type ByProgramme<Entry> = Record<'rushko' | 'kudoSavings', Entry[]>;

interface Account {
  user: User;
  customer: CustomerProfile;
  consents: ByProgramme<Consent>;
  contactPreferences: ByProgramme<ContactPreference>;
  tickets: { referenceNumber: string; domain: { referenceTypes: { value?: string }[] } }[];
}

export const accountOf = (backend: Backend, mobile = NALEDI) => backend.account<Account>(mobile);

/** Signs in and follows a link of My Profile. */
export async function opensFromMyProfile(customer: Customer, link: string) {
  await customer.isSignedIn();
  await customer.presses('My Profile');
  await customer.presses(link);
}
