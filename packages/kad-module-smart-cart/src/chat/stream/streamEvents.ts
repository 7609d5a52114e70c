/*
 * Translates a parsed event into a union that the reducer can switch on. The name decides first;
 * for `stream` and `final_output` the payload then settles whether it is products, text, a recipe
 * or a plain ending. Unfamiliar names and unusable data become `unknown`.
 */
import { getList, getObject, isPayload, isText, type Payload, valuesAt } from '../../service/payload';
import type { NimbiSseEvent } from './parseSse';

/**
 * The order is the precedence: `textOf` takes the first text it meets, even an empty one, and
 * looks no further.
 */
const STREAM_TEXT_KEYS = [
  'chat_response',
  'chatResponse',
  'message',
  'text',
  'content',
  'delta',
  'output_text',
  'output',
  'stream_response',
];

export type NimbiStreamEvent =
  | { type: 'greeting' | 'chat_history' | 'products' | 'final' | 'update_cart'; payload: Payload }
  | { type: 'recipe'; payload: Payload; phase: 'intermediate' | 'final' }
  | { type: 'text_delta'; text: string }
  | { type: 'prompt_pills' | 'follow_up_pills'; pills: string[] }
  | { type: 'cancelled' | 'unknown' };

/** Untrimmed: the blanks between two pieces belong to one of them. */
export const textOf = (payload: Payload) => valuesAt(payload, STREAM_TEXT_KEYS).find(isText) ?? '';

export const pillsOf = (data: unknown) => getList(data, ['pills']).filter(isText);

export function normalizeNimbiSseEvent({ event, data }: NimbiSseEvent): NimbiStreamEvent {
  const name = event.trim().toLowerCase();
  // Stands before the payload check because the data may be plain text, such as `stop`.
  if (name === 'cancelled') return { type: name };
  // Also before that check, as the pills may come as a bare list. Entries that are not text are
  // dropped.
  if (name === 'follow_up_pills')
    return { type: name, pills: Array.isArray(data) ? data.filter(isText) : pillsOf(data) };

  const payload = getObject(data);
  if (!payload) return { type: 'unknown' };
  switch (name) {
    case 'greeting':
    case 'chat_history':
    case 'update_cart':
      return { type: name, payload };
    case 'prompt_pills':
      return { type: name, pills: pillsOf(payload) };
    case 'stream':
      // An event with both products and text counts as products. Its text is not lost, since the
      // reducer merges the text of product payloads too.
      if (getList(payload, ['products']).length > 0) return { type: 'products', payload };
      return textOf(payload) ? { type: 'text_delta', text: textOf(payload) } : { type: 'unknown' };
    case 'intermediate_recipe':
      return { type: 'recipe', payload, phase: 'intermediate' };
    case 'final_product_output':
      return { type: 'products', payload };
    case 'final_output':
      return isRecipe(payload) ? { type: 'recipe', payload, phase: 'final' } : { type: 'final', payload };
    default:
      return { type: 'unknown' };
  }
}

function isRecipe(payload: Payload) {
  if (isPayload(payload.recipe) || getList(payload, ['recipes']).length > 0) return true;
  // A name alone is not enough: `{ title: 'Soup' }` is a plain ending, while an added
  // `ingredients: []` makes it a recipe, as an empty list counts.
  return (
    valuesAt(payload, ['recipeName', 'title', 'name']).some(isText) &&
    valuesAt(payload, ['recipeIngredients', 'ingredients', 'recipeSteps', 'steps', 'instructions']).some(Array.isArray)
  );
}
