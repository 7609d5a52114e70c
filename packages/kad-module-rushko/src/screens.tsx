import type { NativeStackHeaderProps, NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { BottomTabId, lazyScreen, type ScreenConfiguration, unbuilt } from 'kad-engine';
import { ScreenHeader, theme } from 'kad-ui-library';
import type { ComponentType } from 'react';
import { MODULE_ID, routeOf, Screens } from './constants';

interface Row {
  screen: Screens;
  /** Runs when the screen is first opened. */
  // biome-ignore lint/suspicious/noExplicitAny: each view declares the parameters that it needs
  load: () => Promise<ComponentType<any>> | ReturnType<typeof unbuilt>;
  /** Without a tab the screen lies over all tabs. */
  tab?: BottomTabId;
  isInitialRoute?: true;
  /** Test tools know some screens under the name of another. */
  testID?: Screens;
  options?: NativeStackNavigationOptions;
}

const { Home, Discover, MyShop, Basket } = BottomTabId;

const Header = (props: NativeStackHeaderProps) => <ScreenHeader {...props} />;
const OwnTitle = (props: NativeStackHeaderProps) => <ScreenHeader {...props} back={null} marginLeft="16px" />;
const LargeTitle = (props: NativeStackHeaderProps) => (
  <ScreenHeader
    {...props}
    back={null}
    fontSize="28px"
    variant="light"
    marginLeft="16px"
    fontColor={theme.colors.charcoalbase}
  />
);
const backTo = (title: string) => (props: NativeStackHeaderProps) => <ScreenHeader {...props} back={{ title }} />;

const fromBelow = { animation: 'slide_from_bottom' } as const;
const sheet = { presentation: 'modal' } as const;

/** In the order in which the tabs stack them: a tab opens on its first. A title also names the way back to its screen. */
const rows: Row[] = [
  { screen: Screens.Home, load: () => unbuilt('Home'), tab: Home, isInitialRoute: true, options: { title: 'Home' } },
  { screen: Screens.Discover, load: () => unbuilt('Discover'), tab: Discover, options: { title: 'Discover' } },
  { screen: Screens.MyShop, load: () => unbuilt('MyShop'), tab: MyShop, options: { title: 'MyShop' } },
  { screen: Screens.ViewMyList, load: () => unbuilt('ViewMyList'), options: { title: 'ViewMyList' } },
  {
    screen: Screens.ListsAreEvenBetterWithFriendsScreen,
    load: () => unbuilt('ListsAreEvenBetterWithFriendsScreen'),
    options: { title: '', ...fromBelow },
  },
  {
    screen: Screens.About,
    load: async () => (await import('./about/About')).About,
    options: { title: 'About', headerShown: true },
  },
  {
    screen: Screens.EnrichYourAddressScreen,
    load: () => unbuilt('EnrichYourAddressScreen'),
    options: { title: 'EnrichYourAddressScreen' },
  },
  {
    screen: Screens.SavedLocations,
    load: () => unbuilt('SavedLocations'),
    options: { title: 'SavedLocations', header: Header },
  },
  { screen: Screens.NoCoverageScreen, load: () => unbuilt('NoCoverageScreen'), options: { title: 'NoCoverageScreen' } },
  {
    screen: Screens.AddLocationScreen,
    load: () => unbuilt('AddLocationScreen'),
    options: { title: 'AddLocationScreen' },
  },
  {
    screen: Screens.ChooseLocation,
    load: async () => (await import('./addresses/ChooseLocation')).ChooseLocation,
    options: { title: 'ChooseLocation' },
  },
  {
    screen: Screens.ProductDisplayScreen,
    load: () => unbuilt('ProductDisplayScreen'),
    options: { title: 'Product Display Page', ...fromBelow },
  },
  {
    screen: Screens.ProductBackupScreen,
    load: () => unbuilt('ProductBackupScreen'),
    options: { title: 'Product Backup Page', ...fromBelow, presentation: 'transparentModal' },
  },
  {
    screen: Screens.FindAddressScreen,
    load: () => unbuilt('FindAddressScreen'),
    options: { title: 'FindAddressScreen' },
  },
  {
    screen: Screens.DeliveryInfoScreen,
    load: () => unbuilt('DeliveryInfoScreen'),
    options: { title: 'Delivery Address', ...sheet },
  },
  {
    screen: Screens.DeliverySlotModalScreen,
    load: () => unbuilt('DeliverySlotModalScreen'),
    options: { title: 'Delivery Slot', ...sheet },
  },
  {
    screen: Screens.ReturnChooseTimeslot,
    load: () => unbuilt('ReturnChooseTimeslot'),
    options: { title: 'REQUEST & RETURN SUMMARY', header: Header },
  },
  {
    screen: Screens.VariantSelection,
    load: () => unbuilt('VariantSelection'),
    options: { title: 'Variant Selection', ...sheet },
  },
  { screen: Screens.BankCards, load: () => unbuilt('BankCards'), options: { title: 'Bank Cards' } },
  {
    screen: Screens.OrderSummaryPaymentMethods,
    load: () => unbuilt('OrderSummaryPaymentMethodsScreen'),
    testID: Screens.PaymentMethods,
    options: { title: 'Payment Methods' },
  },
  {
    screen: Screens.RetryPaymentMethods,
    load: () => unbuilt('RetryPaymentMethods'),
    testID: Screens.PaymentMethods,
    options: { title: 'Payment Methods' },
  },
  { screen: Screens.GenericErrorState, load: () => unbuilt('GenericErrorState') },
  {
    screen: Screens.WalletBalance,
    load: () => unbuilt('WalletBalance'),
    options: { title: 'Wallet Balance', header: Header },
  },
  { screen: Screens.ProductListScreen, load: () => unbuilt('ProductListScreen'), tab: Home },
  {
    screen: Screens.ProductListScreenDiscoverTab,
    load: () => unbuilt('ProductListScreen'),
    tab: Discover,
    testID: Screens.ProductListScreen,
  },
  { screen: Screens.MyShopProductListScreen, load: () => unbuilt('MyShopProductListScreen') },
  { screen: Screens.RapidReorderProductListScreen, load: () => unbuilt('RapidReorderProductListScreen'), tab: MyShop },
  {
    screen: Screens.ProductSearchStandaloneScreen,
    load: () => unbuilt('ProductSearchScreen'),
    testID: Screens.ProductSearchScreen,
  },
  { screen: Screens.ProductSearchScreen, load: () => unbuilt('ProductSearchScreen'), tab: Discover },
  {
    screen: Screens.ProductSearchScreenHomeTab,
    load: () => unbuilt('ProductSearchScreen'),
    tab: Home,
    testID: Screens.ProductSearchScreen,
  },
  { screen: Screens.BackupSearchScreen, load: () => unbuilt('BackupSearchScreen') },
  {
    screen: Screens.SplashScreen,
    load: async () => (await import('./start-up/SplashScreen')).SplashScreen,
    isInitialRoute: true,
  },
  { screen: Screens.Basket, load: () => unbuilt('Basket'), tab: Basket },
  { screen: Screens.ViewAllDepartmentsScreen, load: () => unbuilt('ViewAllDepartmentsScreen'), options: sheet },
  { screen: Screens.OrderSummary, load: () => unbuilt('OrderSummary'), options: { title: 'Order Summary' } },
  { screen: Screens.DigitalOrderSummary, load: () => unbuilt('DigitalOrderSummary') },
  { screen: Screens.ProductBarcodeScanner, load: () => unbuilt('ProductBarcodeScanner'), options: fromBelow },
  { screen: Screens.PagesScreen, load: () => unbuilt('PagesScreen'), tab: Home },
  {
    screen: Screens.ViewAllComponentsScreen,
    load: () => unbuilt('ViewAllComponentsScreen'),
    options: { presentation: 'fullScreenModal' },
  },
  { screen: Screens.OrderDetail, load: () => unbuilt('OrderDetail'), options: { title: 'Order Details' } },
  { screen: Screens.ReviewMyBackups, load: () => unbuilt('ReviewMyBackups') },
  { screen: Screens.LiveShoppingScreen, load: () => unbuilt('LiveShoppingScreen') },
  { screen: Screens.TrackDriverScreen, load: () => unbuilt('TrackDriverScreen') },
  { screen: Screens.ReturnTrackDriverScreen, load: () => unbuilt('ReturnTrackDriverScreen') },
  {
    screen: Screens.OnboardingError,
    load: async () => (await import('./start-up/OnboardingError')).OnboardingError,
  },
  { screen: Screens.MyOrders, load: () => unbuilt('MyOrders') },
  { screen: Screens.EditProducts, load: () => unbuilt('EditProducts') },
  { screen: Screens.ViewProducts, load: () => unbuilt('ViewProducts') },
  { screen: Screens.DepartmentPagesScreen, load: () => unbuilt('DepartmentPagesScreen'), tab: Discover },
  { screen: Screens.RapidReorder, load: () => unbuilt('RapidReorder'), tab: MyShop },
  { screen: Screens.CreateNewList, load: () => unbuilt('CreateNewList'), options: { title: 'Create New List' } },
  { screen: Screens.EditMyList, load: () => unbuilt('EditMyList'), options: { title: 'Edit My List' } },
  { screen: Screens.ListScreen, load: () => unbuilt('ListScreen'), tab: MyShop },
  {
    screen: Screens.InviteFriendsScreen,
    load: () => unbuilt('InviteFriendsScreen'),
    options: { title: 'Invite Friends' },
  },
  { screen: Screens.Credits, load: () => unbuilt('Credits'), options: { title: 'My Profile', header: OwnTitle } },
  { screen: Screens.HelpMe, load: () => unbuilt('HelpMe'), options: { title: 'Help Me' } },
  {
    screen: Screens.RequestClaimChooseOrder,
    load: () => unbuilt('RequestClaimChooseOrder'),
    options: { title: 'Choose Order' },
  },
  {
    screen: Screens.ReturnChooseOrder,
    load: () => unbuilt('ReturnChooseOrder'),
    options: { title: 'Choose Order', header: (props) => <ScreenHeader {...props} marginLeft="16px" /> },
  },
  {
    screen: Screens.ReturnChooseProducts,
    load: () => unbuilt('ReturnChooseProducts'),
    options: { title: 'Choose Products', header: LargeTitle },
  },
  {
    screen: Screens.ReturnAndCreditSummary,
    load: () => unbuilt('ReturnAndCreditSummary'),
    options: { title: 'Request Summary', header: LargeTitle },
  },
  { screen: Screens.TellUsMoreScreen, load: () => unbuilt('TellUsMoreScreen') },
  { screen: Screens.ProductsReviewScreen, load: () => unbuilt('ProductsReview') },
  { screen: Screens.DiscoverSubCategories, load: () => unbuilt('DiscoverSubCategories'), tab: Discover },
  { screen: Screens.RequestClaimChooseProducts, load: () => unbuilt('RequestClaimChooseProducts') },
  { screen: Screens.RequestClaimTellUsMore, load: () => unbuilt('RequestClaimTellUsMore') },
  { screen: Screens.RequestClaimProductReview, load: () => unbuilt('RequestClaimProductReview') },
  { screen: Screens.RequestClaimSummary, load: () => unbuilt('RequestClaimSummary') },
  { screen: Screens.BonusBuyDetail, load: () => unbuilt('BonusBuyDetail'), options: { title: '', ...fromBelow } },
  {
    screen: Screens.RequestClaimHistory,
    load: () => unbuilt('RequestClaimHistory'),
    options: { title: 'Request Claim History' },
  },
  { screen: Screens.SecureScreen, load: () => unbuilt('SecureScreen') },
  {
    screen: Screens.PaymentChallengeScreen,
    load: () => unbuilt('PaymentChallengeScreen'),
    options: { title: 'Payment Challenge' },
  },
  { screen: Screens.FullVideoScreen, load: () => unbuilt('FullVideoScreen'), options: { orientation: 'all' } },
  { screen: Screens.ZoomImageScreen, load: () => unbuilt('ZoomImageScreen'), options: fromBelow },
  { screen: Screens.DeliveryNotReceivedChooseOrder, load: () => unbuilt('DeliveryNotReceivedChooseOrder') },
  { screen: Screens.OrderDeliveredScreen, load: () => unbuilt('OrderDeliveredScreen') },
  {
    screen: Screens.ValidateTvLicenceScreen,
    load: () => unbuilt('ValidateTvLicenceScreen'),
    options: { title: 'Validate TV Licence', ...fromBelow },
  },
  { screen: Screens.ReturnDetail, load: () => unbuilt('ReturnDetail'), options: { title: 'Return Details' } },
  { screen: Screens.ReturnedItems, load: () => unbuilt('ReturnedItems') },
  { screen: Screens.ViewReturnItems, load: () => unbuilt('ViewReturnItems') },
  { screen: Screens.WalletRefundPaymentMethods, load: () => unbuilt('WalletRefundPaymentMethods') },
  {
    screen: Screens.MyReturns,
    load: () => unbuilt('MyReturns'),
    options: { title: 'Credits & Returns', header: OwnTitle },
  },
  {
    screen: Screens.DigitalDeliveriesHistory,
    load: () => unbuilt('DigitalDeliveriesHistory'),
    options: { title: 'Digital Deliveries', header: backTo('My Profile') },
  },
  { screen: Screens.DigitalOrderDetail, load: () => unbuilt('DigitalOrderDetail') },
  { screen: Screens.WhoIsThisFor, load: () => unbuilt('WhoIsThisFor') },
  { screen: Screens.BillPayments, load: () => unbuilt('BillPayments'), tab: Home },
  { screen: Screens.PayAccount, load: () => unbuilt('PayAccount') },
  {
    screen: Screens.BillsList,
    load: () => unbuilt('BillsList'),
    options: { title: 'Bill Payments', header: backTo('Bill Payments') },
  },
  { screen: Screens.AddContact, load: () => unbuilt('AddContact') },
];

const configurations = rows.map(
  ({ screen, load, tab, isInitialRoute, testID = screen, options }): ScreenConfiguration => ({
    id: `${MODULE_ID}.${screen}`,
    name: routeOf(screen),
    testID: `module${testID}`,
    component: lazyScreen(async () => {
      const view = await load();
      return 'ok' in view ? (await import('./ui/ComingPage')).ComingPage : view;
    }),
    bottomTabId: tab,
    isInitialRoute,
    options: { headerShown: !!options?.header, ...options },
  }),
);

/** Asked for at every navigation. The records are copies, since the engine adds to them. */
export const screens = () => configurations.map((screen) => ({ ...screen }));
