export const REDACTED = '[Redacted]';

const SENSITIVE_KEYS = new Set([
  'authorization',
  'accesstoken',
  'refreshtoken',
  'cookie',
  'setcookie',
  'email',
  'mobilenumber',
  'phone',
  'password',
  'secret',
  'xapikey',
  'userid',
  'cvv',
  'firstname',
  'lastname',
  'bearer',
  'errorstack',
  'uid',
  'token',
]);

const MAX_DEPTH = 12;

/** Masks tokens, customer ids and personal query values in any text, most often an address. */
export function scrubSensitiveString(text: string): string {
  return text
    .replace(/(\/customer-profile\/v2\/)[^/?#]+/gi, `$1${REDACTED}`)
    .replace(/(\/customers\/)[^/]+(?=\/customer-profile)/gi, `$1${REDACTED}`)
    .replace(/\bBearer\s+\S+/gi, `Bearer ${REDACTED}`)
    .replace(/\beyJ[\w-]{10,}\.[\w.-]+/g, REDACTED)
    .replace(/([?&](?:access_token|refresh_token|token|authorization|email)=)[^&#]*/gi, `$1${REDACTED}`);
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
    Object.entries(value).map(([key, member]) => [key, isSensitive(key) ? REDACTED : scrubMember(member)]),
  );
}

const isSensitive = (key: string) => SENSITIVE_KEYS.has(key.toLowerCase().replace(/[_-]/g, ''));

export const scrubSentryEvent = scrubSensitiveData;
export const scrubSentryBreadcrumb = scrubSensitiveData;
export const scrubSentryLog = scrubSensitiveData;
