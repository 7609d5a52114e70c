import { randomInt, randomUUID } from 'node:crypto';
import { newObjectId } from '../objectId';
import type { Customer } from '../records/customer';
import { emptyWallet } from '../records/walletAccount';
import { refuse } from '../refuse';
import { usualFlags } from '../seed/featureFlags';
import type { State } from '../state/state';
import { birthDateOf, isoDate, mobileNumber } from './numbers';

export const withUid = ({ records }: State, uid: string | undefined) =>
  records.customers.find((customer) => customer.uid === uid) ?? refuse(404, 'Customer not found');

export const withMobile = ({ records }: State, mobile: string) =>
  records.customers.find((customer) => customer.mobile === mobile);

export const withEmail = ({ records }: State, email: string) =>
  records.customers.find((customer) => customer.email.toLowerCase() === email.toLowerCase());

export const withIdentity = ({ records }: State, number: string) =>
  records.customers.find(({ saIdNumber, passportNumber }) => saIdNumber === number || passportNumber === number);

/** The user as the gateway describes it to the app. */
export const userOf = (customer: Customer) => ({
  uuid: customer.uid,
  uid: customer.uid,
  customerId: customer.customerId,
  title: customer.title,
  firstName: customer.firstName,
  lastName: customer.lastName,
  email: customer.email,
  mobileNumber: customer.mobile,
  saIdNumber: customer.saIdNumber,
  passportNumber: customer.passportNumber,
  birthDate: customer.birthDate,
  loyaltyCards: { cards: customer.cards },
});

export const newCard = () => ({ cardNumber: `6006${randomInt(1e11, 1e12 - 1)}`, active: true, theme: 'kudoSavings' });

export interface Registration {
  userDetails: { firstName: string; lastName: string; birthDate: string };
  contactDetails: { type: 'Mobile' | 'Email'; value: string }[];
  identity: { type: 'SAID' | 'PASSPORT'; value: string }[];
  foxCard?: { digitalCard: boolean };
}

export function register(state: State, { userDetails, contactDetails, identity, foxCard }: Registration): Customer {
  const contact = (type: string) => contactDetails.find((detail) => detail.type === type)?.value.trim() ?? '';
  const mobile = mobileNumber(contact('Mobile'));
  const email = contact('Email');
  const document = identity[0];
  if (!document?.value || !mobile || !email) return refuse(400, 'A number, an e-mail address and an ID are needed');
  if (withMobile(state, mobile) || withEmail(state, email) || withIdentity(state, document.value)) {
    refuse(409, 'This customer has an account already');
  }
  const isIdNumber = document.type === 'SAID';
  const customer = newCustomer({
    about: 'registered in the app',
    firstName: userDetails.firstName,
    lastName: userDetails.lastName,
    mobile,
    email,
    birthDate: isoDate(userDetails.birthDate) ?? (isIdNumber ? birthDateOf(document.value) : ''),
    idBookNumber: document.value,
    [isIdNumber ? 'saIdNumber' : 'passportNumber']: document.value,
    cards: foxCard?.digitalCard ? [newCard()] : [],
  });
  state.records.customers.push(customer);
  return customer;
}

type Known = 'about' | 'firstName' | 'lastName' | 'mobile' | 'email' | 'birthDate' | 'idBookNumber' | 'cards';

/** An account with everything that a new one starts with. */
export function newCustomer(known: Pick<Customer, Known> & Partial<Customer>): Customer {
  return {
    uid: randomUUID(),
    identifier: newObjectId(),
    customerId: String(randomInt(1e9, 1e10 - 1)),
    title: '',
    consents: { rushko: [], kudoSavings: [] },
    contactPreferences: { rushko: [], kudoSavings: [] },
    addresses: [],
    featureFlags: usualFlags(),
    whatsAppMobile: known.mobile,
    whatsAppOptIn: true,
    phoneNotificationPermission: true,
    dontPopUpCvv: false,
    generalPreferences: { nimbiSmartCart: true, nimbiAutoLaunch: false },
    devices: [],
    favourites: [],
    searches: [],
    wallet: emptyWallet(),
    lifetimeSavings: 0,
    ...known,
  };
}

export interface AccountChanges {
  mobileNumber?: string | null;
  saIdNumber?: string | null;
  passportNumber?: string | null;
  birthDate?: string | null;
  firstName?: string | null;
  lastName?: string | null;
  email?: string | null;
}

/** What is null or missing stays as it is. */
export function changeAccount(state: State, customer: Customer, changes: AccountChanges) {
  const mobile = changes.mobileNumber ? mobileNumber(changes.mobileNumber) : customer.mobile;
  const holders = [
    withMobile(state, mobile),
    withEmail(state, changes.email || customer.email),
    changes.saIdNumber ? withIdentity(state, changes.saIdNumber) : undefined,
    changes.passportNumber ? withIdentity(state, changes.passportNumber) : undefined,
  ];
  if (holders.some((holder) => holder && holder !== customer)) refuse(409, 'Another account holds these details');
  const idNumberDate = changes.saIdNumber ? birthDateOf(changes.saIdNumber) : undefined;
  customer.mobile = mobile;
  customer.email = changes.email || customer.email;
  customer.firstName = changes.firstName || customer.firstName;
  customer.lastName = changes.lastName || customer.lastName;
  customer.saIdNumber = changes.saIdNumber || customer.saIdNumber;
  customer.passportNumber = changes.passportNumber || customer.passportNumber;
  customer.birthDate = isoDate(changes.birthDate) ?? idNumberDate ?? customer.birthDate;
}
