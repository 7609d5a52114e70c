import { ProfileFeatureFlags } from 'kad-engine/constants';

/** The prefix of the package's routes, registry ids and store entry. */
export const MODULE_ID = 'module-smart-cart';

/** The delivery package, whose product card, basket and slices the assistant uses. */
export const RUSHKO_MODULE_ID = 'kad-module-rushko';

/** Covers the whole of a streamed answer, not only its start. */
export const NIMBI_API_TIMEOUT_MS = 60_000;

/** The labels of suggested products. Nothing uses it yet. */
export const ProductTypes = {
  TOP_UP: 'TOP-UP TIME',
  REGULARS: 'REGULARS',
  PRICE_DROP: 'PRICE DROP',
  NEW: 'SOMETHING NEW',
  OFFER_FOR_YOU: 'OFFER FOR YOU',
  POPULAR: 'POPULAR',
} as const;

/** Nothing uses it yet. */
export const CardSetType = {
  FOLLOW_UP_SET: 'FOLLOW_UP_SET',
  QUALITY_SET: 'QUALITY_SET',
  SETS_DEPLETED: 'SETS_DEPLETED',
} as const;

export const InteractionType = { UNDO: 'UNDO', DISMISS: 'DISMISS', ADD_TO_CART: 'ADD_TO_CART' } as const;

/** Nothing uses it yet. */
export const EIdType = { SAID: 'SAID', PASSPORT: 'PASSPORT' } as const;

export const AnalyticsEventTypes = {
  START_NIMBI: 'start_nimbi',
  SWIPE_DISMISS_NIMBI: 'swipe_dismiss_nimbi',
  CLOSE_NIMBI: 'close_nimbi',
  CHAT_PROMPTS: 'chat_prompts',
  CHAT_STARTED: 'chat_started',
  ADD_ALL_TO_CART_NIMBI_CHAT: 'add_all_to_cart_nimbi_chat',
} as const;

/** The tags under which the delivery package reports what was added from here. */
export const SmartBasketJourney = {
  BASKET_TYPE: 'nimbi_swipe',
  BASKET_JOURNEY: 'nimbi_smartcart',
  PDP_BASKET_JOURNEY: 'nimbi_smartcart_pdp',
  RECIPE_BASKET_JOURNEY: 'nimbi_recipe',
  NIMBI_CHAT_JOURNEY: 'nimbi_chat',
} as const;

/** Nothing uses it yet. */
export const SmartBasketSounds = { CART_SOUND: 'cart.wav', DISMISS_SOUND: 'dismiss.wav' } as const;

export const FeatureFlags = { NIMBI_SMART_SUGGESTIONS: ProfileFeatureFlags.NimbiSmartSuggestions } as const;

export const RecordingStatus = {
  Idle: 'idle',
  Requesting: 'requesting',
  Recording: 'recording',
  Processing: 'processing',
  Transcribing: 'transcribing',
} as const;
export type RecordingStatus = (typeof RecordingStatus)[keyof typeof RecordingStatus];
