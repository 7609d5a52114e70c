/*
 * Each row pairs a marked text with its pieces joined again, the bold ones in square brackets, so
 * one string shows both cuts and boldness. A star left over as a piece of its own counts as bold
 * and empty, hence "[]".
 */
import { splitAtBoldMarkers } from './boldMarkers';

test.each([
  ['Earlier delivery at **10:00**', 'Earlier delivery at [10:00]'],
  ['*4* OPTIONS FOUND', '[4] OPTIONS FOUND'],
  ['from *Home* to *Work*?', 'from [Home] to [Work]?'],
  ['1*2*3', '1[2]3'],
  ['one ** two', 'one ** two'],
  ['a*b', 'a*b'],
  ['**a**b**', '[a]b**'],
  ['**a*', '[a]'],
  ['***a***', '[][a][]'],
  ['*one\ntwo*', '[one\ntwo]'],
  ['so *one\ntwo* far', 'so *one\ntwo* far'],
])('%j is drawn as %j', (marked, drawn) => {
  const pieces = splitAtBoldMarkers(marked).map(({ text, isBold }) => (isBold ? `[${text}]` : text));
  expect(pieces.join('')).toBe(drawn);
});
