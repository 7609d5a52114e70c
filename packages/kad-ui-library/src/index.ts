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
export { findCountries } from './input/countries';
export { IdPassportInput, type IdPassportInputProps } from './input/IdPassportInput';
export { validatePassport, validateSouthAfricanId } from './input/identityNumbers';
export { MobileNumberInput, type MobileNumberInputProps, type MobileNumberValue } from './input/MobileNumberInput';
export { type CheckResult, PhoneValidation, parsePhoneNumber, validatePhoneNumber } from './input/phoneNumber';
export { Switch, type SwitchProps } from './input/Switch';
export { TextInput, type TextInputHandle, type TextInputProps } from './input/TextInput';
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
export type { ProductCardDetails } from './product-card/MainContent';
export type { ProductPrice } from './product-card/PriceDisplay';
export { ProductCard, type ProductCardProps } from './product-card/ProductCard';
export type { ProductCardPill } from './product-card/ProductCardPill';
export { ProductCardEnums } from './product-card/productCardEnums';
export { QuantitySetter, type QuantitySetterProps } from './product-card/QuantitySetter';
export type { ProductCardAccessibility } from './product-card/readsAsOne';
export { Spacer, type SpacerProps } from './Spacer';
export { ScreenBodyTitle } from './screen/ScreenBodyTitle';
export { ScreenCurvedSubHeader } from './screen/ScreenCurvedSubHeader';
export { ScreenHeader, type ScreenHeaderProps } from './screen/ScreenHeader';
export { ScreenHeaderBar, type ScreenHeaderBarProps } from './screen/ScreenHeaderBar';
export { ScreenSubHeaderContainer } from './screen/ScreenSubHeaderContainer';
export { ScreenWrapper, type ScreenWrapperProps } from './screen/ScreenWrapper';
export { FileUploadModal, type FileUploadModalProps } from './sheet/FileUploadModal';
export { Header, type HeaderProps } from './sheet/Header';
export { useHandOver } from './sheet/handOver';
export { KadModal, type KadModalProps } from './sheet/KadModal';
export { ModalPresentationStyles } from './sheet/ModalPresentationStyles';
export { PermissionsBlockedOverlay, type PermissionsBlockedOverlayProps } from './sheet/PermissionsBlockedOverlay';
export { startMotion } from './startMotion';
export { addPrefix, getSectionTestID } from './testIds';
export { CustomText, type CustomTextProps } from './text/CustomText';
export { EmptyState } from './text/EmptyState';
export {
  SectionTitle,
  type SectionTitleProps,
  SectionTitleWithLink,
  SectionTitleWithSwitch,
} from './text/SectionTitle';
export { truncate } from './text/truncate';
export { type Theme, theme } from './theme';
