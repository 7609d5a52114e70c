/** The prefix of the package's routes, registry ids and store entry. */
export const MODULE_ID = 'module-profile';

export const Screens = {
  HelpAndSupport: 'HelpAndSupport',
  Home: 'Home',
  TalkToUs: 'TalkToUs',
  SearchFAQs: 'SearchFAQs',
  ProfileEdit: 'ProfileEdit',
  Preferences: 'Preferences',
  AccountSettings: 'AccountSettings',
  FAQCategories: 'FAQCategories',
  OtpVerification: 'OtpVerification',
  TermsConditions: 'TermsConditions',
  RateUs: 'RateUs',
  PrivacyPolicy: 'PrivacyPolicy',
  StoreLocator: 'StoreLocator',
  StoreAndLeaflets: 'StoreAndLeaflets',
  StoreLeaflets: 'StoreLeaflets',
  ViewStoreLeaflet: 'ViewStoreLeaflet',
  RequestAccountDeletion: 'RequestAccountDeletion',
  YourAccountIsPendingDeletion: 'YourAccountIsPendingDeletion',
  MyNotifications: 'MyNotifications',
  StoreDetails: 'StoreDetails',
  MarkdownCategories: 'MarkdownCategories',
} as const;
