import type { CustomerProfile } from 'kad-contracts/customer';
import type { OrderGroup } from 'kad-contracts/orders';
import type { PaymentCard, WalletAccount } from 'kad-contracts/payments';
import type { Backend } from '../steps/backend';
import type { Customer } from '../steps/customer';
import { NALEDI } from '../steps/people';

export const PAYS = /\*6789/;
export const ASKS_BANK = /\*3220/;
export const DECLINED = /\*0002/;

interface Account {
  customer: CustomerProfile;
  cards: PaymentCard[];
  charges: { amount: number; for: string }[];
  membership?: { paymentMethod?: { token: string } };
  orderGroups: OrderGroup[];
  wallet: WalletAccount;
}

export const accountOf = (backend: Backend, mobile = NALEDI) => backend.account<Account>(mobile);

/** Of Naledi's cards, on another phone. */
export async function makesDefault(backend: Backend, card: RegExp) {
  const { cards, customer } = await accountOf(backend);
  const token = cards.find(({ maskedCardNumber }) => card.test(maskedCardNumber ?? ''))?.token ?? '';
  const headers = { authorization: `Bearer ${(await backend.session(NALEDI)).accessToken}` };
  const path = `/customer/customers/${customer.identifier}/cards/default/${encodeURIComponent(token)}`;
  await backend.send('POST', path, {}, headers);
}

export async function opensFromMyProfile(customer: Customer, link: 'Bank Cards' | 'Wallet Balance') {
  await customer.presses('My Profile');
  await customer.presses(link);
}

/** On the payments service's page. */
export async function fillsInACard(customer: Customer, number: string) {
  await customer.types('Card number', number);
  await customer.types('Name on card', 'N Dlamini');
  await customer.types('Expiry', '08/39');
  await customer.types('CVV', '123');
}

export async function typesANewCard(customer: Customer, number: string) {
  await fillsInACard(customer, number);
  await customer.presses('Add card');
  await customer.reads('Your card was added successfully');
}
