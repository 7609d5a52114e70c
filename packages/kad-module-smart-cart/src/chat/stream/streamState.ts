/*
 * Folds the events of one answer, in order of arrival, into a single state. Each event is
 * normalised, `changesBy` works out the fields it changes from the state so far, and these are
 * assigned before the next event is looked at. The result can be passed back as `before`, so an
 * answer may be reduced piece by piece.
 */
import type { BonusBuys } from '../../delivery/products';
import { extractBonusBuys } from '../../service/nestedPayloads';
import { isText, type Payload } from '../../service/payload';
import type { NimbiSseEvent } from './parseSse';
import { type NimbiStreamEvent, normalizeNimbiSseEvent, textOf } from './streamEvents';

/** What the events of one answer build up. */
interface NimbiStreamState {
  streamedText: string;
  followUpPills: string[];
  chatHistoryPayload?: Payload;
  latestRecipePayload?: Payload;
  productPayload?: Payload;
  productBonusBuys?: BonusBuys;
  finalPayload?: Payload;
  latestFeedbackChatId?: string;
  cartUpdated?: boolean;
  isCancelled?: boolean;
}

export const EMPTY_STREAM: NimbiStreamState = { streamedText: '', followUpPills: [] };

export function reduceNimbiStreamEvents(events: NimbiSseEvent[], before = EMPTY_STREAM): NimbiStreamState {
  // Working on a copy leaves the caller's state and the shared `EMPTY_STREAM` unchanged.
  const state = { ...before };
  for (const event of events) Object.assign(state, changesBy(normalizeNimbiSseEvent(event), state));
  return state;
}

function changesBy(event: NimbiStreamEvent, state: NimbiStreamState): Partial<NimbiStreamState> {
  const withTextOf = (payload: Payload) => ({ streamedText: mergeClosingText(state.streamedText, textOf(payload)) });
  const closedBy = (payload: Payload) => {
    const chatId = payload.chatId ?? payload.chat_id;
    // A missing or empty id keeps the one an earlier event brought.
    const latestFeedbackChatId = (isText(chatId) && chatId) || state.latestFeedbackChatId;
    return { ...withTextOf(payload), finalPayload: payload, latestFeedbackChatId };
  };

  switch (event.type) {
    case 'text_delta':
      return { streamedText: mergeStreamedText(state.streamedText, event.text) };
    // An intermediate recipe adds its text and payload but sets neither `finalPayload` nor the
    // chat id; only the final one closes the answer.
    case 'recipe':
      return {
        ...(event.phase === 'final' ? closedBy : withTextOf)(event.payload),
        latestRecipePayload: event.payload,
      };
    case 'products':
      // `productBonusBuys` is written even when undefined, so a later product event without deals
      // clears the earlier ones.
      return {
        ...closedBy(event.payload),
        productPayload: event.payload,
        productBonusBuys: extractBonusBuys(event.payload),
      };
    case 'final':
      return closedBy(event.payload);
    case 'chat_history':
      return { chatHistoryPayload: event.payload };
    case 'follow_up_pills':
      return { followUpPills: event.pills };
    case 'update_cart':
      return { cartUpdated: true };
    case 'cancelled':
      return { isCancelled: true };
    default:
      return {};
  }
}

/** A piece is new text, the whole text so far, or a repeat. Without a letter it is no repeat: "1000" comes as "100", "0". */
function mergeStreamedText(current: string, piece: string): string {
  // "Hello" followed by "Hello there" is replaced, not extended. A piece equal to the current text
  // is not longer, so the next line decides: "Hello" stays as it is, but "1" becomes "11".
  if (piece.length > current.length && piece.startsWith(current)) return piece;
  return /\p{L}/u.test(piece) && current.endsWith(piece) ? current : current + piece;
}

const squeezed = (text: string) => text.replace(/\s+/g, '');

/** A closing event repeats the streamed text, but not always with the same white space. */
function mergeClosingText(current: string, closing: string): string {
  const [said, whole] = [squeezed(current), squeezed(closing)];
  // An empty closing text also ends here, because any text ends with an empty one.
  if (said.endsWith(whole)) return current;
  if (closing.startsWith(current)) return closing;
  // The closing text says something else, so it is added after the streamed one: "Looking. " and
  // "Found it." are both kept.
  if (!whole.startsWith(said)) return current + closing;
  // Finds where the streamed part ends in the closing text by counting characters that are not
  // white space. For "Two  tins. " and "Two tins. Enjoy!" the eighth is the full stop at index 8,
  // which leaves " Enjoy!". Its blank is trimmed because the current text already ends with one.
  const lastSaid = [...closing.matchAll(/\S/g)][said.length - 1];
  const rest = closing.slice((lastSaid?.index ?? -1) + 1);
  return current + (/\s$/.test(current) ? rest.trimStart() : rest);
}
