import type { BonusBuy, ProductResponseItem, WeightRange } from './catalogue';
import type { Coordinates, ServiceOption } from './common';

export interface NimbiStoreContext {
  storeID: string;
  serviceOptionIDs?: ServiceOption[];
  brandPriority?: unknown;
  distanceFromCustomer?: unknown;
  hasCapacity?: unknown;
}

export interface PromotionalParameters {
  isKudoSavingsMember: boolean;
  particularMemberBonusBuyIds: string[];
}

/** Who asks, and where they shop. `userId` is the profile's `uuid`. */
export interface ShopperContext {
  userId?: string;
  location?: Partial<Coordinates>;
  storeContext: NimbiStoreContext[];
}

export interface NewChatRequest extends ShopperContext {
  promotionalParameters: PromotionalParameters;
}

/** An empty `query` without a photo opens the chat. */
export interface ChatCompletionRequest extends NewChatRequest {
  query: string;
  image?: { mime_type: string; data: string };
}

export interface ChatEvaluationRequest {
  chatId: string;
  /** 1 likes the answer, 0 dislikes it. */
  score: 0 | 1;
}

export interface TranscriptionResponse {
  text?: string;
}

export interface Conversation {
  conversationId: string;
  preview: string;
}

export interface ConversationsResponse {
  conversations?: Conversation[];
  data?: Conversation[];
}

/** A line of a recipe. One that can be bought is a whole catalogue item besides. */
export interface RecipeIngredient extends Partial<ProductResponseItem> {
  measurement: string;
  ingredientName: string;
  /** Of a weighed product, as much as the recipe needs. */
  selectedWeightRange?: WeightRange;
  pantry_item?: boolean;
}

export interface Recipe {
  title: string;
  imageUrl: string;
  recipeIngredients: RecipeIngredient[];
  method: string[];
  serveWith?: string[];
  tip?: string;
  prepTime?: string;
  servingSize?: number | string;
}

/** One question with its answer. */
export interface ChatExchange {
  chatId: string;
  humanMessage: string;
  imageThumbnail?: { mimeType: string; data: string };
  nimbiMessage: { chatResponse: string; products?: ProductResponseItem[]; recipes?: Recipe[]; bonusBuys?: BonusBuy[] };
}

export interface ChatHistoryPayload {
  chat_history: ChatExchange[];
}

interface ClosingData {
  chatId: string;
  text?: string;
  bonusBuys?: BonusBuy[];
}

/** The events of a streamed answer. The app also reads other spellings of their fields. */
export type ChatEvent =
  | { event: 'greeting'; data: { message: string } }
  | { event: 'prompt_pills' | 'follow_up_pills'; data: { pills: string[] } }
  | { event: 'chat_history'; data: ChatHistoryPayload }
  | { event: 'stream'; data: { text: string } }
  | { event: 'intermediate_recipe' | 'final_output'; data: ClosingData & { recipe?: Recipe } }
  | { event: 'final_product_output'; data: ClosingData & { products: ProductResponseItem[] } }
  | { event: 'update_cart' | 'cancelled'; data: object };
