import type { Coordinates } from './common';
import type { WalletAccount } from './payments';

/** One of the customer's addresses. Without `identifier` it is only a place on the map, not saved yet. */
export interface DeliveryAddress {
  identifier?: string;
  /** The customer's own name for it. */
  name?: string;
  type?: 'house' | 'office' | 'townhouse' | 'flat';
  fullAddress?: string;
  streetNumber?: string;
  street?: string;
  suburb?: string;
  city?: string;
  postalCode?: string;
  coordinates?: Coordinates;
  complexName?: string;
  unitNumber?: string;
  /** The older key of `addressInstruction`. */
  deliveryNotes?: string;
  addressInstruction?: string;
  notifyWhenAddressServiced?: boolean;
}

/** The customer as the customer service describes them; not the engine's identity profile. */
export interface CustomerProfile {
  /** Names the customer in every call. */
  identifier?: string;
  uuid?: string;
  /** The loyalty member. */
  externalMemberId?: string;
  active?: boolean;
  firstName?: string;
  lastName?: string;
  mobile?: string;
  email?: string;
  whatsAppMobile?: string;
  /** Not empty when the customer has a picture, and another text for each one. */
  profilePicture?: string | null;
  kudoSavingsCardNumber?: string | null;
  lastUsedAddress?: DeliveryAddress | null;
  userSegment?: Record<string, unknown>;
  generalPreferences?: Record<string, boolean>;
  communicationPreferences?: { whatsAppOptIn?: { optIn?: boolean }; phoneNotificationPermission?: boolean };
  dontPopUpCVV?: boolean;
  /** Without it the customer gets no wallet credit for a claim. */
  allow_claims?: boolean;
  configValues?: { searchKeystrokes?: number; debounceSearchMs?: number };
}

export interface CustomerProfileResponse {
  userProfile: CustomerProfile & { account?: WalletAccount; addresses?: DeliveryAddress[] };
  paymentPopUpAtCheckoutCounter: number;
}

export interface ProfilePictureUpload {
  /** Base64. */
  image: string;
  contentType: string;
  fileName: string;
}

export interface WhatsAppOptIn {
  optIn: boolean;
  whatsAppMobile: string;
}

export interface WhatsAppOptInResponse {
  item?: CustomerProfile;
}

export interface DeviceRegistration {
  DeviceToken?: string;
  DeviceId?: string;
  UserId?: string;
  Uid?: string;
  AppId?: string;
  accessToken?: string;
}

export interface AddressesResponse {
  items?: DeliveryAddress[];
}

export interface AddressResponse {
  address?: DeliveryAddress;
}
