import { resolveProductResponseMapping } from '../../delivery/bridge';
import { type BonusBuys, mapProductsWithBonusBuys } from '../../delivery/products';
import { deliveryState } from '../../delivery/state';
import { NimbiApi, type Question } from '../../service/NimbiApi';
import type { Payload } from '../../service/payload';
import { mergeBufferedStreamResponse } from '../stream/bufferedText';
import { BLANK_LINE, type NimbiSseEvent, parseSseChunk } from '../stream/parseSse';
import { normalizeNimbiSseEvent } from '../stream/streamEvents';

interface Listeners {
  onEvents(events: NimbiSseEvent[]): void;
  /** Once, when it is known that `onCartUpdated` will follow. */
  onCartUpdateStarted(): void;
  /** Once, after the answer has ended. The call waits for it. */
  onCartUpdated(): Promise<void>;
}

/** Asks, hands on the answer's events as they arrive, and has the carts refreshed when the service may have changed them. */
export async function streamNimbiChatMessage(question: Question, listeners: Listeners) {
  let received = '';
  let buffer = '';
  let isRefreshDue = false;

  function expectCartUpdate() {
    if (!isRefreshDue) listeners.onCartUpdateStarted();
    isRefreshDue = true;
  }

  function read(chunk: string) {
    const { events, trailingBuffer } = parseSseChunk(chunk, buffer);
    received += chunk;
    buffer = trailingBuffer;
    if (events.some((event) => normalizeNimbiSseEvent(event).type === 'update_cart')) expectCartUpdate();
    if (events.length > 0) listeners.onEvents(events);
  }

  const outcome = await NimbiApi.streamChatCompletion({ ...question, onChunk: read });
  if (outcome === 'signed out') return outcome;
  try {
    if (outcome.state === 'done') {
      read(mergeBufferedStreamResponse(received, outcome).slice(received.length) + BLANK_LINE);
    }
    // The event that tells of a changed cart may have been lost with the answer.
    else if (outcome.state === 'unknown') expectCartUpdate();
  } finally {
    if (isRefreshDue) await listeners.onCartUpdated();
  }
  return outcome;
}

export const mapNimbiChatProducts = (products: Payload[], bonusBuys?: BonusBuys) =>
  mapProductsWithBonusBuys({
    products,
    bonusBuys,
    handleProductResponseMapping: resolveProductResponseMapping(),
    storeContexts: deliveryState().catalogue.storeContexts,
  });
