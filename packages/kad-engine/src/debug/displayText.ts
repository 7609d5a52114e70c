import { REDACTED, scrubSensitiveString } from '../diagnostics/scrub';
import { sensitiveKindOf } from '../diagnostics/sensitiveFields';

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

/** The text that the call viewer shows and copies, with sensitive values masked. */
export const shownText = (value: unknown) => displayText(value, 2, mask);

function mask(key: string, value: unknown) {
  if (value != null && typeof value !== 'boolean' && sensitiveKindOf(key, value)) return REDACTED;
  return typeof value === 'string' ? scrubSensitiveString(value) : value;
}

function withoutCircles(replace: Replace) {
  const parents: unknown[] = [];
  return function replaceMember(this: unknown, key: string, value: unknown) {
    // `this` is the member's parent: drop the ancestors of branches that are finished.
    parents.length = parents.indexOf(this) + 1;
    if (parents.includes(value)) return '[Circular]';
    if (typeof value === 'object' && value !== null) parents.push(value);
    return replace(key, value);
  };
}
