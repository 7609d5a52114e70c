/*
 * Picks the greeting text and its prompt pills out of an answer. Values of an unexpected type are
 * left out, so a `Greeting` has a text and a list even when the events bring neither.
 */
import { logger } from 'kad-engine';
import { getObject, isText } from '../../service/payload';
import { wholeText } from './bufferedText';
import { type NimbiSseEvent, readJson } from './parseSse';
import { pillsOf } from './streamEvents';

export interface Greeting {
  greetingMessage: string;
  promptPills: string[];
}

export const NO_GREETING: Greeting = { greetingMessage: '', promptPills: [] };

export function getGreetingSessionState(events: NimbiSseEvent[]): Greeting {
  // The first event whose name contains the given text wins, so a name with a prefix or suffix
  // matches too. Without a match the data is undefined.
  const dataOf = (name: string) => events.find(({ event }) => event.includes(name))?.data;
  const message = getObject(dataOf('greeting'))?.message;
  // A message that is no text becomes an empty string.
  return { greetingMessage: isText(message) ? message : '', promptPills: pillsOf(dataOf('prompt_pills')) };
}

/**
 * The greeting of a whole answer, guessed from its objects without regard to the events' names. Later ones win.
 * Nothing uses it yet.
 */
export function extractSseState(answer: unknown): Greeting {
  const greeting = { ...NO_GREETING };
  for (const [, json = ''] of wholeText(answer).matchAll(/data:\s*(\{.*?\})\s*(?=event:|$)/gs)) {
    const data = getObject(readJson(json)?.value);
    if (!data) logger.warn('Failed to parse Nimbi chat event payload');
    if (isText(data?.message)) greeting.greetingMessage = data.message;
    if (Array.isArray(data?.pills)) greeting.promptPills = pillsOf(data);
  }
  return greeting;
}
