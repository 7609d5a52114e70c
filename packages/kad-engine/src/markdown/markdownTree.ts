/*
 * Turns markdown into a tree of plain nodes that a view can draw, using only the lexer of `marked`
 * and none of its HTML output. One function walks a list of tokens and joins neighbouring texts,
 * another maps a single token to its nodes, and the two call each other down the nesting. Each
 * parent numbers its children as it is built. Inline content of headings, paragraphs, list items
 * and table cells is gathered in a `textgroup`.
 */
import { Lexer, type MarkedToken, type Token, Tokenizer } from 'marked';

export type MarkdownNodeType =
  | 'body'
  | `heading${1 | 2 | 3 | 4 | 5 | 6}`
  | 'paragraph'
  | 'textgroup'
  | 'text'
  | 'softbreak'
  | 'hardbreak'
  | 'strong'
  | 'em'
  | 's'
  | 'code_inline'
  | 'link'
  | 'image'
  | 'fence'
  | 'code_block'
  | 'blockquote'
  | 'bullet_list'
  | 'ordered_list'
  | 'list_item'
  | 'table'
  | 'tr'
  | 'th'
  | 'td'
  | 'hr';

/**
 * All fields are present on each node: those that do not apply hold an empty string, object or
 * list, so readers need no checks for them.
 */
export interface MarkdownNode {
  type: MarkdownNodeType;
  /** Among its siblings. */
  key: string;
  /** Of a text, of code, and the mark of a list item. */
  content: string;
  /** `info` is the word behind the opening marks of a fence. */
  attributes: { href?: string; src?: string; alt?: string; info?: string };
  children: MarkdownNode[];
}

/** Reads markdown. HTML inside it stays text, and a bare address stays in its sentence. */
export function markdownTree(markdown: string): MarkdownNode {
  // A tokenizer method that returns undefined reports no match, so the lexer goes on to its next
  // rule and the characters end up as text. The overrides sit on a new tokenizer and leave the
  // shared defaults of `marked` alone.
  const tokenizer = Object.assign(new Tokenizer(), { html: skip, tag: skip, url: skip });
  return node('body', { children: nodesOf(new Lexer({ gfm: true, tokenizer }).lex(markdown)) });
}

const skip = () => undefined;

/**
 * Children are copied with their position as key, so `0`, `1` and so on start anew under each
 * parent. A node's own key stays empty until its parent is built; the body keeps the empty one.
 */
function node(type: MarkdownNodeType, { content = '', attributes = {}, children = [] }: Partial<MarkdownNode> = {}) {
  const keyed = children.map((child, index) => ({ ...child, key: String(index) }));
  return { type, key: '', content, attributes, children: keyed };
}

function nodesOf(tokens: Token[]): MarkdownNode[] {
  const nodes: MarkdownNode[] = [];
  // One token may give several nodes or none, so the results are flattened before neighbours are
  // joined. `chips \* R5` arrives as three tokens and leaves as one text.
  for (const found of tokens.flatMap((token) => nodesOfToken(token as MarkedToken))) {
    const last = nodes.at(-1);
    // The parser cuts a text at every escaped character.
    if (last?.type === 'text' && found.type === 'text') last.content += found.content;
    else nodes.push(found);
  }
  return nodes;
}

function nodesOfToken(token: MarkedToken): MarkdownNode[] {
  switch (token.type) {
    case 'heading':
      return [node(`heading${token.depth}` as MarkdownNodeType, { children: [textGroup(token.tokens)] })];
    case 'paragraph':
      return [node('paragraph', { children: [textGroup(token.tokens)] })];
    case 'text':
      // The text of a list item has inline tokens of its own and becomes a group. Text without
      // them is a leaf, and is cut at its line ends.
      return token.tokens ? [textGroup(token.tokens)] : linesOf(token.text);
    case 'escape':
      // The escaped character is not decoded, and the rest was decoded before texts are joined. So
      // `\&amp;` shows as `&amp;`.
      return [node('text', { content: token.text })];
    case 'br':
      return [node('hardbreak')];
    case 'strong':
    case 'em':
    case 'blockquote':
      return [node(token.type, { children: nodesOf(token.tokens) })];
    case 'del':
      return [node('s', { children: nodesOf(token.tokens) })];
    case 'link':
      return [node('link', { attributes: { href: token.href }, children: nodesOf(token.tokens) })];
    case 'image':
      return [node('image', { attributes: { src: token.href, alt: token.text } })];
    case 'codespan':
      return [node('code_inline', { content: token.text })];
    // `marked` sets `codeBlockStyle` on indented code only, which tells it from a fence. Entities
    // in code are left as written.
    case 'code':
      return [
        node(token.codeBlockStyle ? 'code_block' : 'fence', { content: token.text, attributes: { info: token.lang } }),
      ];
    case 'list':
      // Numbers count up from the start of the list, whatever the later items say: `3.` followed
      // by `7.` shows as 3 and 4.
      return [
        node(token.ordered ? 'ordered_list' : 'bullet_list', {
          children: token.items.map((item, index) =>
            node('list_item', {
              content: token.ordered ? `${Number(token.start) + index}.` : '•',
              children: nodesOf(item.tokens.map(withoutParagraph)),
            }),
          ),
        }),
      ];
    case 'table':
      return [node('table', { children: [token.header, ...token.rows].map(tableRow) })];
    case 'hr':
      return [node('hr')];
    default:
      // Tokens with nothing to draw, such as blank space and link definitions, disappear here.
      return [];
  }
}

/** Whether there are blank lines between the items or not, they look the same. */
const withoutParagraph = (token: Token): Token => (token.type === 'paragraph' ? { ...token, type: 'text' } : token);

const textGroup = (tokens: Token[]) => node('textgroup', { children: nodesOf(tokens) });

const tableRow = (cells: { header: boolean; tokens: Token[] }[]) =>
  node('tr', {
    children: cells.map(({ header, tokens }) => node(header ? 'th' : 'td', { children: [textGroup(tokens)] })),
  });

/**
 * A break goes before each line but the first, and empty lines add no text: `one` with a line end
 * after it gives a text and a softbreak.
 */
const linesOf = (text: string) =>
  text
    .split('\n')
    .flatMap((line, index) => [
      ...(index > 0 ? [node('softbreak')] : []),
      ...(line ? [node('text', { content: decodeEntities(line) })] : []),
    ]);

/**
 * Names that are not listed stay as written, so `&copy;` is shown unchanged. Numbers have at most
 * six digits, which keeps them below the limit where `String.fromCodePoint` throws.
 */
const entities = new Map(Object.entries({ amp: '&', lt: '<', gt: '>', quot: '"', apos: "'", nbsp: '\u00a0' }));

/** Decodes named and numbered entities: `&amp;`, `&#8364;`. */
const decodeEntities = (text: string) =>
  text.replace(/&(?:#(\d{1,6})|([a-z]+));/g, (written, number, name) =>
    number ? String.fromCodePoint(Number(number)) : (entities.get(name) ?? written),
  );
