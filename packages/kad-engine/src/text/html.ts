/** Texts of the catalogue that may hold HTML. What may really be drawn is decided where it is drawn. */

const supportedTags = new Set([
  ...['ol', 'ul', 'li', 'p', 'br', 'div', 'span', 'hr', 'h1', 'h2', 'h3', 'h4', 'h5', 'h6'],
  ...['b', 'i', 'em', 'strong', 'sup', 'sub', 'a', 'img'],
  ...['table', 'tr', 'td', 'th', 'thead', 'tbody'],
]);
const tags = /<[^<>]*>/g;

function isSupported(tag: string): boolean {
  const name = tag.match(/^<\/?([a-z0-9]+)/i)?.[1];
  return supportedTags.has(name?.toLowerCase() ?? '');
}

export function hasVisibleHtmlText(text?: string | null): boolean {
  return !!text?.replace(tags, '').trim();
}

export function containsSupportedHtml(text: string): boolean {
  return text.match(tags)?.some(isSupported) ?? false;
}

const entities = new Map([
  ['&', '&amp;'],
  ['<', '&lt;'],
  ['>', '&gt;'],
  ['"', '&quot;'],
  ["'", '&#39;'],
]);
const encode = (text: string, characters: RegExp) =>
  text.replace(characters, (character) => entities.get(character) ?? character);

/** Shows unknown tags as text. A text without any known tag is plain text and is encoded whole. */
export function encodeHtmlEntities(text: string): string {
  if (!containsSupportedHtml(text)) return encode(text, /[&<>"']/g);
  return text.replace(tags, (tag) => (isSupported(tag) ? tag : encode(tag, /[<>]/g)));
}
