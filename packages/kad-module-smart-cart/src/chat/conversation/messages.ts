/*
 * Defines the messages of the chat and the helpers that read their blocks or return new arrays of
 * them, leaving the given ones unchanged. Changed text keeps its place, while a new recipe or
 * products block replaces the former one and goes to the end.
 */
import type { Product } from '../../delivery/products';
import type { NimbiRecipeCard } from '../../recipe/extractRecipe';

export type NimbiChatBlock =
  | { type: 'text'; text: string }
  | { type: 'recipe'; recipe: NimbiRecipeCard }
  | { type: 'products'; products: Product[] };

export interface NimbiChatMessage {
  id: string;
  role: 'user' | 'nimbi';
  blocks: NimbiChatBlock[];
  imageUri?: string;
  /** The service's id of an answer, under which it is liked and its recipe downloaded. */
  feedbackChatId?: string;
}

export const getTextBlockValue = (message?: NimbiChatMessage) =>
  message?.blocks.find((block) => block.type === 'text')?.text ?? '';

/**
 * Blank text does not count; a card does, whatever it holds.
 */
export const hasVisibleMessageContent = ({ blocks }: NimbiChatMessage) =>
  blocks.some((block) => block.type !== 'text' || block.text.trim());

/**
 * Without a text block yet, the text goes in front of cards that came earlier.
 */
export function upsertTextBlock(blocks: NimbiChatBlock[], text: string): NimbiChatBlock[] {
  const old = blocks.find(({ type }) => type === 'text');
  return old
    ? blocks.map((block) => (block === old ? { type: 'text', text } : block))
    : [{ type: 'text', text }, ...blocks];
}

export const appendRecipeBlock = (blocks: NimbiChatBlock[], recipe: NimbiRecipeCard): NimbiChatBlock[] => [
  ...blocks.filter(({ type }) => type !== 'recipe'),
  { type: 'recipe', recipe },
];

/**
 * An empty list takes the former products block away.
 */
export function appendProductsBlock(blocks: NimbiChatBlock[], products: Product[]): NimbiChatBlock[] {
  const others = blocks.filter(({ type }) => type !== 'products');
  return products.length > 0 ? [...others, { type: 'products', products }] : others;
}
