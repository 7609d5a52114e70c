import { sensitiveKindOf } from './sensitiveFields';

export const REDACTED = '[Redacted]';

const MAX_DEPTH = 12;

/** A file in Base64, alone or in a data address. No word or id is this long. */
const FILE_CONTENT = /[A-Za-z\d+/]{200,}={0,2}/g;
const QUERY_PARAMETER = /([?&])([\w-]+)=[^&#?]*/g;
const JSON_FIELD = /"([\w-]+)"\s*:\s*(?:"((?:[^"\\]|\\.)*)"|\d+)/g;

/** Masks tokens, customer ids, file contents and sensitive fields in any text, most often an address. */
export function scrubSensitiveString(text: string): string {
  return text
    .replace(/(\/customer-profile\/v2\/)[^/?#]+/gi, `$1${REDACTED}`)
    .replace(/(\/customers\/)[^/]+(?=\/customer-profile)/gi, `$1${REDACTED}`)
    .replace(/\bBearer\s+\S+/gi, `Bearer ${REDACTED}`)
    .replace(/\beyJ[\w-]{10,}\.[\w.-]+/g, REDACTED)
    .replace(FILE_CONTENT, REDACTED)
    .replace(JSON_FIELD, (field, name, value) => (sensitiveKindOf(name, value) ? `"${name}":"${REDACTED}"` : field))
    .replace(QUERY_PARAMETER, (parameter, separator, name) =>
      // The maps service takes its API key as `key`.
      name === 'key' || sensitiveKindOf(name) ? `${separator}${name}=${REDACTED}` : parameter,
    );
}

/** A copy without personal data and credentials, at most 12 levels deep. */
export function scrubSensitiveData(value: unknown): unknown {
  return scrub(value, 0, new Set());
}

function scrub(value: unknown, depth: number, visited: Set<object>): unknown {
  if (typeof value === 'string') return scrubSensitiveString(value);
  if (typeof value !== 'object' || value === null) return value;
  if (visited.has(value) || depth > MAX_DEPTH) return REDACTED;
  visited.add(value);
  const scrubMember = (member: unknown) => scrub(member, depth + 1, visited);
  if (Array.isArray(value)) return value.map(scrubMember);
  if (value instanceof Error) return { name: value.name, message: scrubSensitiveString(value.message) };
  return Object.fromEntries(
    Object.entries(value).map(([key, member]) => [key, sensitiveKindOf(key, member) ? REDACTED : scrubMember(member)]),
  );
}

export const scrubSentryEvent = scrubSensitiveData;
export const scrubSentryBreadcrumb = scrubSensitiveData;
export const scrubSentryLog = scrubSensitiveData;
