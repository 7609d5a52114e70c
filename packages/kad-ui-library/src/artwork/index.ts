export {
  DARK,
  Defs,
  Drawing,
  type IconProps,
  Line,
  LocalIds,
  Masked,
  type RootProps,
  Shape,
  SizedDrawing,
} from '../icons/drawing';
export { BankCard } from './bankCard';
export { CelebratedCoin } from './celebration';
export { EmptyWallet } from './emptyWallet';
export { KudoPlus } from './kudoPlus';
export * from './lettering/brindle';
export * from './lettering/curavo';
export * from './lettering/kudo';
export * from './lettering/pdf';
export * from './lettering/purselet';
export * from './lines/changes';
export * from './lines/delivery';
export * from './lines/food';
export * from './lines/health';
export * from './lines/messages';
export * from './lines/money';
export * from './lines/papers';
export * from './lines/people';
export * from './lines/pictures';
export * from './lines/places';
export * from './lines/shopping';
export * from './lines/signs';
export * from './lines/sky';
export * from './lines/speech';
export * from './lines/stores';
export { LoyaltyCard, Strips, TiltedCard } from './loyaltyCard';
export { Pharmacist, PharmacistDisc, PharmacistFigure } from './pharmacist';
export { loyaltyCardPicture } from './pictures';
export { PurseletEmblem, PurseletLogo } from './purseletEmblem';
export * from './shapes/arrows';
export * from './shapes/changes';
export * from './shapes/delivery';
export * from './shapes/food';
export * from './shapes/health';
export * from './shapes/messages';
export * from './shapes/money';
export * from './shapes/people';
export * from './shapes/pictures';
export * from './shapes/places';
export * from './shapes/shopping';
export * from './shapes/signs';
export * from './shapes/speech';
export * from './shapes/stores';
export {
  Arrow,
  CheckTile,
  InfoSign,
  KnobCross,
  KnobTick,
  RingedTick,
  RoundCheck,
  TickMark,
} from './signs';
export { Sliders, TillSlip } from './slips';
