/*
 * Pins down which text counts as a whole table and how a reported height is limited.
 */
import { extractTableHtml, readReportedHeight } from './htmlTable';

// The match is greedy, so text between two tables is kept.
test.each([
  ['a<TABLE id="x">\n1</table>b<table>2</table>c', '<TABLE id="x">\n1</table>b<table>2</table>'],
  ['<table>never closed', ''],
  ['<tablet>1</table>', ''],
])('the tables of %j', (html, tables) => {
  expect(extractTableHtml(html)).toBe(tables);
});

// An empty message converts to 0, which is refused like -3.
test.each([
  ['312', 312],
  ['5000', 4000],
  ['-3', undefined],
  ['tall', undefined],
  ['', undefined],
])('a page that reports %j gets the height %s', (message, height) => {
  expect(readReportedHeight(message)).toBe(height);
});
