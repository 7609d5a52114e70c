import { mayHaveBeenCarriedOut } from 'kad-engine';
import { verifyCell } from '../mobile-number/api';
import type { Service } from '../services';
import { type RegistrationForm, register, verifyIfUserExistsInCiam } from './api';

/** "unknown": the registration's response was lost, and the look-up that would tell failed too. */
export type NewAccount = { status: 'open'; uuid: string } | { status: 'notOpened' | 'unknown' };

/** Registers the customer, unless the `former` try turns out to have done so. */
export async function openAccount(service: Service, form: RegistrationForm, former: NewAccount): Promise<NewAccount> {
  const account = former.status === 'unknown' ? await findOpenedAccount(service, form) : former;
  if (account.status !== 'notOpened') return account;

  const response = await register(form);
  const uuid = response.result?.response?.uuid;
  if (uuid) return { status: 'open', uuid };
  // After a refusal, an account that holds the number is someone else's.
  return response.ok || mayHaveBeenCarriedOut(response) ? findOpenedAccount(service, form) : { status: 'notOpened' };
}

/** The new account holds both the mobile number and the ID or passport number, which were free a moment ago. */
async function findOpenedAccount(service: Service, { mobileNumber, id }: RegistrationForm): Promise<NewAccount> {
  const [byNumber, byId] = await Promise.all([
    verifyCell(service, mobileNumber),
    verifyIfUserExistsInCiam(service, mobileNumber, id, ''),
  ]);
  if (!byNumber.ok || !byId.ok) return { status: 'unknown' };
  const uuid = byNumber.result.response?.uid;
  return uuid && uuid === byId.result.response?.uid ? { status: 'open', uuid } : { status: 'notOpened' };
}
