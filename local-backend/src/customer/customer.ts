import { randomInt, randomUUID } from 'node:crypto';
import type { DeliveryAddress } from 'kad-contracts/customer';
import type { Consent, ContactPreference, LoyaltyCard } from 'kad-contracts/gateway';
import { newObjectId } from '../core/objectId';
import { refuse } from '../core/reply';
import { internationalNumber } from '../core/schemas';
import type { Shop } from '../core/shop';
import type { Stored } from '../core/stored';
import { usualFlags } from './featureFlags';

/** The two programmes that keep their own consents: the delivery service and the loyalty programme. */
export type Programme = 'rushko' | 'kudoSavings';

export type SavedAddress = Stored<DeliveryAddress, 'identifier' | 'coordinates'>;

/** The one record behind the gateway and the customer service. Other services keep their own, by `uid`. */
export interface Customer {
  /** The identity gateway's id. */
  uid: string;
  /** The customer service's id: it stands in the paths and the UserId header of the delivery services. */
  identifier: string;
  /** The number under which the loyalty programme knows the customer. */
  customerId: string;
  about: string;
  title: string;
  firstName: string;
  lastName: string;
  email: string;
  mobile: string;
  /** YYYY-MM-DD */
  birthDate: string;
  saIdNumber?: string;
  passportNumber?: string;
  /** What stands in the customer's ID book, whether the account knows it yet or not. */
  idBookNumber: string;
  cards: LoyaltyCard[];
  picture?: { uploadId: string; type: string };
  consents: Record<Programme, Consent[]>;
  contactPreferences: Record<Programme, ContactPreference[]>;
  addresses: SavedAddress[];
  lastUsedAddressId?: string;
  featureFlags: Record<string, unknown>;
  whatsAppMobile: string;
  whatsAppOptIn: boolean;
  phoneNotificationPermission: boolean;
  dontPopUpCvv: boolean;
  /** How often the checkout introduces the newer ways to pay. */
  paymentPopUpAtCheckoutCounter?: number;
  /** The customer's own switches for the app, by name. */
  generalPreferences: Record<string, boolean>;
  devices: { deviceId: string; pushToken: string }[];
  lifetimeSavings: number;
  /** Gets no wallet credit for a claim. */
  isBarredFromClaims?: boolean;
  /** The customer service knows this account under another id. */
  isMislinked?: boolean;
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
    generalPreferences: { nimbiSmartCart: true, nimbiAutoLaunch: false, nimbiHaptics: true },
    devices: [],
    lifetimeSavings: 0,
    ...known,
  };
}

const find = ({ state }: Shop, isWanted: (customer: Customer) => boolean) => state.customer.customers.find(isWanted);

export const findByUid = (shop: Shop, uid: string) => find(shop, (customer) => customer.uid === uid);

export const findByIdentifier = (shop: Shop, id?: string) => find(shop, ({ identifier }) => identifier === id);

export const findByMobile = (shop: Shop, mobile: string) => find(shop, (customer) => customer.mobile === mobile);

export const findByEmail = (shop: Shop, email: string) =>
  find(shop, (customer) => customer.email.toLowerCase() === email.toLowerCase());

export const findByIdentity = (shop: Shop, number: string) =>
  find(shop, ({ saIdNumber, passportNumber }) => saIdNumber === number || passportNumber === number);

/** For steering routes: an unknown number is refused. */
export const customerWithMobile = (shop: Shop, mobile: string) =>
  findByMobile(shop, internationalNumber(mobile)) ?? refuse(404, `No customer has the number ${mobile}`);

export const seededUid = (number: number) => `c0ffee00-0000-4000-8000-00000000000${number}`;

/** The first to the eighth customer, also after a change of the mobile number. */
export const seededCustomer = (shop: Shop, number: number) =>
  findByUid(shop, seededUid(number)) ?? refuse(404, `There is no customer ${number}`);

export const addressInUse = ({ addresses, lastUsedAddressId }: Customer) =>
  addresses.find(({ identifier }) => identifier === lastUsedAddressId);

/** For steering routes that order something: a customer without an address is refused. */
export const requireAddressInUse = (customer: Customer) =>
  addressInUse(customer) ?? refuse(409, 'The customer has no address in use');
