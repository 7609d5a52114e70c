import type { MarketingParameters } from 'kad-platform/analytics/types';
import type { EventProperties } from './maskPersonalValues';

/** The attribution service recognises the app's own fields by this prefix. */
export const prefixKeys = (properties: EventProperties): EventProperties =>
  Object.fromEntries(Object.entries(properties).map(([key, value]) => [`af_${key}`, value]));

/** The analytics service takes texts only. */
export const stringifyFirebaseValues = (properties: EventProperties): Record<string, string | undefined> =>
  Object.fromEntries(Object.entries(properties).map(([key, value]) => [key, asText(value)]));

function asText(value: unknown): string | undefined {
  if (value === undefined) return undefined;
  if (Array.isArray(value)) return value.map(elementText).join(',');
  return typeof value === 'object' ? JSON.stringify(value) : String(value);
}

const elementText = (element: unknown) =>
  typeof element === 'object' && element !== null ? JSON.stringify(element) : String(element);

/** The marketing service wants each value under its type; records have none there and are left out. */
export function typedParameters(properties: EventProperties): MarketingParameters {
  const typed: MarketingParameters = { texts: {}, integers: {}, flags: {}, dates: {}, lists: {} };
  for (const [key, value] of Object.entries(properties)) {
    if (typeof value === 'string') typed.texts[key] = value;
    else if (typeof value === 'number') typed.integers[key] = value;
    else if (typeof value === 'boolean') typed.flags[key] = value;
    else if (value instanceof Date) typed.dates[key] = value;
    else if (Array.isArray(value)) typed.lists[key] = value.map(elementText);
  }
  return typed;
}
