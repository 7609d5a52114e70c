export type { AddressPredictionDescription } from 'kad-contracts/maps';
export { addBreadcrumb, captureException, getErrorMessage, withSpan } from 'kad-platform/crash-reporting';
export {
  DEFAULT_FONT_FAMILY,
  DEFAULT_FONT_WEIGHT,
  Fonts,
  getOpenSansFontFamilyForWeight,
  getOpenSansFontWeightForFamily,
  isOpenSansFontFamily,
  normalizeOpenSansFontWeight,
  theme,
} from 'kad-ui-library';
export { MapsApi as MapApi } from './address/MapsApi';
export { type AddressSearchProps, useAddressSearch } from './address/useAddressSearch';
export { GamAd } from './ads/GamAd';
export { routeAdDestination } from './ads/routeAdDestination';
export {
  handleCartEventTracking,
  handleOnboardingEventTracking,
  handleOpenAppEventTracking,
  trackAnalyticsEvent,
  withEventTracking,
} from './analytics/trackAnalyticsEvent';
export { trackSponsoredProductEvent } from './analytics/trackSponsoredProductEvent';
export { getAuthHeadersFor, isConfiguredOrigin } from './calls/authHeaders';
export { getAppKey, getAuthApiKey } from './calls/config/appKeys';
export { findFeatureFlagValue, lastKnownFlag } from './calls/config/featureFlags';
export {
  getAppKeyWhenReady,
  getAuthApiKeyWhenReady,
  loadAppConfig,
  waitForAppConfig,
} from './calls/config/loadAppConfig';
export { useFeatureFlag } from './calls/config/useFeatureFlag';
export { FAQ_BASE_URL } from './calls/endpoints';
export { bearer } from './calls/headers';
export { makeApiCall, makeQueryCall } from './calls/makeApiCall';
export { makeAuthApiCall } from './calls/makeAuthApiCall';
export {
  failureText,
  handleApiError,
  handleApiSuccess,
  hasTimedOut,
  isRequestCanceled,
  notSent,
} from './calls/results';
export { getBFFCiamToken, getCiamAccessToken } from './calls/tokens/clientToken';
export { getLiveAccessToken } from './calls/tokens/liveToken';
export { isTokenExpiredOrExpiringSoon } from './calls/tokens/tokenExpiry';
export type * from './calls/types';
export { CameraError, isPermissionError } from './camera/CameraError';
export { DEFAULT_CAMERA_CONFIG } from './camera/pickerOptions';
export { useCamera } from './camera/useCamera';
export { useIsConnected } from './connectivity/useIsConnected';
export * from './constants';
export { AuthenticatedImage } from './content/AuthenticatedImage';
export type { EngineWebViewProps as WebViewProps } from './content/EngineWebView';
export { AddCardPage, HtmlText, PdfView, WebView } from './content/lazyViews';
export { useAuthenticatedSource } from './content/useAuthenticatedSource';
export type * from './contract';
export { setAppEffectDebug } from './core/AppEffect';
export { type Feature, FeaturePackage } from './core/FeaturePackage';
export { engine } from './core/globalEngine';
export { lazyScreen, lazyView } from './core/lazyScreen';
export {
  getComponentFromRegistry,
  getMethodFromRegistry,
  getNimbiButton,
  getSmartCart,
  registerMethods,
} from './core/registryLookups';
export {
  getListOfAllScreenNames,
  getScreensWidgets,
  mapProfileLinksToAccordionItems,
  mapScreensToTabs,
} from './core/screenAssembly';
export { generateTestId } from './core/testIds';
export { AuthAPI } from './customer/AuthAPI';
export { CommunicationAPI } from './customer/CommunicationAPI';
export { findConsent, TermsTemplates, userHasAcceptedTermsAndConditions } from './customer/consents';
export { endsAtSignOut, type Step } from './customer/endsAtSignOut';
export { loadIdentityProfile } from './customer/identityProfile';
export { rememberCustomer } from './customer/rememberCustomer';
export { signOut, whenSigningOut } from './customer/signOut';
export { useIsAuthenticated } from './customer/useIsAuthenticated';
export { useProfile } from './customer/useProfile';
export { SocketExplorer } from './debug/SocketExplorer';
export { logger } from './diagnostics/logger';
export { scrubSensitiveData } from './diagnostics/scrub';
export { ask } from './dialogs/ask';
export { followPopUp } from './dialogs/followPopUp';
export { KadModal } from './dialogs/KadModal';
export { showFailure } from './dialogs/showFailure';
export { FileError } from './files/FileError';
export { fileNameFor } from './files/fileName';
export { BYTES_PER_MB, bytesToMB, exceedsSizeLimitMB } from './files/megabytes';
export { readFileAsBase64 } from './files/readFileAsBase64';
export { type SaveFileToDeviceParams, saveFileToDevice } from './files/saveFileToDevice';
export { shareAuthedFile } from './files/shareAuthedFile';
export { SHARE_FOLDER } from './files/sharedFiles';
export { DEFAULT_FILE_CONFIG, useFile } from './files/useFile';
export { CloseIcon } from './icons/CloseIcon';
export { MyShoppingIcon, ProfileIcon } from './icons/profileIcons';
export { SvgManager } from './icons/SvgManager';
export { WarningIcon } from './icons/statusIcons';
export { isExternalLink, openExternalUrl, openLinkIfAllowed } from './links/externalLinks';
export { openPermissionSettings } from './links/openPermissionSettings';
export { callPharmacy, callPhoneNumber } from './links/phoneCalls';
export { requestInAppReview } from './links/requestInAppReview';
export { shareText } from './links/shareText';
export { useCallHelpCenter } from './links/useCallHelpCenter';
export { handshakeLoader } from './loader/handshakeLoader';
export { LoadingDrawing } from './loader/LoadingDrawing';
export { usePageLoader } from './loader/usePageLoader';
export { startLoaderTask, withLoader } from './loader/withLoader';
export { afterFirstPage, awaitFirstPage, reportFirstPage, useIsFirstPageShown } from './loading/firstPage';
export { joinLoads, type Load } from './loading/joinLoads';
export { latestOnly } from './loading/latestOnly';
export { limitWait } from './loading/limitWait';
export { useDebounced } from './loading/useDebounced';
export { useLoad } from './loading/useLoad';
export { usePagedLoad } from './loading/usePagedLoad';
export { useSendOnce } from './loading/useSendOnce';
export { retryFailedLoads, withRetries } from './loading/withRetries';
export { useLocation } from './location/useLocation';
export { useLocationPermission } from './location/useLocationPermission';
export { useSettings } from './location/useSettings';
export { arePromoCodesEnabled } from './loyalty/arePromoCodesEnabled';
export { isSubscriptionActive } from './loyalty/isSubscriptionActive';
export { EntitlementsAPI, KudoSavingsPlusAPI, LifeTimeSavingsAPI } from './loyalty/loyaltyApi';
export { keepEntitlements, loadEntitlements, loadPaidTier } from './loyalty/paidTier';
export { useDataRefresh } from './loyalty/useDataRefresh';
export { useKudoSavingsProfile } from './loyalty/useKudoSavingsProfile';
export { userHasInactiveOrNoLoyaltyCards } from './loyalty/userHasInactiveOrNoLoyaltyCards';
export { LazyMap as Map } from './map/LazyMap';
export { DocumentPage } from './markdown/DocumentPage';
export { categoryOf, type HelpCategoryParams } from './markdown/helpCategory';
export { Markdown } from './markdown/Markdown';
export type { MarkdownRule, MarkdownRules, MarkdownStyles } from './markdown/MarkdownView';
export type { MarkdownNode } from './markdown/markdownTree';
export { RenderMarkdownRules } from './markdown/RenderMarkdownRules';
export { useMarkdown } from './markdown/useMarkdown';
export { areTabsInFront, getCurrentRouteName, hasOpenForm } from './navigation/currentRoute';
export { navigationRef } from './navigation/navigationRef';
export { openFromOutside } from './navigation/openFromOutside';
export { optionalText, requiredText } from './navigation/outsideParams';
export type {
  AppNavigation,
  Route,
  RouteName,
  Routes,
  RoutesOf,
  ScreenProps,
} from './navigation/routes';
export { safeNavigate, safePush } from './navigation/safeNavigate';
export { screenHeader } from './navigation/screenHeader';
export type { ScreenRow, ScreenRows } from './navigation/screenRows';
export { TabButton } from './navigation/TabButton';
export { useHoldBack } from './navigation/useHoldBack';
export { CaptureOtp, type CaptureOtpRef } from './otp/CaptureOtp';
export { pinFailureText } from './otp/pinFailure';
export { useOtp } from './otp/useOtp';
export { usePinVerdict } from './otp/usePinVerdict';
export { isScreenFree, whenScreenIsFree } from './overlays/screenIsFree';
export { LazyBarcodeScanner as BarcodeScanner } from './scanner/LazyBarcodeScanner';
export { ReconnectingWebSocket } from './socket/ReconnectingWebSocket';
export { appLifecycle, webSocketStatus } from './socket/status';
export { useWebSocketListener } from './socket/useWebSocketListener';
export { type WebSocketMessage, webSocketManager } from './socket/webSocketManager';
export type { UserProfile } from './store/auth';
export { getStore } from './store/holder';
export { useStoreActions, useStoreDispatch, useStoreState } from './store/hooks';
export type { IStoreActions, IStoreState } from './store/model';
export { SecureStorage, Storage } from './store/storages';
export { checkPermissionsAndUpdateStoreSlice } from './store/storeUpdates';
export type { ModalConfig, ToastyConfig } from './store/ui';
export type { UniversalPopUp } from './store/universalPopUps';
export * from './text';
export { announceMessage, setAccessibilityFocus } from './text/speech';
export { ServiceTicketAPI } from './tickets/ticketApi';
export { useServiceTicket } from './tickets/useServiceTicket';
export * from './time';
export { showToast } from './toasts/showToast';
export { CouldNotLoad } from './ui/CouldNotLoad';
export { Emblem } from './ui/Emblem';
export { FocusAwareStatusBar } from './ui/FocusAwareStatusBar';
export { MessagePage } from './ui/MessagePage';
export { defineWrite, lookIn, type WriteFailure, type WriteOutcome } from './writes/defineWrite';
export { useWrite } from './writes/useWrite';
export { fireAndForget, type UnsentWrite, writeCall, writeCallWithRefresh } from './writes/writeCall';
export { wasNotDone, writeFailureText } from './writes/writeFailureText';
