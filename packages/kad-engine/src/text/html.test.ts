import { encodeHtmlEntities, hasVisibleHtmlText } from './html';

test.each([
  ['Fish & <b>chips</b> <x>', 'Fish & <b>chips</b> &lt;x&gt;'],
  ['<ul><li>A</li></ul><script>', '<ul><li>A</li></ul>&lt;script&gt;'],
  ['Press 1 & hold <send>', 'Press 1 &amp; hold &lt;send&gt;'],
  ['<BR/>', '<BR/>'],
  ['< b>', '&lt; b&gt;'],
  ['<h7>x</h7>', '&lt;h7&gt;x&lt;/h7&gt;'],
])('%p is encoded as %p', (text, encoded) => {
  expect(encodeHtmlEntities(text)).toBe(encoded);
});

test.each([
  ['<p> </p>', false],
  ['<p>Hi</p>', true],
  ['&nbsp;', true],
  ['a<3', true],
  [null, false],
])('%p shows something: %p', (text, isVisible) => {
  expect(hasVisibleHtmlText(text)).toBe(isVisible);
});
