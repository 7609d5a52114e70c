import type { DeliveryAddress } from './address';
import type { WalletAccount } from './walletAccount';

/** The two programmes that keep their own consents: the delivery service and the loyalty programme. */
export type Programme = 'rushko' | 'kudoSavings';

export interface Consent {
  consentTemplateId: string;
  consentTemplateVersion: string;
  granted: boolean;
}

export interface ContactPreference {
  active: boolean;
  code: string;
}

export interface LoyaltyCard {
  cardNumber: string;
  active: boolean;
  theme: string;
}

export interface Device {
  deviceId: string;
  pushToken: string;
}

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
  consents: Record<Programme, Consent[]>;
  contactPreferences: Record<Programme, ContactPreference[]>;
  addresses: DeliveryAddress[];
  lastUsedAddressId?: string;
  featureFlags: Record<string, unknown>;
  whatsAppMobile: string;
  whatsAppOptIn: boolean;
  phoneNotificationPermission: boolean;
  dontPopUpCvv: boolean;
  /** What the customer wants of the app: switches by name. */
  generalPreferences: Record<string, boolean>;
  devices: Device[];
  favourites: string[];
  /** The customer's own last searches, newest first. */
  searches: { term: string; productId?: string }[];
  wallet: WalletAccount;
  lifetimeSavings: number;
  /** The customer service knows this account under another id. */
  isMislinked?: boolean;
}
