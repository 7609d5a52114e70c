/*
 * Checks what the label cache keeps between pages, and how colours and icon sizes fall back.
 */
import { getLabelIconSize, getVariantColors, getVariantInfo, updateCardStylesCache } from './cardStyles';

test('a page without styles keeps those of an earlier page, and an unknown label has a look too', () => {
  updateCardStylesCache({ NEW: { labelText: 'New', iconRef: 'star', gradient: { colors: ['#111'] } }, BARE: {} });
  expect(getVariantInfo('NEW')).toEqual({ text: 'New', svgXml: undefined });
  updateCardStylesCache({}, { star: '<svg/>' });
  expect(getVariantInfo('NEW')).toEqual({ text: 'New', svgXml: '<svg/>' });
  // A lookup of "constructor" in a plain object would find an inherited member; the Map finds
  // none, so the label counts as unknown.
  expect(['NEW', 'BARE', 'constructor'].map((label) => getVariantColors(label).gradientColors)).toEqual([
    ['#111', '#111'],
    ['#314356', '#314356'],
    ['#004158', '#008CBE'],
  ]);
});

// 34 × 30 is halved; a percentage or a zero gives the square.
test.each([
  ['<svg width="34" height="30">', 17, 15],
  ['<svg width="100%" height="30">', 17, 17],
  ['<svg width="0" height="0">', 17, 17],
])('%s is drawn %i × %i', (xml, width, height) => {
  expect(getLabelIconSize(xml)).toEqual({ width, height });
});
