import { buttonBounds, menuPlace } from './place';

const phone = { width: 390, height: 844 };

test.each([
  ['below a button near the top', { x: 20, y: 100 }, { left: 20, top: 162 }],
  ['above the button', { x: 150, y: 400 }, { left: 66, top: 290 }],
  ['whole at the right edge', { x: 318, y: 400 }, { left: 150, top: 290 }],
])('the menu opens %s', (_, button, place) => {
  expect(menuPlace(button, phone)).toMatchObject(place);
});

test('the button stays off the edges, also on a very narrow window', () => {
  expect(buttonBounds(phone)).toEqual({ minX: 20, maxX: 318, minY: 80, maxY: 692 });
  expect(buttonBounds({ width: 80, height: 844 }).maxX).toBe(20);
});
