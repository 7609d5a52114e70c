export { BackArrow, BackButtonArrow, ChevronRight, ChevronToSlips, RightArrow, RightArrowIcon } from './arrows';
export { ArrowUpIcon, NimbiChatIcon, VoiceIcon } from './assistant';
export { BrindleHyperLogo, BrindleLogo } from './brindleLogos';
export { CuravoLogo, CuravoLogoAlt } from './curavoLogos';
export { BagIcon, OneDayTruck, SixtyMinScooter, StarIcon } from './delivery';
export {
  AddIcon,
  AlertBaseIcon,
  CheckBoxed,
  Close,
  CurrentLocationIcon,
  EyeIcon,
  Info,
  LocationIcon,
  RadioChecked,
  RadioUnchecked,
  RoundCloseIcon,
  SearchIcon,
  SubtractIcon,
  SwitchCross,
  SwitchTick,
  Tick,
  UnChecked,
} from './form';
export {
  BalanceConfetti,
  Barcode,
  Download,
  Downloaded,
  Filter,
  ManageCard,
  NoSlipsIcon,
  SavedKSAmount,
  Separator,
  SlipsAndSavings,
  SwipedKSCard,
} from './loyaltyArt';
export {
  BrKSCustomerCard,
  CustomerCard,
  KudoSavingsCard,
  SVGComponent,
  TestCard,
  TmKSCustomerCard,
  TollmarkThemeCard,
} from './loyaltyCards';
export {
  ApproveIcon,
  CloseIcon,
  CuravoShieldLine,
  CuravoShieldShaded,
  DeclineIcon,
  EditIcon,
  MagnifyingGlassWithPlusIcon,
  MedicineIcon,
  OpenLinkIcon,
  PendingIcon,
  ScriptInReviewIcon,
  ScriptLineIcon,
  ScriptSubmittedIcon,
} from './pharmacy';
export {
  AddPhotoCameraIcon,
  CameraDisabled,
  ImageLibraryIcon,
  OverlayCloseIcon,
  PdfDocumentIcon,
  TrashIcon,
} from './upload';
