/** Names shared by the engine and the feature packages. Most values leave the app or reach the customer. */

export const ENGINE_MODULE_ID = 'kad-engine';

export const AppKeys = {
  X_API_KEY_RUSHKO: 'X_API_KEY_RUSHKO',
  API_KEY_KUDO_SAVINGS: 'API_KEY_KUDO_SAVINGS',
  PROFILE_TOKEN: 'PROFILE_TOKEN',
  TEST_KEY: 'TEST_KEY',
  GOOGLE_MAPS_API_KEY_ANDROID: 'GOOGLE_MAPS_API_KEY_ANDROID',
  GOOGLE_MAPS_API_KEY_IOS: 'GOOGLE_MAPS_API_KEY_IOS',
  APPSFLYER_KEY: 'APPSFLYER_KEY',
} as const;
export type AppKeys = (typeof AppKeys)[keyof typeof AppKeys];

/** Flags of the app configuration, in the order in which they are requested. */
export const FeatureFlags = {
  EnableBFF: 'enableBff',
  EnableBFFServiceTickets: 'enableBffServiceTickets',
  UserProfileEditing: 'userProfileEditing',
  PremiumFeaturesEnabled: 'premiumFeaturesEnabled',
  BetaTestingMode: 'betaTestingMode',
} as const;
export type FeatureFlags = (typeof FeatureFlags)[keyof typeof FeatureFlags];

/** Flags of the signed-in customer that belong to the engine or to several packages. A package's own stand in the package. */
export const ProfileFeatureFlags = {
  EnableSentryLogs: 'enable-sentry-logs',
  EnablePromoCodes: 'super-app-enable-promo-codes',
  EnableAmex: 'enable-amex-app',
  EnableCuravo: 'enable-curavo',
  EnableZephor: 'super-app-enable-zephor',
  NimbiSmartSuggestions: 'nimbi-smart-suggestions',
} as const;

export const CustomHeaders = { XApiKey: 'x-api-key', CI: 'CI', CS: 'CS' } as const;

export const ToastyType = {
  Success: 'Success',
  Info: 'Info',
  Error: 'Error',
  Warning: 'Warning',
  None: 'None',
} as const;
export type ToastyType = (typeof ToastyType)[keyof typeof ToastyType];

export const ButtonVariant = { PrimaryAction: 'primary', SecondaryAction: 'secondary' } as const;
export type ButtonVariant = (typeof ButtonVariant)[keyof typeof ButtonVariant];

export const BottomTabId = {
  Home: 'Home',
  MyShop: 'My Shop',
  Profile: 'Profile',
  Discover: 'Discover',
  Basket: 'Basket',
} as const;
export type BottomTabId = (typeof BottomTabId)[keyof typeof BottomTabId];

/** The route of the root stack that holds the tabs. */
export const TAB_STACK = 'Home-Tab-Stack';

export const ProfileAccordionId = {
  MyShopping: 'My Shopping',
  MyAccount: 'My Account',
  Curavo: 'Curavo',
  MoreFromBrindle: 'More from Brindle',
} as const;
export type ProfileAccordionId = (typeof ProfileAccordionId)[keyof typeof ProfileAccordionId];

/** Constants of the former customer-service ticket. */
export const ServiceTicket = {
  STORE_ID: '59384',
  DOMAIN_ID: 'ZIVudiDadeduvu',
  DOMAIN_NAME: 'ZIVudiDadeduvu',
  MESSAGE_TYPE_ID: 'enquiry',
  MESSAGE_TYPE_NAME: 'Enquiry',
  REFERENCE_TYPE_ID: 'rewards_card',
  REFERENCE_TYPE_NAME: 'rewards card',
  MOBILE: 'MobileName',
  MOBILE_TYPE: 'mobile',
  EMAIL: 'EmailName',
  EMAIL_TYPE: 'email',
  DEVICE_KEY: 'deviceKey',
  DEVICE: 'app_channel',
} as const;

export const FileTypes = { Photo: 'photo', PDF: 'pdf', Video: 'video' } as const;
export type FileTypes = (typeof FileTypes)[keyof typeof FileTypes];

export const EncodingTypes = { Base64: 'base64', Utf8: 'utf8', Ascii: 'ascii' } as const;

export const ContactPreference = { SMS: 'SMS', Email: 'Email' } as const;
export type ContactPreference = (typeof ContactPreference)[keyof typeof ContactPreference];

export const AnalyticsEventTypes = {
  ONBOARDING_OTP_NOT_RECEIVING: 'onboarding_OTP_not_receiving',
  ONBOARDING_OTP_WHY: 'onboarding_otp_why',
} as const;

export const BarcodeModalStatus = { NO_RESULTS: 'noResults', MANUAL_BARCODE: 'manualBarcode' } as const;
export type BarcodeModalStatus = (typeof BarcodeModalStatus)[keyof typeof BarcodeModalStatus];

export const SearchAddress = { CurrentLocation: 'Use my current location' } as const;

/** Nothing uses it yet. */
export enum DisplayRules {
  authenticated = 0,
  viewOnce = 1,
  unauthenticated = 2,
}
