/** Ids, screen names and fixed values of the delivery package. Its vocabularies stand in `constants/`, by topic. */

export const MODULE_ID = 'kad-module-rushko';

/** Other packages' route prefixes. */
export const PROFILE_MODULE_ID = 'module-profile';
export const SMART_CART_MODULE_ID = 'module-smart-cart';
export const CURAVO_MODULE_ID = 'module-curavo';

/** Route names are made of these: push messages, links and pop-ups from the back ends name them too. */
export const Screens = {
  Home: 'Home',
  About: 'About',
  Discover: 'Discover',
  MyOrders: 'MyOrders',
  MyShop: 'MyShop',
  Profile: 'Profile',
  ProductDisplayScreen: 'ProductDisplayScreen',
  ProductBarcodeScanner: 'ProductBarcodeScanner',
  ChooseLocation: 'ChooseLocation',
  SavedLocations: 'SavedLocations',
  DeliverySlotModalScreen: 'DeliverySlotModalScreen',
  ReturnChooseTimeslot: 'ReturnChooseTimeslot',
  VariantSelection: 'VariantSelection',
  PaymentMethods: 'PaymentMethods',
  OrderSummaryPaymentMethods: 'OrderSummaryPaymentMethods',
  BankCards: 'BankCards',
  FindAddressScreen: 'FindAddressScreen',
  EnrichYourAddressScreen: 'EnrichYourAddressScreen',
  AddLocationScreen: 'AddLocationScreen',
  NoCoverageScreen: 'NoCoverageScreen',
  DeliveryInfoScreen: 'DeliveryInfoScreen',
  PaymentCardDetails: 'PaymentCardDetails',
  PaymentCardDetailsPopUp: 'PaymentCardDetailsPopUp',
  WalletBalance: 'WalletBalance',
  CommunicationPreferences: 'CommunicationPreferences',
  RequestProduct: 'RequestProduct',
  RateUs: 'RateUs',
  ProductSearchScreen: 'ProductSearchScreen',
  ProductSearchScreenHomeTab: 'ProductSearchScreenHomeTab',
  ProductSearchStandaloneScreen: 'ProductSearchStandaloneScreen',
  ProductBackupScreen: 'ProductBackupScreen',
  ProductListScreen: 'ProductListScreen',
  ProductListScreenDiscoverTab: 'ProductListScreenDiscoverTab',
  AddPaymentCard: 'AddPaymentCard',
  SplashScreen: 'SplashScreen',
  GenericErrorState: 'GenericErrorState',
  Basket: 'Basket',
  ViewAllDepartmentsScreen: 'ViewAllDepartmentsScreen',
  OrderSummary: 'OrderSummary',
  FavouritesScreen: 'FavouritesScreen',
  PagesScreen: 'PagesScreen',
  ViewAllComponentsScreen: 'ViewAllComponentsScreen',
  OrderDetail: 'OrderDetail',
  ReviewMyBackups: 'ReviewMyBackups',
  LiveShoppingScreen: 'LiveShoppingScreen',
  TrackDriverScreen: 'TrackDriverScreen',
  OnboardingError: 'OnboardingError',
  ListModalScreen: 'ListModalScreen',
  EditProducts: 'EditProducts',
  SecureScreen: 'SecureScreen',
  PaymentChallengeScreen: 'PaymentChallengeScreen',
  ViewProducts: 'ViewProducts',
  DepartmentPagesScreen: 'DepartmentPagesScreen',
  ListScreen: 'ListScreen',
  RapidReorder: 'RapidReorder',
  Credits: 'Credits',
  HelpMe: 'HelpMe',
  RequestClaimChooseOrder: 'RequestClaimChooseOrder',
  ReturnChooseOrder: 'ReturnChooseOrder',
  ReturnChooseProducts: 'ReturnChooseProducts',
  ReturnAndCreditSummary: 'ReturnAndCreditSummary',
  RequestClaimChooseProducts: 'RequestClaimChooseProducts',
  CreateNewList: 'CreateNewList',
  InviteFriendsScreen: 'InviteFriendsScreen',
  RequestClaimTellUsMore: 'RequestClaimTellUsMore',
  RequestClaimProductReview: 'RequestClaimProductReview',
  BonusBuyDetail: 'BonusBuyDetail',
  RequestClaimSummary: 'RequestClaimSummary',
  RequestClaimHistory: 'RequestClaimHistory',
  MyShopProductListScreen: 'MyShopProductListScreen',
  ViewMyList: 'ViewMyList',
  EditMyList: 'EditMyList',
  RapidReorderProductListScreen: 'RapidReorderProductListScreen',
  ListsAreEvenBetterWithFriendsScreen: 'ListsAreEvenBetterWithFriendsScreen',
  ZoomImageScreen: 'ZoomImageScreen',
  FullVideoScreen: 'FullVideoScreen',
  DeliveryNotReceivedChooseOrder: 'DeliveryNotReceivedChooseOrder',
  OrderDeliveredScreen: 'OrderDeliveredScreen',
  BackupSearchScreen: 'BackupSearchScreen',
  ValidateTvLicenceScreen: 'ValidateTvLicenceScreen',
  TellUsMoreScreen: 'TellUsMoreScreen',
  ProductsReviewScreen: 'ProductsReviewScreen',
  DiscoverSubCategories: 'DiscoverSubCategories',
  ReturnDetail: 'ReturnDetail',
  ViewReturnItems: 'ViewReturnItems',
  ReturnedItems: 'ReturnedItems',
  WalletRefundPaymentMethods: 'WalletRefundPaymentMethods',
  ReturnTrackDriverScreen: 'ReturnTrackDriverScreen',
  MyReturns: 'MyReturns',
  RetryPaymentMethods: 'RetryPaymentMethods',
  DigitalDeliveriesHistory: 'DigitalDeliveriesHistory',
  DigitalOrderDetail: 'DigitalOrderDetail',
  DigitalOrderSummary: 'DigitalOrderSummary',
  WhoIsThisFor: 'WhoIsThisFor',
  BillPayments: 'BillPayments',
  AddContact: 'AddContact',
  PayAccount: 'PayAccount',
  BillsList: 'BillsList',
  MakeMedicalAidClaim: 'Make Medical Aid Claim',
} as const;
export type Screens = (typeof Screens)[keyof typeof Screens];

export const routeOf = <Screen extends Screens>(screen: Screen) => `${MODULE_ID}-${screen}` as const;

export const HOME_ROUTE = `${MODULE_ID}-${Screens.Home}` as const;
export const BASKET_ROUTE = `${MODULE_ID}-${Screens.Basket}` as const;
export const SECURE_SCREEN_ROUTE = `${MODULE_ID}-${Screens.SecureScreen}` as const;
export const PAYMENT_METHODS_ROUTE = `${MODULE_ID}-${Screens.OrderSummaryPaymentMethods}` as const;
export const SAVED_LOCATIONS_ROUTE = `${MODULE_ID}-${Screens.SavedLocations}` as const;
export const MAKE_MEDICAL_AID_CLAIM_ROUTE = `${CURAVO_MODULE_ID}-${Screens.MakeMedicalAidClaim}` as const;
/** The engine's screen that holds the bottom tabs. */
export const HOME_TAB_STACK = 'Home-Tab-Stack';

/** Help content that the returns screens open in the profile package. */
export const RETURNS_POLICY_CATEGORY_PATH = 'legal-terms-and-conditions-returns-refunds-exchanges-and-repairs';

// Page sizes and counts
export const DEFAULT_PRODUCTS_LIST_COUNT = 50;
export const DEFAULT_PRODUCTS_CAROUSEL_COUNT = 30;
export const NUMBER_OF_COMPONENTS_TO_SHOW = 5;
export const DEFAULT_DIGITAL_ORDER_HISTORY_LIMIT = 20;
export const DEFAULT_DIGITAL_ORDER_HISTORY_OFFSET = 0;
export const DEFAULT_SEARCH_KEYSTROKES = 3;

// Money, in cents. The factors turn cents into rands where a record has none of its own.
export const DEFAULT_PRICE_FACTOR = 100;
export const DEFAULT_AMOUNT_FACTOR = 100;
export const MINIMUM_TIP_AMOUNT = 1000;
/** A tip above this is confirmed once more. */
export const MAXIMUM_TIP_AMOUNT = 10000;

// Photos of returns and claims
export const MAXIMUM_IMAGE_FILE_UPLOAD_SIZE = 5;
export const MAXIMUM_IMAGES = 3;
/** Ten products with three photos each are about 8 MB. */
export const PHOTO_UPLOAD_TIMEOUT_MS = 120_000;

// Times, in milliseconds
export const ONE_MINUTE_MS = 60_000;
export const ONE_HOUR_MS = 3_600_000;
export const ONE_DAY_MS = 86_400_000;
export const DEFAULT_DEBOUNCE_SEARCH_MS = 300;
/** How long a payment's result may take over the socket before it is asked for. */
export const PAYMENT_FALLBACK_TIMEOUT = 10_000;
export const PAYMENT_FALLBACK_INTERVAL = 15_000;
export const COPY_FEEDBACK_DURATION = 1500;
/** The longest that the checkout waits for basket changes still on their way. */
export const MAX_WAIT_FOR_CART_UPDATES_MS = 5000;

/** Title of a failed driver tip. */
export const TRANSCATION_FAILED_MESSAGE = 'Transaction Failed';

export const ADDRESS_CHANGED_MODAL = {
  title: 'Your delivery address has changed',
  message: "We'll refresh to show details for your new location.",
  primaryActionText: 'Got It',
} as const;
