import { lazyScreen, unbuilt } from 'kad-engine';
import type { ComponentType } from 'react';
import type { Screens } from './constants';

// biome-ignore lint/suspicious/noExplicitAny: each view declares the parameters that it needs
type Load = () => Promise<ComponentType<any>> | ReturnType<typeof unbuilt>;

const ProductListScreen: Load = () => unbuilt('search/ProductListScreen');
const ProductSearchScreen: Load = () => unbuilt('search/ProductSearchScreen');

/** The file of each screen's view, by the rooms of the package. */
const loads = {
  SplashScreen: async () => (await import('./start-up/SplashScreen')).SplashScreen,
  OnboardingError: async () => (await import('./start-up/OnboardingError')).OnboardingError,

  Home: () => unbuilt('home/Home'),
  Discover: () => unbuilt('home/Discover'),
  PagesScreen: () => unbuilt('home/PagesScreen'),
  DepartmentPagesScreen: () => unbuilt('home/DepartmentPagesScreen'),
  ViewAllComponentsScreen: () => unbuilt('home/ViewAllComponentsScreen'),

  ProductSearchScreen,
  ProductSearchScreenHomeTab: ProductSearchScreen,
  ProductSearchStandaloneScreen: ProductSearchScreen,
  ProductListScreen,
  ProductListScreenDiscoverTab: ProductListScreen,
  DiscoverSubCategories: () => unbuilt('search/DiscoverSubCategories'),
  ViewAllDepartmentsScreen: () => unbuilt('search/ViewAllDepartmentsScreen'),
  BonusBuyDetail: () => unbuilt('search/BonusBuyDetail'),
  ProductBarcodeScanner: () => unbuilt('search/ProductBarcodeScanner'),
  BackupSearchScreen: () => unbuilt('search/BackupSearchScreen'),

  ProductDisplayScreen: () => unbuilt('product/ProductDisplayScreen'),
  ProductBackupScreen: () => unbuilt('product/ProductBackupScreen'),
  VariantSelection: () => unbuilt('product/VariantSelection'),
  ZoomImageScreen: () => unbuilt('product/ZoomImageScreen'),
  FullVideoScreen: () => unbuilt('product/FullVideoScreen'),

  ChooseLocation: async () => (await import('./addresses/ChooseLocation')).ChooseLocation,
  DeliveryInfoScreen: async () => (await import('./addresses/DeliveryInfoScreen')).DeliveryInfoScreen,
  SavedLocations: () => unbuilt('addresses/SavedLocations'),
  FindAddressScreen: () => unbuilt('addresses/FindAddressScreen'),
  AddLocationScreen: () => unbuilt('addresses/AddLocationScreen'),
  EnrichYourAddressScreen: () => unbuilt('addresses/EnrichYourAddressScreen'),
  NoCoverageScreen: () => unbuilt('addresses/NoCoverageScreen'),

  Basket: () => unbuilt('cart/Basket'),
  DeliverySlotModalScreen: () => unbuilt('slots/DeliverySlotModalScreen'),
  ReviewMyBackups: () => unbuilt('checkout/ReviewMyBackups'),
  ValidateTvLicenceScreen: () => unbuilt('checkout/ValidateTvLicenceScreen'),
  OrderSummary: () => unbuilt('checkout/OrderSummary'),

  OrderSummaryPaymentMethods: () => unbuilt('payments/OrderSummaryPaymentMethodsScreen'),
  RetryPaymentMethods: () => unbuilt('payments/RetryPaymentMethods'),
  SecureScreen: () => unbuilt('payments/SecureScreen'),
  PaymentChallengeScreen: () => unbuilt('payments/PaymentChallengeScreen'),
  BankCards: () => unbuilt('payments/BankCards'),
  WalletBalance: () => unbuilt('payments/WalletBalance'),
  WalletRefundPaymentMethods: () => unbuilt('payments/WalletRefundPaymentMethods'),

  MyOrders: () => unbuilt('orders/MyOrders'),
  OrderDetail: () => unbuilt('orders/OrderDetail'),
  EditProducts: () => unbuilt('orders/EditProducts'),
  ViewProducts: () => unbuilt('orders/ViewProducts'),

  LiveShoppingScreen: () => unbuilt('tracking/LiveShoppingScreen'),
  TrackDriverScreen: () => unbuilt('tracking/TrackDriverScreen'),
  OrderDeliveredScreen: () => unbuilt('tracking/OrderDeliveredScreen'),

  MyReturns: () => unbuilt('returns/MyReturns'),
  ReturnChooseOrder: () => unbuilt('returns/ReturnChooseOrder'),
  ReturnChooseProducts: () => unbuilt('returns/ReturnChooseProducts'),
  TellUsMoreScreen: () => unbuilt('returns/TellUsMoreScreen'),
  ProductsReviewScreen: () => unbuilt('returns/ProductsReview'),
  ReturnChooseTimeslot: () => unbuilt('returns/ReturnChooseTimeslot'),
  ReturnAndCreditSummary: () => unbuilt('returns/ReturnAndCreditSummary'),
  ReturnDetail: () => unbuilt('returns/ReturnDetail'),
  ReturnedItems: () => unbuilt('returns/ReturnedItems'),
  ViewReturnItems: () => unbuilt('returns/ViewReturnItems'),
  ReturnTrackDriverScreen: () => unbuilt('returns/ReturnTrackDriverScreen'),

  Credits: () => unbuilt('credits/Credits'),
  HelpMe: () => unbuilt('credits/HelpMe'),
  DeliveryNotReceivedChooseOrder: () => unbuilt('credits/DeliveryNotReceivedChooseOrder'),
  RequestClaimChooseOrder: () => unbuilt('credits/RequestClaimChooseOrder'),
  RequestClaimChooseProducts: () => unbuilt('credits/RequestClaimChooseProducts'),
  RequestClaimTellUsMore: () => unbuilt('credits/RequestClaimTellUsMore'),
  RequestClaimProductReview: () => unbuilt('credits/RequestClaimProductReview'),
  RequestClaimSummary: () => unbuilt('credits/RequestClaimSummary'),
  RequestClaimHistory: () => unbuilt('credits/RequestClaimHistory'),

  MyShop: () => unbuilt('lists/MyShop'),
  ListScreen: () => unbuilt('lists/ListScreen'),
  ViewMyList: () => unbuilt('lists/ViewMyList'),
  CreateNewList: () => unbuilt('lists/CreateNewList'),
  EditMyList: () => unbuilt('lists/EditMyList'),
  InviteFriendsScreen: () => unbuilt('lists/InviteFriendsScreen'),
  ListsAreEvenBetterWithFriendsScreen: () => unbuilt('lists/ListsAreEvenBetterWithFriendsScreen'),
  MyShopProductListScreen: () => unbuilt('lists/MyShopProductListScreen'),
  RapidReorder: () => unbuilt('lists/RapidReorder'),
  RapidReorderProductListScreen: () => unbuilt('lists/RapidReorderProductListScreen'),

  DigitalOrderSummary: () => unbuilt('digital/DigitalOrderSummary'),
  DigitalDeliveriesHistory: () => unbuilt('digital/DigitalDeliveriesHistory'),
  DigitalOrderDetail: () => unbuilt('digital/DigitalOrderDetail'),
  WhoIsThisFor: () => unbuilt('digital/WhoIsThisFor'),
  AddContact: () => unbuilt('digital/AddContact'),
  BillPayments: () => unbuilt('digital/BillPayments'),
  BillsList: () => unbuilt('digital/BillsList'),
  PayAccount: () => unbuilt('digital/PayAccount'),

  CommunicationPreferences: async () => (await import('./customer/CommunicationPreferences')).CommunicationPreferences,
  About: async () => (await import('./about/About')).About,
  GenericErrorState: () => unbuilt('ui/GenericErrorState'),
} satisfies Partial<Record<Screens, Load>>;

/** The view comes when its screen is first opened. */
export const viewOf = (screen: keyof typeof loads) =>
  lazyScreen(async () => {
    const view = await loads[screen]();
    return 'ok' in view ? (await import('./ui/ComingPage')).ComingPage : view;
  });
