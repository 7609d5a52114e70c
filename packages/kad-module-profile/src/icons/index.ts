export {
  AlertBaseIcon,
  CameraIcon,
  DeleteIcon,
  EditIcon,
  EditPenIcon,
  GetStarted,
  LineIcon,
  LogoutIcon,
  Message,
  PencilIcon,
  Phone,
  ProfileAltIcon,
  ProfileIcon,
  SettingsIcon,
  Share,
  Wallet,
} from './account';
export { Frame, Halal, Kosher, Organic, Vegan, Vegetarian } from './badges';
export { PartnerCounterLogoA, PartnerCounterLogoB, PartnerCounterLogoC, RushkoBag, Tixora } from './counters';
export {
  Bag,
  Basket,
  Bike,
  NewFeatures,
  OperatingHours,
  ReplacementsAndBackups,
  SearchIcon,
  VoiceNoResults,
  VoiceSearchIcon,
} from './help';
export { ActiveLocation, CurrentLocation, Directions, DisabledLocation, LocationPin } from './location';
export { KudoIcon, KudoSavingsIcon, KudoSavingsPlusIcon, Kudosavings, KudosavingsPlusIcon } from './loyalty';
export {
  ArrowChevron,
  ArrowIcon,
  ArrowRight,
  BackButtonArrow,
  ChevronRight,
  Close,
  CloseIcon,
  CloseSearch,
  DropdownClose,
  DropdownOpen,
  LeftArrow,
  RightArrow,
  SolidCloseIcon,
} from './navigation';
export {
  AlertIcon,
  CommunicationIcon,
  EmptySwitchIcon,
  NotificationIcon,
  PromoAlertsIcon,
  SwitchCross,
  SwitchTick,
  SwitchTickWhite,
  Tick,
} from './preferences';
export {
  Brindle,
  BrindleFoods,
  BrindleHyper,
  BrindleIcon,
  BrindleOutdoor,
  Curavo,
  Hearthway,
  Tinytot,
  Vintry,
} from './storeBrands';
export { AvailableAtStoreIcon, Download, Leaflet, MyShop, Store, StoreFacilitiesIcon, View } from './stores';
