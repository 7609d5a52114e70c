import { REDACTED, scrubSensitiveString } from '../diagnostics/scrub';

type Replace = (key: string, value: unknown) => unknown;

/** Readable text of anything: texts stay as they are, everything else becomes JSON. Never fails. */
export function displayText(value: unknown, indent = 0, replace: Replace = (_, member) => member): string {
  if (typeof value === 'string') return String(replace('', value));
  if (value instanceof Error) return value.message || String(value);
  try {
    return JSON.stringify(value, withoutCircles(replace), indent) ?? String(value);
  } catch {
    return typeof value === 'object' ? `[${value?.constructor?.name ?? 'Object'}]` : String(value);
  }
}

/** For the screen and for notes to colleagues: tokens, keys and PINs are masked. */
export const shownText = (value: unknown) => displayText(value, 2, mask);

const SECRET = /token|authorization|cookie|password|secret|cvv|api-?_?key|^(otp|pin)$/i;

function mask(key: string, value: unknown) {
  if (typeof value !== 'string' && typeof value !== 'number') return value;
  if (SECRET.test(key)) return REDACTED;
  return typeof value === 'string' ? scrubSensitiveString(value) : value;
}

function withoutCircles(replace: Replace) {
  const parents: unknown[] = [];
  return function replaceMember(this: unknown, key: string, value: unknown) {
    // `this` holds the member: whatever was entered after it has been left.
    parents.length = parents.indexOf(this) + 1;
    if (parents.includes(value)) return '[Circular]';
    if (typeof value === 'object' && value !== null) parents.push(value);
    return replace(key, value);
  };
}
