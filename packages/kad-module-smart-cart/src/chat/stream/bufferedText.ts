import { asList, getObject, isText } from '../../service/payload';

/** A text, also one that has arrived as an object with an entry for each character. */
export function wholeText(value: unknown): string {
  if (isText(value)) return value;
  const characters = asList(getObject(value)) ?? [];
  return characters.every(isText) ? characters.join('') : '';
}

/** The whole answer of a finished call. */
export const getBufferedStreamChunk = (response: { result?: unknown }) => wholeText(response.result);

/** What was collected while the call ran, with what only its end has brought. */
export function mergeBufferedStreamResponse(collected: string, response: { result?: unknown }): string {
  const whole = getBufferedStreamChunk(response);
  if (collected.endsWith(whole)) return collected;
  return whole.startsWith(collected) ? whole : collected + whole;
}
