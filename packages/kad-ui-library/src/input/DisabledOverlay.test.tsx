import { render, screen } from '@testing-library/react-native';
import { DisabledOverlay } from './DisabledOverlay';

test.each([
  [{}, 15, 15],
  [{ isPadded: true }, 11, 11],
  [{ isPadded: true, squareLeft: true }, 0, 11],
  [{ isPadded: true, borderRadius: 3 }, 0, 0],
  [{ borderRadius: 8, squareRight: true }, 8, 0],
])('the overlay of %j has a radius of %i at the left and %i at the right', (field, left, right) => {
  render(<DisabledOverlay {...field} testID="overlay" />);
  expect(screen.getByTestId('overlay')).toHaveStyle({
    borderTopLeftRadius: left,
    borderBottomLeftRadius: left,
    borderTopRightRadius: right,
    borderBottomRightRadius: right,
  });
});
