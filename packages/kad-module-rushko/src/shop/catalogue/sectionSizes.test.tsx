import { getComponentHeight, getComponentWidth } from './sectionSizes';

test.each([
  ['landscape', 330, 173],
  ['portrait', 157.5, 241],
  ['square', 157.5, 158],
  ['banner', 330, 64],
  ['circular', 330, 68],
  ['destination', 330, 111],
  ['hexagon', 330, 158],
])('a %s component on a phone 360 wide is %d by %d', (type, width, height) => {
  expect([getComponentWidth(type, 360), getComponentHeight(type, 360)]).toEqual([width, height]);
});
