export { CardLink } from './accessibility/CardLink';
export { focusRing } from './accessibility/focusRing';
export { installKeyboardSupport } from './accessibility/keyboardSupport';
export { selectedState } from './accessibility/selectedState';
export { spokenAs } from './accessibility/spokenAs';
export { TouchRoom } from './accessibility/TouchRoom';
export { Button, type ButtonProps } from './Button';
export { BannerCard, type BannerCardProps } from './card/BannerCard';
export { Chip, type ChipProps } from './card/Chip';
export { InformationCard, type InformationCardProps } from './card/InformationCard';
export { ProfileAvatar, type ProfileAvatarProps } from './card/ProfileAvatar';
export { QuickLink, type QuickLinkProps } from './card/QuickLink';
export { RoundedIconContainer } from './card/RoundedIconContainer';
export { SelecetableImageTile, type SelecetableImageTileProps } from './card/SelecetableImageTile';
export { StatusTag, type StatusTagProps } from './card/StatusTag';
export { Tracker, type TrackerProps } from './card/Tracker';
export { Carousel, type CarouselProps } from './carousel/Carousel';
export { getInsetBorderRadius } from './corners';
export { debounce } from './debounce';
export {
  DEFAULT_FONT_FAMILY,
  DEFAULT_FONT_WEIGHT,
  Fonts,
  getOpenSansFontFamilyForWeight,
  getOpenSansFontWeightForFamily,
  isOpenSansFontFamily,
  normalizeOpenSansFontWeight,
} from './fonts';
export * from './icons';
export { SvgManager } from './icons/SvgManager';
export { svgFiles } from './icons/svgFiles';
export { Checkbox, type CheckboxProps } from './input/Checkbox';
export { ChooseCountry, type ChooseCountryHandle } from './input/ChooseCountry';
export { allCountries } from './input/countries';
export { IdPassportInput, type IdPassportInputProps } from './input/IdPassportInput';
export {
  isSouthAfricanId,
  southAfricanIdDigits,
  validatePassport,
  validateSouthAfricanId,
} from './input/identityNumbers';
export { MobileNumberInput, type MobileNumberInputProps, type MobileNumberValue } from './input/MobileNumberInput';
export {
  type CheckResult,
  callingCodeOf,
  PhoneValidation,
  parsePhoneNumber,
  validatePhoneNumber,
} from './input/phoneNumber';
export { Switch, type SwitchProps } from './input/Switch';
export { TextInput, type TextInputHandle, type TextInputProps } from './input/TextInput';
export { InView } from './list/InView';
export { List, type ListProps, type ListRef } from './list/List';
export { PullToRefresh } from './list/PullToRefresh';
export { createLoop } from './motion/createLoop';
export { startMotion } from './motion/startMotion';
export { useReducedMotion } from './motion/useReducedMotion';
export {
  CuravoOrderOverviewSection,
  type CuravoOrderOverviewSectionProps,
} from './order-overview/CuravoOrderOverviewSection';
export {
  BrindleHyperOrderOverviewSection,
  BrindleOrderOverviewSection,
  type OrderOverviewSectionProps,
} from './order-overview/OrderOverviewSection';
export { getImageUrisToShow, getItemLabel } from './order-overview/orderItems';
export { ForYouBanner, HealthRewardsBadge, OnlineOnlyBanner, VariantsIcon } from './product-card/badges';
export type { ProductCardAccessibility } from './product-card/cardAccessibility';
export type { ProductCardDetails } from './product-card/MainContent';
export type { ProductPrice } from './product-card/PriceDisplay';
export { ProductCard, type ProductCardProps } from './product-card/ProductCard';
export type { ProductCardPill } from './product-card/ProductCardPill';
export { ProductCardEnums } from './product-card/productCardEnums';
export { QuantitySetter, type QuantitySetterProps } from './product-card/QuantitySetter';
export { Skeleton, SkeletonBlock } from './Skeleton';
export { Spacer, type SpacerProps } from './Spacer';
export { dismissingByDrag } from './screen/dismissingByDrag';
export { HeaderBar } from './screen/HeaderBar';
export { ScreenBodyTitle } from './screen/ScreenBodyTitle';
export { ScreenCurvedSubHeader } from './screen/ScreenCurvedSubHeader';
export { ScreenHeader, type ScreenHeaderProps } from './screen/ScreenHeader';
export { ScreenHeaderBar, type ScreenHeaderBarProps } from './screen/ScreenHeaderBar';
export { ScreenSubHeaderContainer } from './screen/ScreenSubHeaderContainer';
export { ScreenWrapper, type ScreenWrapperProps } from './screen/ScreenWrapper';
export { ScrollViewWithFooter, type ScrollViewWithFooterProps } from './screen/ScrollViewWithFooter';
export { FileUploadModal, type FileUploadModalProps } from './sheet/FileUploadModal';
export { Header, type HeaderProps } from './sheet/Header';
export { KadModal, type KadModalProps } from './sheet/KadModal';
export { hasModalLayer, reportModalScreen, subscribeToLayers } from './sheet/layers';
export { ModalLayer } from './sheet/ModalLayer';
export { ModalPresentationStyles } from './sheet/ModalPresentationStyles';
export { OverlayHost, OverlaysContext } from './sheet/OverlayHost';
export { PermissionsBlockedOverlay, type PermissionsBlockedOverlayProps } from './sheet/PermissionsBlockedOverlay';
export { useFocusOnOpening } from './sheet/useFocusOnOpening';
export { useKeyboardHeight } from './sheet/useKeyboardHeight';
export { Touchable } from './Touchable';
export { addPrefix, getSectionTestID } from './testIds';
export { CustomText, type CustomTextProps } from './text/CustomText';
export { EmptyState, type EmptyStateProps } from './text/EmptyState';
export {
  SectionTitle,
  type SectionTitleProps,
  SectionTitleWithLink,
  SectionTitleWithSwitch,
} from './text/SectionTitle';
export { truncate } from './text/truncate';
export { theme } from './theme';
