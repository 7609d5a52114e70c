import { fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { Fonts } from 'kad-ui-library';
import { Linking } from 'react-native';
import { HtmlTextView } from './HtmlTextView';

type Node = { children: (Node | string)[] };
const textOf = (node: Node | string): string => (typeof node === 'string' ? node : node.children.map(textOf).join(''));

test.each([
  ['Fish &amp; chips&nbsp;', ['Fish & chips']],
  ['<p>\n One <b> two </b> three<br/> four<br></p><p> </p>five', ['One two three\nfour', 'five']],
  ['<ol>\n<li>A<ul><li>B</li></ul></li>\n<li>C', ['1.', 'A', '•', 'B', '2.', 'C']],
  ['<table><tr><th>Energy<td>270 kJ</table>', ['Energy', '270 kJ']],
  ['<font face="Comic">kept</font><script>alert(1)</script><style>p{}</style><!-- no -->', ['kept']],
  ['a < b', ['a < b']],
  [null, []],
])('%p reads %p', (html, blocks) => {
  render(<HtmlTextView html={html} />);
  const texts = screen.UNSAFE_root.findAll(
    (node: { type: unknown; props: object }) => node.type === 'Text' && 'allowFontScaling' in node.props,
  );
  expect(texts.map(textOf)).toEqual(blocks);
});

test('bold and italic choose their face, also when nested', () => {
  render(<HtmlTextView html="<strong>bold <em>both</em></strong>" />);
  expect(screen.getByText('bold')).toHaveStyle({ fontFamily: Fonts.OpenSansBold700 });
  expect(screen.getByText('both')).toHaveStyle({ fontFamily: Fonts.OpenSansBold700Italic });
});

test.each([
  ['https://shop.example/a', true, true],
  ['tel:0800', false, true],
  ['http://shop.example/a', true, false],
  ['javascript:alert(1)', false, false],
])('a link to %s (https only: %p) opens: %p', (href, httpsLinksOnly, opens) => {
  const open = jest.spyOn(Linking, 'openURL').mockClear();
  render(<HtmlTextView html={`<a href="${href}">More</a>`} httpsLinksOnly={httpsLinksOnly} />);
  fireEvent.press(screen.getByText('More'));
  expect(open.mock.calls).toEqual(opens ? [[href]] : []);
});

test('pictures come from the web only, and can be left out', () => {
  const html = '<img src="https://shop.example/a.png"><img src="file:///secret.png">';
  render(<HtmlTextView html={html} />);
  expect(screen.UNSAFE_queryAllByType(Image)).toHaveLength(1);
  screen.rerender(<HtmlTextView html={html} withoutPictures />);
  expect(screen.UNSAFE_queryAllByType(Image)).toHaveLength(0);
});
