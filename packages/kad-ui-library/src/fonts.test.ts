import {
  Fonts,
  getOpenSansFontFamilyForWeight,
  getOpenSansFontWeightForFamily,
  normalizeOpenSansFontWeight,
} from './fonts';

test.each([
  ['bold', 'italic', 'OpenSans-BoldItalic'],
  ['normal', undefined, 'OpenSans-Regular'],
  [600, 'oblique', 'OpenSans-SemiBold'],
  ['900', undefined, 'fallback'],
  [undefined, 'italic', 'fallback'],
  [0, undefined, 'fallback'],
])('weight %s, style %s: %s', (weight, style, face) => {
  expect(getOpenSansFontFamilyForWeight(weight, 'fallback', style)).toBe(face);
});

test('a face gives the weight by which it is found again', () => {
  for (const face of Object.values(Fonts)) {
    const style = face.endsWith('Italic') ? 'italic' : 'normal';
    expect(getOpenSansFontFamilyForWeight(getOpenSansFontWeightForFamily(face), undefined, style)).toBe(face);
  }
  expect(getOpenSansFontWeightForFamily('700')).toBe('400');
});

test('a weight that has no face stays as it is', () => {
  expect([700, '550', 'normal', 0].map((weight) => normalizeOpenSansFontWeight(weight))).toEqual([
    '700',
    '550',
    '400',
    '400',
  ]);
});
