import { getDisabledOverlayCornersCss, getInsetBorderRadius } from './corners';

test.each([
  ['15px', 4, '11px'],
  [3, 4, '0px'],
  ['auto', 0, '0px'],
  ['15', undefined, '15px'],
])('radius %s inset by %s: %s', (radius, inset, result) => {
  expect(getInsetBorderRadius(radius, inset)).toBe(result);
});

test.each([
  [{ showPaddedBorder: true, insetPadding: 4 }, ['11px', '11px', '11px', '11px']],
  [{ showPaddedBorder: true, insetPadding: 4, squareLeft: true }, ['0px', '0px', '11px', '11px']],
  [{ borderRadius: '8px', squareRight: true }, ['8px', '8px', '0px', '0px']],
  [{}, ['15px', '15px', '15px', '15px']],
])('the overlay of %j has the corners %j', (field, radii) => {
  expect(getDisabledOverlayCornersCss(field).match(/\d+px/g)).toEqual(radii);
});
