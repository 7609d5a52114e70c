import type { PaidTier } from './plan';

/** The gateway wraps nearly every reply like this. */
export interface Wrapped<Body> {
  response?: Body;
}

export interface LoyaltyCard {
  cardNumber: string;
  theme?: string;
  active?: boolean;
}

export interface LoyaltyEntitlement {
  entitlementName: string;
  enable: boolean;
}

export interface LifetimeSavings {
  /** In rands. */
  lifetimeSavingsAmount?: number;
}

/** The customer as the identity gateway describes them. */
export interface User {
  uuid?: string;
  uid?: string;
  customerId?: string;
  title?: string;
  firstName?: string;
  lastName?: string;
  email?: string;
  /** International form, with the plus sign. */
  mobileNumber?: string;
  saIdNumber?: string;
  passportNumber?: string;
  /** YYYY-MM-DD from the services; compare calendar days, never the text. */
  birthDate?: string;
  loyaltyCards?: { cards: LoyaltyCard[] };
}

export interface SignInTokens {
  accessToken?: string;
  refreshToken?: string;
  /** Seconds from now. */
  expiresIn?: number;
}

export interface PinTarget {
  type: 'SMS' | 'EMAIL';
  /** The mobile number or the e-mail address. */
  identifier: string;
}

export interface PinRequest {
  target: PinTarget & { targetIsVerified: boolean };
  action: 'verify';
}

export interface PinCheckRequest {
  target: PinTarget & { reference: string };
  otp: string;
}

export interface PinReference {
  reference?: string;
}

export interface RegistrationRequest {
  /** `birthDate` is DD/MM/YYYY; empty beside an SA ID number, which holds the date itself. */
  userDetails: { firstName: string; lastName: string; birthDate: string };
  contactDetails: { type: 'Mobile' | 'Email'; value: string }[];
  identity: { type: 'SAID' | 'PASSPORT'; value: string }[];
  foxCard?: { digitalCard: boolean };
}

/** What is null or missing stays as it is. */
export interface UserChanges {
  mobileNumber?: string | null;
  saIdNumber?: string | null;
  passportNumber?: string | null;
  birthDate?: string | null;
  firstName?: string | null;
  lastName?: string | null;
  email?: string | null;
}

export interface Consent {
  consentTemplateId: string;
  consentTemplateVersion: string;
  granted: boolean;
}

export interface ContactPreference {
  active: boolean;
  code: string;
}

export interface PaidTierProfile extends Pick<User, 'firstName' | 'lastName' | 'email' | 'mobileNumber'> {
  kudoSavingsPlus?: PaidTier;
}

export type TokensResponse = Wrapped<SignInTokens>;
export type UserResponse = Wrapped<{ user?: User }>;
/** `result`: an account holds what was asked about. */
export type UserExistsResponse = Wrapped<{ result?: boolean; uid?: string }>;
export type IdentityHolderResponse = Wrapped<{ uid?: string }>;
export type RegistrationResponse = Wrapped<{ uuid?: string }>;
export type PinCheckResponse = Wrapped<{ verified?: boolean }>;
export type LoyaltyCardsResponse = Wrapped<{ cards?: LoyaltyCard[] }>;
export type ConsentsResponse = Wrapped<{ consents?: Consent[] }>;
/** `status` 200 in the body means done. */
export type ContactPreferencesResponse = Wrapped<{ contactPreferences?: ContactPreference[] }> & { status?: number };
export type LifetimeSavingsResponse = Wrapped<LifetimeSavings>;
/** Somebody answers within `hours`. */
export type TicketResponse = Wrapped<{ referenceNumber: string; hours?: number | string }>;
