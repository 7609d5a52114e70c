import type { NewChatRequest } from './assistant';
import type { BonusBuy, ProductResponseItem } from './catalogue';

/** The end of a follow-up set is shown inside the deck; that of a quality set closes it. */
export type CardSetType = 'FOLLOW_UP_SET' | 'QUALITY_SET' | 'SETS_DEPLETED';

export interface RecommendationsRequest extends NewChatRequest {
  /** For the first page: where to resume, counted from 1 among the unswiped cards of the list last served. */
  lastCardPos?: number;
}

export interface Recommendation {
  cardId: string;
  cardSetType: CardSetType;
  /** A key of `cardStyles`. */
  label: string;
  productMetadata: ProductResponseItem;
}

export interface NimbiCardStyle {
  /** A key of `cardIcons`. */
  iconRef?: string;
  labelText?: string;
  gradient?: { colors?: string[]; angle?: number };
  textColor?: string;
}

/** One page of the day's suggestions. The first page without cards ends them. */
export interface NimbiRecommendation {
  recommendations?: Recommendation[];
  session?: { cardsRemaining: number };
  cardStyles?: Record<string, NimbiCardStyle>;
  /** SVG texts. */
  cardIcons?: Record<string, string>;
  bonusBuys?: BonusBuy[];
}

export interface NimbiInteraction {
  action: { cardId: string; type: 'UNDO' | 'DISMISS' | 'ADD_TO_CART' };
  userId?: string;
}
