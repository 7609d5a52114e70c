import { ElementType, parseDocument } from 'htmlparser2';

type HtmlNode = ReturnType<typeof parseDocument>['children'][number];

export type Mark = 'bold' | 'italic' | 'underline' | 'strike' | 'small';

export interface Span {
  text: string;
  marks: Mark[];
  href?: string;
}

export type Block =
  | { kind: 'text'; spans: Span[]; headingLevel?: number }
  | { kind: 'list'; items: { marker: string; blocks: Block[] }[] }
  | { kind: 'row'; cells: Block[][] }
  | { kind: 'picture'; uri: string; alt: string }
  | { kind: 'rule' };

const MARKS = new Map<string, Mark>([
  ['b', 'bold'],
  ['strong', 'bold'],
  ['th', 'bold'],
  ['i', 'italic'],
  ['em', 'italic'],
  ['u', 'underline'],
  ['s', 'strike'],
  ['del', 'strike'],
  ['small', 'small'],
  ['sub', 'small'],
  ['sup', 'small'],
]);
const HEADINGS = ['h1', 'h2', 'h3', 'h4', 'h5', 'h6'];
const PARAGRAPHS = [...HEADINGS, 'p', 'div', 'li', 'table', 'caption', 'blockquote', 'section', 'dt', 'dd'];
/** Their content is not meant to be read. Every other unknown tag gives its text. */
const HIDDEN = ['script', 'style', 'head', 'title', 'template', 'iframe', 'object', 'svg', 'noscript'];

type Context = Omit<Span, 'text'> & { headingLevel?: number };

const isElement = (node: HtmlNode) => 'attribs' in node;

/** What a fragment of HTML shows. Of its attributes only `href`, `src` and `alt` are read. */
export const htmlBlocks = (html: string) => blocksOf(parseDocument(html).children, { marks: [] });

function blocksOf(nodes: HtmlNode[], outerContext: Context): Block[] {
  const blocks: Block[] = [];
  let line: Span[] = [];

  const endLine = ({ headingLevel }: Context) => {
    const spans = withoutSpareBlanks(line);
    if (spans.length) blocks.push({ kind: 'text', spans, headingLevel });
    line = [];
  };

  const visit = (node: HtmlNode, outer: Context) => {
    const { marks, href } = outer;
    // Not \s, which would take non-breaking spaces too.
    if (node.type === ElementType.Text) line.push({ text: node.data.replace(/[ \t\r\n]+/g, ' '), marks, href });
    if (!isElement(node) || HIDDEN.includes(node.name)) return;

    const { name, attribs, children } = node;
    const context = contextInside(name, attribs.href, outer);
    const add = (block: Block) => {
      endLine(outer);
      blocks.push(block);
    };
    const parts = () => children.filter(isElement).map((part) => blocksOf([part], context));

    if (name === 'br') line.push({ text: '\n', marks });
    else if (name === 'hr') add({ kind: 'rule' });
    else if (name === 'img') add({ kind: 'picture', uri: attribs.src ?? '', alt: attribs.alt ?? '' });
    else if (name === 'tr') add({ kind: 'row', cells: parts() });
    else if (name === 'ul' || name === 'ol') {
      add({
        kind: 'list',
        items: parts().map((item, index) => ({ marker: name === 'ol' ? `${index + 1}.` : '•', blocks: item })),
      });
    } else {
      const isParagraph = PARAGRAPHS.includes(name);
      if (isParagraph) endLine(outer);
      for (const child of children) visit(child, context);
      if (isParagraph) endLine(context);
    }
  };

  for (const node of nodes) visit(node, outerContext);
  endLine(outerContext);
  return blocks;
}

function contextInside(tag: string, href: string | undefined, outer: Context): Context {
  if (tag === 'a') return { ...outer, href: href?.trim() };
  if (HEADINGS.includes(tag))
    return { ...outer, marks: [...outer.marks, 'bold'], headingLevel: HEADINGS.indexOf(tag) + 1 };
  const mark = MARKS.get(tag);
  return mark ? { ...outer, marks: [...outer.marks, mark] } : outer;
}

/** As a browser does: no blank at the start of a line or after another blank, and nothing blank at the end. */
function withoutSpareBlanks(spans: Span[]): Span[] {
  const kept: Span[] = [];
  for (const span of spans) {
    const followsBlank = /[ \n]$/.test(kept.at(-1)?.text ?? ' ');
    const text = followsBlank ? span.text.replace(/^ /, '') : span.text;
    if (text) kept.push({ ...span, text });
  }
  while (kept.at(-1)?.text.trim() === '') kept.pop();
  return kept.map((span) => (span === kept.at(-1) ? { ...span, text: span.text.trimEnd() } : span));
}
