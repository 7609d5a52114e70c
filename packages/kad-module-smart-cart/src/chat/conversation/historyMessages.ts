/*
 * Turns a stored conversation into the messages the chat shows. Each entry yields up to two, the
 * user's question and the answer to it, in the stored order. Fields are looked up under several
 * spellings, and the caller's `mapProducts` turns raw products into the shown ones. In an answer
 * the text comes first, then the recipe, then the products.
 */
import type { BonusBuys, Product } from '../../delivery/products';
import { extractRecipeCardPayload } from '../../recipe/extractRecipe';
import { extractBonusBuys } from '../../service/nestedPayloads';
import { getList, getObject, getString, isPayload, type Payload } from '../../service/payload';
import { appendProductsBlock, type NimbiChatBlock, type NimbiChatMessage } from './messages';

interface History {
  payload: unknown;
  mapProducts(products: Payload[], bonusBuys?: BonusBuys): Product[];
}

/** A stored conversation as the chat shows it. */
export function mapNimbiChatHistoryToMessages({ payload, mapProducts }: History): NimbiChatMessage[] {
  const entries = getList(payload, ['chat_history', 'chatHistory', 'ChatHistory']).filter(isPayload);
  return entries.flatMap((entry, position) => {
    // The position is counted after entries that are no payloads were dropped: behind a leading
    // null, the first real entry is still `history-0`.
    const chatId = getString(entry, ['chatId', 'ChatId']) || `history-${position}`;
    const reply = getObject(entry.nimbiMessage) ?? getObject(entry.NimbiMessage);
    // The narrowest source wins: the reply's own bonus buys, else the entry's, else those of the
    // whole payload.
    const bonusBuys = [reply, entry, payload].map(extractBonusBuys).find(Boolean);
    const recipe = extractRecipeCardPayload({ recipes: getList(reply, ['recipes', 'Recipes']), bonusBuys });
    const products = mapProducts(getList(reply, ['products', 'Products']).filter(isPayload), bonusBuys);

    const answer = textBlocksOf(reply, ['chatResponse', 'ChatResponse', 'message']);
    if (recipe) answer.push({ type: 'recipe', recipe });
    const pair: NimbiChatMessage[] = [
      {
        id: `${chatId}-user`,
        role: 'user',
        blocks: textBlocksOf(entry, ['humanMessage', 'HumanMessage']),
        imageUri: photoOf(entry.imageThumbnail),
      },
      { id: `${chatId}-nimbi`, role: 'nimbi', blocks: appendProductsBlock(answer, products), feedbackChatId: chatId },
    ];
    // A question without an answer thus leaves the user's message alone, and a photo without text
    // is enough to keep it.
    return pair.filter(({ blocks, imageUri }) => blocks.length > 0 || imageUri);
  });
}

function textBlocksOf(source: unknown, keys: string[]): NimbiChatBlock[] {
  const text = getString(source, keys);
  return text ? [{ type: 'text', text }] : [];
}

function photoOf(thumbnail: unknown) {
  const mimeType = getString(thumbnail, ['mimeType', 'mime_type', 'MimeType']);
  const data = getString(thumbnail, ['data', 'Data']);
  return mimeType && data ? `data:${mimeType};base64,${data}` : undefined;
}
