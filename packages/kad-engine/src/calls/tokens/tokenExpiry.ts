const FIVE_MINUTES_MS = 5 * 60 * 1000;

/** Without a token or an expiry there is nothing that could still be used. */
export function isTokenExpiredOrExpiringSoon(token?: string | null, expiry?: string | number | null): boolean {
  if (!token || !expiry) return true;
  return Date.now() >= new Date(expiry).getTime() - FIVE_MINUTES_MS;
}
