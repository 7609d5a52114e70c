/*
 * Turns a stored customer into the answers that the app reads. The plain record is the base, and
 * the profile answer spreads it and adds the wallet and all addresses.
 */
import type { Customer } from '../records/customer';

/** The customer record of the delivery services. */
export const customerRecord = (customer: Customer) => ({
  identifier: customer.identifier,
  uuid: customer.uid,
  externalMemberId: customer.customerId,
  active: true,
  firstName: customer.firstName,
  lastName: customer.lastName,
  mobile: customer.mobile,
  email: customer.email,
  whatsAppMobile: customer.whatsAppMobile,
  lastUsedAddress: customer.addresses.find(({ identifier }) => identifier === customer.lastUsedAddressId) ?? null,
  userSegment: customer.featureFlags,
  generalPreferences: customer.generalPreferences,
  communicationPreferences: {
    whatsAppOptIn: { optIn: customer.whatsAppOptIn },
    phoneNotificationPermission: customer.phoneNotificationPermission,
  },
  configValues: { searchKeystrokes: 3, debounceSearchMs: 300 },
  dontPopUpCVV: customer.dontPopUpCvv,
});

/**
 * The wallet goes out as it is stored on the customer. `lastUsedAddress` inside the record is null
 * when no saved address has the remembered id.
 */
export const profileAnswer = (customer: Customer) => ({
  userProfile: { ...customerRecord(customer), account: customer.wallet, addresses: customer.addresses },
  paymentPopUpAtCheckoutCounter: 0,
});
