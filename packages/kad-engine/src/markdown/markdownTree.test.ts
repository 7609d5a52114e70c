/*
 * Checks the parsed tree by writing it out as one line, so that node types, their order and joined
 * texts are compared together.
 */
import { type MarkdownNode, markdownTree } from './markdownTree';

/** Written as `type(child child)`, a text as itself. */
const outline = ({ type, content, children }: MarkdownNode): string =>
  type === 'text' ? content : `${type}(${content}${children.map(outline).join('|')})`;

// The first case must give a single text although the parser cuts it at the escaped star.
test.each([
  ['Fish &amp; chips \\* R5', 'paragraph(textgroup(Fish & chips * R5))'],
  ['See <b onclick="x()">https://a.example</b>', 'paragraph(textgroup(See <b onclick="x()">https://a.example</b>))'],
  ['<script>\nx()\n</script>', 'paragraph(textgroup(<script>|softbreak()|x()|softbreak()|</script>))'],
  ['one\n**two**', 'paragraph(textgroup(one|softbreak()|strong(two)))'],
  ['# A *b*', 'heading1(textgroup(A |em(b)))'],
  ['3. a\n\n4. b', 'ordered_list(list_item(3.textgroup(a))|list_item(4.textgroup(b)))'],
  ['|a|\n|-|\n|b|', 'table(tr(th(textgroup(a)))|tr(td(textgroup(b))))'],
])('%j', (markdown, expected) => {
  // The root is the same for each case, so the table leaves it out.
  expect(outline(markdownTree(markdown))).toBe(`body(${expected})`);
});
