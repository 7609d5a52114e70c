export {
  BackButtonArrow,
  BakcArrow,
  ChevronDown,
  ChevronRight,
  ChevronUp,
  Close,
  CloseIcon,
  ExpandedClosedIcon,
  LeftArrowIcon,
  RightArrow,
} from './arrows';
export { AmericanExpress, Mastercard, RCS, StaffCard, VISA } from './bankCards';
export {
  Bike,
  BillingDate,
  Calendar,
  Cart,
  Clock,
  Coin,
  Download,
  Filter,
  SlipsAndSavings,
  SpecialsIcon,
  Tag,
  Wallet,
} from './benefits';
export {
  BalanceConfetti,
  CustomerCard,
  KudoSavimgsCard,
  KudoSavingsCard,
  ManageCard,
  ManagePayments,
  NoSlipsIcon,
  Stopks,
  TestCard,
} from './cards';
export {
  AlertBaseIcon,
  CheckBoxed,
  CloseManageCardModal,
  Info,
  InformationIcon,
  RadioChecked,
  RadioUnchecked,
  SwitchCross,
  SwitchTick,
  Tick,
  UnChecked,
} from './marks';
export { Barcode, KudoSavingsPlus, KudoSavingsPlusFull, KudoSavingsPlusIcon, LeftBanner } from './membership';
export { BrindleVoucherLogo, PurseletIcon } from './vouchers';
