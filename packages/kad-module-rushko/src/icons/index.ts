export {
  KudoSavingsIcon,
  MyAccountIcon,
  MyShop,
  OpenWalletIcon,
  OrderIcon,
  PromoAlertsIcon,
  Trolley,
} from './accountIcons';
export { ArrowIcon, ChevronArrow, ChevronDownIcon, ChevronUpIcon, RightArrow } from './arrows';
export {
  KudoSavingsPlusIcon,
  PiggyBank,
  PreviousOrdersIcon,
  PurseletCreditIcon,
  ServiceGuaranteedIcon,
  VoucherIcon,
} from './creditIcons';
export { DigitalDeliveriesIcon } from './DigitalDeliveriesIcon';
export { Cupcake, Drumstick, Stroller, Wine } from './groceries';
export { NimbiChatIcon } from './NimbiChatIcon';
export { BankCardsIcon, HelpIcon, SavedAddressIcon, WalletIcon } from './profileIcons';
export { ReturnIcon, ReturnRefundIcon, ReturnWalletIcon } from './returnIcons';
export {
  AlertBaseIcon,
  CheckBoxed,
  Close,
  Info,
  PaymentCardTick,
  SwitchCross,
  SwitchTick,
  Tick,
  UnChecked,
} from './signs';
export { BasketIcon, DiscoverIcon, HomeIcon, MyShopIcon } from './tabIcons';
export {
  OrdersIcon,
  ReturnCardTrackingIcon,
  ReturnCollectionTrackingIcon,
  ReturnFailedIcon,
  ReturnTrackingIcon,
} from './trackingIcons';
