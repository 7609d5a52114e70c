type AuthErrorClass = 'mislink' | 'auth' | 'unknown';

const mislinkPhrases = ['uid does not match', 'no user returned'];
const authPhrases = ['session', 'expired', 'unauthorized'];

/** Mislinked: the customer service knows this identity under another account, which only customer service can put right. */
export function classifyAuthError(status: number, message?: string | null): AuthErrorClass {
  const text = (message ?? '').toLowerCase();
  const has = (phrases: string[]) => phrases.some((phrase) => text.includes(phrase));
  if (has(mislinkPhrases)) return 'mislink';
  return status === 401 || status === 404 || has(authPhrases) ? 'auth' : 'unknown';
}
