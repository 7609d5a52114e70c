/*
 * Checks the path from raw answer text to chat state with small tables: the parser cuts text into
 * events, the normaliser gives each a type, and the reducer folds them into text, pills and ids.
 * The lookup in nested payloads and the merging of a buffered result are tested on their own.
 */
import { extractBonusBuys, extractProductsFromPayload } from '../../service/nestedPayloads';
import { mergeBufferedStreamResponse } from './bufferedText';
import { type NimbiSseEvent, parseSseChunk } from './parseSse';
import { normalizeNimbiSseEvent } from './streamEvents';
import { reduceNimbiStreamEvents } from './streamState';

const word = (text: string) => ({ event: 'stream', data: { text } });

// The last two columns are the completed events and the text held back for the next piece. An
// event without data yields nothing, yet its blank line still empties the buffer.
test.each<[string, string, NimbiSseEvent[], string]>([
  ['name and data on one line', 'event: stream data: {"text":"a"}\n\n', [word('a')], ''],
  ['CR LF', 'event: stream\r\ndata:   {"text":"a"}\r\n\r\n', [word('a')], ''],
  ['no blank line yet', 'event: stream\ndata: {"text":"a"}\n ', [], 'event: stream\ndata: {"text":"a"}\n '],
  ['ended by the next one', 'event: stream\ndata: {"text":"a"}\nevent: str', [word('a')], 'event: str'],
  ['several data lines', 'event: stream\ndata: {"text":\ndata: "a"}\n\n', [word('a')], ''],
  ['no JSON', 'event: cancelled\ndata: stop\n\n', [{ event: 'cancelled', data: 'stop' }], ''],
  ['no data', 'event: ping\n\n', [], ''],
  ['no name', 'data: 1\n\ndata: 2', [{ event: 'message', data: 1 }], 'data: 2'],
])('an event with %s', (_name, text, events, trailingBuffer) => {
  expect(parseSseChunk(text)).toEqual({ events, trailingBuffer });
});

test('wherever the network cuts an answer, the same events come out', () => {
  // The first event has an escaped quote, a raw blank line and a raw tab inside its JSON string;
  // that blank line must not end the event. The second glues its name to its data and ends with CR
  // LF.
  const answer =
    'event: stream\ndata: {"text":"One \\"tin\\".\n\nTwo\t"}\n\n' +
    'event: stream data: {"text":"more"}\r\n\r\n' +
    'event: update_cart\ndata: {}\n\n';
  const expected = [word('One "tin".\n\nTwo\t'), word('more'), { event: 'update_cart', data: {} }];
  // Both ends are included, so the first or the second piece is also tried empty.
  for (let cut = 0; cut <= answer.length; cut++) {
    const first = parseSseChunk(answer.slice(0, cut));
    const second = parseSseChunk(answer.slice(cut), first.trailingBuffer);
    // The cut stands in both arrays so that a failed comparison shows its position.
    expect([cut, ...first.events, ...second.events]).toEqual([cut, ...expected]);
  }
});

// An empty `chat_response` hides the `message` after it, because the first text found wins.
// Products outrank text in the same event, and a title needs a list beside it to make a recipe.
test.each<[string, unknown, string]>([
  [' STREAM ', { delta: 'a' }, 'text_delta'],
  ['stream', { chat_response: '', message: 'a' }, 'unknown'],
  ['stream', { products: [{}], text: 'a' }, 'products'],
  ['stream', 'a', 'unknown'],
  ['final_output', { title: 'Soup', ingredients: [] }, 'recipe'],
  ['final_output', { title: 'Soup' }, 'final'],
  ['cancelled', 'anything', 'cancelled'],
])('"%s" with %j is %s', (event, data, type) => {
  expect(normalizeNimbiSseEvent({ event, data }).type).toBe(type);
});

// In the first row "100" and "0" are joined because "0" has no letter and so is no repeat. In the
// second, "there" is dropped because the text already ends with it. An undefined closing text
// changes nothing.
test.each<[string[], string | undefined, string]>([
  [['Brown ', '100', '0', ' g'], 'Brown 1000 g', 'Brown 1000 g'],
  [['Hello', 'Hello there', 'there'], undefined, 'Hello there'],
  [['Wait.', '.', '.'], undefined, 'Wait...'],
  [['Two  tins', '.'], 'Two tins.', 'Two  tins.'],
  [['Two  tins. '], 'Two tins. Enjoy!', 'Two  tins. Enjoy!'],
  [['Looking. '], 'Found it.', 'Looking. Found it.'],
  [[], 'Only this.', 'Only this.'],
])('the pieces %j, closed by %j, read %j', (pieces, text, expected) => {
  const events = [...pieces.map(word), { event: 'final_output', data: { text } }];
  expect(reduceNimbiStreamEvents(events).streamedText).toBe(expected);
});

test('only closing events name the chat id, and an empty list takes the pills back', () => {
  const recipe = { event: 'intermediate_recipe', data: { chatId: 'early', recipe: {} } };
  const pills = (list: unknown[]) => ({ event: 'follow_up_pills', data: list });
  const early = reduceNimbiStreamEvents([recipe, pills(['More', 1])]);
  // Starting from `early` stands for an answer reduced in two pieces; what the second brings must
  // replace the first.
  const late = reduceNimbiStreamEvents([{ event: 'final_output', data: { chat_id: 'late' } }, pills([])], early);
  expect([early.latestFeedbackChatId, early.followUpPills]).toEqual([undefined, ['More']]);
  expect([late.latestFeedbackChatId, late.followUpPills]).toEqual(['late', []]);
});

test('products and deals are found in nested payloads', () => {
  const nested = { final_output: { products: [{ id: 'a' }, null, 1], bonusBuys: [{ id: 'deal' }] } };
  expect(extractProductsFromPayload(nested)).toEqual([{ id: 'a' }]);
  expect(extractBonusBuys(nested)).toEqual([{ id: 'deal' }]);
  // A `bonusBuys` at the top level, even null, outranks the nested one.
  expect(extractBonusBuys({ ...nested, bonusBuys: null })).toBeUndefined();
});

// Numbered entries are joined in the order of their numbers, however they are written; an entry
// under another key makes the object no text at all.
test.each<[string, unknown, string]>([
  ['ab', 'abcd', 'abcd'],
  ['ab', null, 'ab'],
  ['', { 1: 'b', 0: 'a' }, 'ab'],
  ['', { 0: 'a', other: 'b' }, ''],
])('%j collected and the result %j are %j', (collected, result, whole) => {
  expect(mergeBufferedStreamResponse(collected, { result })).toBe(whole);
});
