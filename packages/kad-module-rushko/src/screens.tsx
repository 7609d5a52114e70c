/*
 * Turns one table of rows into the screen configurations that the engine registers. Each row names
 * a screen and may add a tab, a test name and native-stack options, including a header made by one
 * of the small header functions above the table. The table is mapped once, when the module loads,
 * so `viewOf` runs once per row, and `screens()` then hands out copies of the result. Row order
 * carries meaning, so a new row for a tab must not go above the row that the tab opens on.
 */
import type { NativeStackHeaderProps, NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { BottomTabId, type ScreenConfiguration } from 'kad-engine';
import { ScreenHeader, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { MODULE_ID, routeOf, type Screens } from './constants';
import { CreateListScreenHeader, type ListHeaderOptions } from './lists/CreateListScreenHeader';
import { viewOf } from './views';

/**
 * Mixes the table's own fields with native-stack options in one flat record. The mapping below
 * takes the own fields out by name, so a field added here must be taken out there too, or it ends
 * up among the navigation options.
 */
type Row = NativeStackNavigationOptions & {
  /**
   * Taken from the parameter of `viewOf`, so a row with a name that `viewOf` does not accept fails
   * to compile.
   */
  screen: Parameters<typeof viewOf>[0];
  /** Without a tab the screen lies over all tabs. */
  tab?: BottomTabId;
  /**
   * Either `true` or left out. It is set on `Home`, which has a tab, and on `SplashScreen`, which
   * has none.
   */
  isInitialRoute?: true;
  /** Test tools know some screens under the name of another. */
  testID?: Screens;
};

/**
 * The header functions must have this shape to serve as a row's `header` option. Giving a row one
 * also makes its header visible, because the mapping derives `headerShown` from it.
 */
type Header = (props: NativeStackHeaderProps) => ReactNode;

/**
 * In this and the next three headers, the props from the navigator are spread first, so that what
 * follows them wins. Put the other way round, the navigator's own `back` would replace
 * `back={null}`.
 */
const Plain: Header = (props) => <ScreenHeader {...props} />;
const Indented: Header = (props) => <ScreenHeader {...props} marginLeft="16px" />;
/**
 * Used for screens such as `Credits` and `MyReturns`, where `back={null}` overrides the
 * navigator's way back.
 */
const OwnTitle: Header = (props) => <ScreenHeader {...props} back={null} marginLeft="16px" />;
const LargeTitle: Header = (props) => (
  <ScreenHeader
    {...props}
    back={null}
    fontSize="28px"
    variant="light"
    marginLeft="16px"
    fontColor={theme.colors.charcoalbase}
  />
);
/**
 * Replaces the title of the way back with a fixed one, whichever screen lies underneath:
 * `DigitalDeliveriesHistory` names 'My Profile'. It is called while the table is built, so each
 * row keeps one header function for good.
 */
const backTo =
  (title: string): Header =>
  (props) => <ScreenHeader {...props} back={{ title }} />;

/**
 * `more` is spread last and so overrides the screen's own options of the same name. Called without
 * it, as for `InviteFriendsScreen`, the spread of `undefined` adds nothing. The list header gets
 * only `navigation` and `options`, not the other header props.
 */
const ofList =
  (more?: ListHeaderOptions): Header =>
  ({ navigation, options }) => <CreateListScreenHeader navigation={navigation} options={{ ...options, ...more }} />;
/**
 * Shared by creating and editing a list; `InviteFriendsScreen` goes without it.
 */
const closeWarning = {
  modalWaitHeader: 'Are you sure you want to close this screen?',
  modalWaitMessage: 'Closing this screen means you’ll lose all unsaved information about this list.',
};

/**
 * Unpacked so that the rows can name a tab in one word. These are tab ids, while the equal words
 * in quotes in the `screen` field are screen names.
 */
const { Home, Discover, MyShop, Basket } = BottomTabId;
/**
 * `as const` keeps the literal type; widened to `string`, the value would not fit the `animation`
 * option of a row.
 */
const fromBelow = { animation: 'slide_from_bottom' } as const;
const sheet = { presentation: 'modal' } as const;

/** In the order in which the tabs stack them: a tab opens on its first. A title also names the way back to its screen. */
const rows: Row[] = [
  { screen: 'Home', tab: Home, isInitialRoute: true, title: 'Home' },
  { screen: 'Discover', tab: Discover, title: 'Discover' },
  { screen: 'MyShop', tab: MyShop, title: 'MyShop' },
  { screen: 'ViewMyList', title: 'ViewMyList' },
  { screen: 'ListsAreEvenBetterWithFriendsScreen', title: '', ...fromBelow },
  { screen: 'About', title: 'About', headerShown: true },
  { screen: 'EnrichYourAddressScreen', title: 'EnrichYourAddressScreen' },
  { screen: 'SavedLocations', title: 'SavedLocations', header: Plain },
  { screen: 'NoCoverageScreen', title: 'NoCoverageScreen' },
  { screen: 'AddLocationScreen', title: 'AddLocationScreen' },
  { screen: 'ChooseLocation', title: 'ChooseLocation' },
  { screen: 'ProductDisplayScreen', title: 'Product Display Page', ...fromBelow },
  { screen: 'ProductBackupScreen', title: 'Product Backup Page', ...fromBelow, presentation: 'transparentModal' },
  { screen: 'FindAddressScreen', title: 'FindAddressScreen' },
  { screen: 'DeliveryInfoScreen', title: 'Delivery Address', ...sheet },
  { screen: 'DeliverySlotModalScreen', title: 'Delivery Slot', ...sheet },
  { screen: 'ReturnChooseTimeslot', title: 'REQUEST & RETURN SUMMARY', header: Plain },
  { screen: 'VariantSelection', title: 'Variant Selection', ...sheet },
  { screen: 'BankCards', title: 'Bank Cards' },
  { screen: 'OrderSummaryPaymentMethods', testID: 'PaymentMethods', title: 'Payment Methods' },
  { screen: 'RetryPaymentMethods', testID: 'PaymentMethods', title: 'Payment Methods' },
  { screen: 'GenericErrorState' },
  { screen: 'WalletBalance', title: 'Wallet Balance', header: Plain },
  { screen: 'ProductListScreen', tab: Home },
  { screen: 'ProductListScreenDiscoverTab', tab: Discover, testID: 'ProductListScreen' },
  { screen: 'MyShopProductListScreen' },
  { screen: 'RapidReorderProductListScreen', tab: MyShop },
  { screen: 'ProductSearchStandaloneScreen', testID: 'ProductSearchScreen' },
  { screen: 'ProductSearchScreen', tab: Discover },
  { screen: 'ProductSearchScreenHomeTab', tab: Home, testID: 'ProductSearchScreen' },
  { screen: 'BackupSearchScreen' },
  { screen: 'SplashScreen', isInitialRoute: true },
  { screen: 'Basket', tab: Basket },
  { screen: 'ViewAllDepartmentsScreen', ...sheet },
  { screen: 'OrderSummary', title: 'Order Summary' },
  { screen: 'DigitalOrderSummary' },
  { screen: 'ProductBarcodeScanner', ...fromBelow },
  { screen: 'PagesScreen', tab: Home },
  { screen: 'ViewAllComponentsScreen', presentation: 'fullScreenModal' },
  { screen: 'OrderDetail', title: 'Order Details' },
  { screen: 'ReviewMyBackups' },
  { screen: 'LiveShoppingScreen' },
  { screen: 'TrackDriverScreen' },
  { screen: 'ReturnTrackDriverScreen' },
  { screen: 'OnboardingError' },
  { screen: 'MyOrders' },
  { screen: 'EditProducts' },
  { screen: 'ViewProducts' },
  { screen: 'DepartmentPagesScreen', tab: Discover },
  { screen: 'RapidReorder', tab: MyShop },
  { screen: 'CreateNewList', title: 'Create New List', header: ofList({ ...closeWarning, isEditMyList: false }) },
  { screen: 'EditMyList', title: 'Edit My List', header: ofList({ ...closeWarning, isEditMyList: true }) },
  { screen: 'ListScreen', tab: MyShop },
  { screen: 'InviteFriendsScreen', title: 'Invite Friends', header: ofList() },
  { screen: 'Credits', title: 'My Profile', header: OwnTitle },
  { screen: 'HelpMe', title: 'Help Me' },
  { screen: 'RequestClaimChooseOrder', title: 'Choose Order' },
  { screen: 'ReturnChooseOrder', title: 'Choose Order', header: Indented },
  { screen: 'ReturnChooseProducts', title: 'Choose Products', header: LargeTitle },
  { screen: 'ReturnAndCreditSummary', title: 'Request Summary', header: LargeTitle },
  { screen: 'TellUsMoreScreen' },
  { screen: 'ProductsReviewScreen' },
  { screen: 'DiscoverSubCategories', tab: Discover },
  { screen: 'RequestClaimChooseProducts' },
  { screen: 'RequestClaimTellUsMore' },
  { screen: 'RequestClaimProductReview' },
  { screen: 'RequestClaimSummary' },
  { screen: 'BonusBuyDetail', title: '', ...fromBelow },
  { screen: 'RequestClaimHistory', title: 'Request Claim History' },
  { screen: 'SecureScreen' },
  { screen: 'PaymentChallengeScreen', title: 'Payment Challenge' },
  { screen: 'FullVideoScreen', orientation: 'all' },
  { screen: 'ZoomImageScreen', ...fromBelow },
  { screen: 'DeliveryNotReceivedChooseOrder' },
  { screen: 'OrderDeliveredScreen' },
  { screen: 'ValidateTvLicenceScreen', title: 'Validate TV Licence', header: () => null, ...fromBelow },
  { screen: 'ReturnDetail', title: 'Return Details' },
  { screen: 'ReturnedItems' },
  { screen: 'ViewReturnItems' },
  { screen: 'WalletRefundPaymentMethods' },
  { screen: 'MyReturns', title: 'Credits & Returns', header: OwnTitle },
  { screen: 'DigitalDeliveriesHistory', title: 'Digital Deliveries', header: backTo('My Profile') },
  { screen: 'DigitalOrderDetail' },
  { screen: 'WhoIsThisFor' },
  { screen: 'BillPayments', tab: Home },
  { screen: 'PayAccount' },
  { screen: 'BillsList', title: 'Bill Payments', header: backTo('Bill Payments') },
  { screen: 'AddContact' },
];

/**
 * `headerShown` comes before the spread so that a row can overrule it: `About` sets it to true
 * without a header of its own. `ValidateTvLicenceScreen` has a header function that returns null,
 * so its header counts as shown but draws nothing. `testID` falls back to the screen's name, so
 * `RetryPaymentMethods` keeps its own id and route but gets 'modulePaymentMethods' for tests. The
 * copies made by `screens()` are shallow: the `options` object is shared between calls, so it must
 * not be changed in place.
 */
const configurations = rows.map(
  ({ screen, tab, isInitialRoute, testID = screen, ...options }): ScreenConfiguration => ({
    id: `${MODULE_ID}.${screen}`,
    name: routeOf(screen),
    testID: `module${testID}`,
    component: viewOf(screen),
    bottomTabId: tab,
    isInitialRoute,
    options: { headerShown: !!options.header, ...options },
  }),
);

/** Asked for at every navigation. The records are copies, since the engine adds to them. */
export const screens = () => configurations.map((screen) => ({ ...screen }));
