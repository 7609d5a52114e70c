export const escapeRegex = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

export function containsIgnoreCase(term: string | undefined, text: string | undefined): boolean {
  return Boolean(term && text && new RegExp(escapeRegex(term), 'i').test(text));
}
