const FALLBACK = 'nimbi-recipe';
const MAX_LENGTH = 100;

/** A model wrote the title, and it becomes the name of a file. */
export function sanitizeNimbiRecipePdfFileName(title?: string | null): string {
  const cleaned = (title ?? '')
    .replace(/[\\/:*?"<>|]+/g, '-')
    .replace(/\s+/g, ' ')
    .replace(/\p{Cc}/gu, '')
    .trim();
  const name = [...cleaned].slice(0, MAX_LENGTH).join('').replace(/\.+$/, '') || FALLBACK;
  return /\.pdf$/i.test(name) ? name : `${name}.pdf`;
}
