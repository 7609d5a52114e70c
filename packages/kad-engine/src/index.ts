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
export { type AddressPredictionDescription, MapsApi as MapApi } from './address/MapsApi';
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
export { AuthAPI } from './calls/AuthAPI';
export {
  getAppKey,
  getAppKeyWhenReady,
  getAuthApiKey,
  getAuthApiKeyWhenReady,
  loadAppConfig,
  waitForAppConfig,
} from './calls/appKeys';
export { getBFFCiamToken, getCiamAccessToken } from './calls/clientToken';
export { findFeatureFlagValue } from './calls/featureFlags';
export { getLiveAccessToken } from './calls/getLiveAccessToken';
export { makeApiCall } from './calls/makeApiCall';
export { makeAuthApiCall } from './calls/makeAuthApiCall';
export { failureText, handleApiError, handleApiSuccess } from './calls/results';
export { isTokenExpiredOrExpiringSoon } from './calls/tokenExpiry';
export type * from './calls/types';
export { useFeatureFlag } from './calls/useFeatureFlag';
export { useSendOnce } from './calls/useSendOnce';
export { waitForEvent } from './calls/waitForEvent';
export { CameraError } from './camera/CameraError';
export { DEFAULT_CAMERA_CONFIG } from './camera/pickerOptions';
export { useCamera } from './camera/useCamera';
export { useIsConnected } from './connectivity/useIsConnected';
export * from './constants';
export type * from './contract';
export { setAppEffectDebug } from './core/AppEffect';
export { engine } from './core/globalEngine';
export { lazyScreen } from './core/lazyScreen';
export { getComponentFromRegistry, getNimbiButton, getSmartCart } from './core/registryLookups';
export {
  getListOfAllScreenNames,
  getScreensWidgets,
  mapProfileLinksToAccordionItems,
  mapScreensToTabs,
} from './core/screenAssembly';
export { generateTestId } from './core/testIds';
export { rememberCustomer } from './customer/rememberCustomer';
export { signOut, whenSigningOut } from './customer/signOut';
export { useIsAuthenticated } from './customer/useIsAuthenticated';
export { useProfile } from './customer/useProfile';
export { getCurrentDate } from './dates';
export { SocketExplorer } from './debug/SocketExplorer';
export { logger } from './diagnostics/logger';
export { ask } from './dialogs/ask';
export { KadModal } from './dialogs/KadModal';
export { showFailure } from './dialogs/showFailure';
export { FileError } from './files/FileError';
export { BYTES_PER_MB, bytesToMB, exceedsSizeLimitMB } from './files/megabytes';
export { readFileAsBase64 } from './files/readFileAsBase64';
export { type SaveFileToDeviceParams, saveFileToDevice } from './files/saveFileToDevice';
export { shareAuthedFile } from './files/shareAuthedFile';
export { DEFAULT_FILE_CONFIG, useFile } from './files/useFile';
export { CloseIcon } from './icons/CloseIcon';
export { MyShoppingIcon, ProfileIcon } from './icons/profileIcons';
export { SvgManager } from './icons/SvgManager';
export { WarningIcon } from './icons/statusIcons';
export { isExternalLink, openExternalUrl } from './links/externalLinks';
export { callPharmacy, callPhoneNumber } from './links/phoneCalls';
export { requestInAppReview } from './links/requestInAppReview';
export { useCallHelpCenter } from './links/useCallHelpCenter';
export { handshakeLoader } from './loader/handshakeLoader';
export { LoadingDrawing } from './loader/LoadingDrawing';
export { withLoader } from './loader/withLoader';
export { useLocation } from './location/useLocation';
export { useLocationPermission } from './location/useLocationPermission';
export { useSettings } from './location/useSettings';
export { isSubscriptionActive } from './loyalty/isSubscriptionActive';
export { KudoSavingsPlusAPI } from './loyalty/loyaltyApi';
export { useDataRefresh } from './loyalty/useDataRefresh';
export { useKudoSavingsProfile } from './loyalty/useKudoSavingsProfile';
export type { EngineMapProps as MapProps } from './map/EngineMap';
export { LazyMap as Map } from './map/LazyMap';
export { DocumentPage } from './markdown/DocumentPage';
export type { HelpCategoryParams } from './markdown/helpCategory';
export { Markdown } from './markdown/Markdown';
export type { MarkdownRule, MarkdownRules, MarkdownStyles } from './markdown/MarkdownView';
export { RenderMarkdownRules } from './markdown/RenderMarkdownRules';
export { useMarkdown } from './markdown/useMarkdown';
export { navigationRef } from './navigation/navigationRef';
export { safeNavigate, safePush } from './navigation/safeNavigate';
export { TabButton } from './navigation/TabButton';
export { CaptureOtp, type CaptureOtpRef } from './otp/CaptureOtp';
export { useOtp } from './otp/useOtp';
export type { BarcodeScannerProps } from './scanner/BarcodeScanner';
export { LazyBarcodeScanner as BarcodeScanner } from './scanner/LazyBarcodeScanner';
export { ReconnectingWebSocket } from './socket/ReconnectingWebSocket';
export { appLifecycle, webSocketStatus } from './socket/status';
export { useWebSocketListener } from './socket/useWebSocketListener';
export { type WebSocketMessage, webSocketManager } from './socket/webSocketManager';
export type { LoyaltyCard, LoyaltyEntitlement, UserProfile } from './store/auth';
export { getStore } from './store/holder';
export { useStoreActions, useStoreDispatch, useStoreState } from './store/hooks';
export type { IStoreActions, IStoreState } from './store/model';
export { SecureStorage, Storage } from './store/storages';
export { checkPermissionsAndUpdateStoreSlice } from './store/storeUpdates';
export type { ModalConfig, ToastyConfig } from './store/ui';
export type { UniversalPopUp } from './store/universalPopUps';
export { containsIgnoreCase, escapeRegex } from './text/matching';
export { getFormattedAmount } from './text/money';
export { announceMessage, setAccessibilityFocus } from './text/speech';
export { pluralize, toTimeString } from './text/wording';
export { useServiceTicket } from './tickets/useServiceTicket';
export { CouldNotLoad } from './ui/CouldNotLoad';
export { Emblem } from './ui/Emblem';
export { QuietPage } from './ui/QuietPage';
export { unbuilt } from './unbuilt';
