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
} from '../icons/root';
export { CelebratedCoin } from './celebration';
export { EmptyWallet } from './emptyWallet';
export { KudoPlus } from './kudoPlus';
export * as lines from './lines';
export { LoyaltyCard, Strips, TiltedCard } from './loyaltyCard';
export * as outlines from './outlines';
export { loyaltyCardPicture } from './pictures';
export { PurseletEmblem } from './purseletEmblem';
export { Arrow, CheckTile, InfoSign, KnobCross, KnobTick, RoundCheck, TickMark } from './signs';
export * as wordmarks from './wordmarks';
