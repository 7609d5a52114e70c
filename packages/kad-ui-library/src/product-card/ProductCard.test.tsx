/*
 * Renders whole product cards and checks the rules that span their parts: the room for the name,
 * prices of zero, what out of stock replaces, which layer gets a press, and what a screen reader
 * meets. The tests share the `milk` product, whose id starts the test ids they look up, and
 * `draw`, which fills in the product so that each test names just what it varies.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import { ProductCard, type ProductCardProps } from './ProductCard';
import { ProductTag } from './productCardEnums';
import { QuantitySetter } from './QuantitySetter';

const milk = { id: 'milk', name: 'Fresh Milk 2 L', price: { currencySymbol: 'R', standardPrice: 36.99 } };
/**
 * `milk` with a price per kilogram, the label that can cost the name a line.
 */
const loose = { ...milk, price: { ...milk.price, weightedPriceLabel: 'R34.99 p/kg' } };
const pill = { title: '60 min' };

/**
 * The given props come after the default product, so a test can bring its own.
 */
const draw = (props: Partial<ProductCardProps> = {}) => render(<ProductCard productDetails={milk} {...props} />);
/**
 * Reads the text that was drawn, with its symbol or point, such as "R36" or ".99".
 */
const textOf = (testID: string) => screen.getByTestId(`milk-product-card-${testID}`).props.children;

// Two lines need three things at once: a pill or an out of stock notice, a price that shows, and a
// price per kilogram. The last row has a pill and a label, but its hidden price gives the third
// line back.
test.each<[number, string, Partial<ProductCardProps>]>([
  [3, 'a plain card', {}],
  [3, 'a pill', { bottomLeftPillData: pill }],
  [3, 'a price per kilogram', { productDetails: loose }],
  [2, 'a pill and a price per kilogram', { productDetails: loose, bottomLeftPillData: pill }],
  [2, 'a price per kilogram, out of stock', { productDetails: loose, showOutOfStock: true }],
  [3, 'a hidden price', { productDetails: { ...loose, showPrice: false }, bottomLeftPillData: pill }],
])('the name has %i lines with %s', (lines, _, props) => {
  draw(props);
  expect(screen.getByText(milk.name).props.numberOfLines).toBe(lines);
});

// Zero is falsy, so a fallback with `||` would show R36.99 here as the price to pay.
test('a promotional price of nothing is a price', () => {
  draw({
    productDetails: { ...milk, price: { ...milk.price, savingsAndPromotionalPrice: 0, showStandardPrice: true } },
  });
  expect([textOf('price-display-primary-rands'), textOf('price-display-primary-cents')]).toEqual(['R0', '.00']);
  expect(textOf('price-display-secondary-rands')).toBe('R36');
});

test('out of stock takes the place of the pill, and of its press', () => {
  const onPress = jest.fn();
  // The notice has no action, and the card is given none either, so the press finds nothing to
  // call.
  draw({ bottomLeftPillData: { ...pill, onPress }, showOutOfStock: true });
  fireEvent.press(screen.getByText('OUT OF STOCK'));
  expect(onPress).not.toHaveBeenCalled();
  expect(screen.queryByText('60 MIN')).toBeNull();
});

// A limit of 0 must be read out; a missing one must leave no text at all.
test.each([
  [0, 'Qty: 0'],
  [undefined, undefined],
])('a limit of %s reads %s', (maximumQuantity, expected) => {
  draw({ productDetails: { ...milk, tag: ProductTag.showMaxQuantity }, maximumQuantity });
  expect(screen.queryByText(/Qty/)?.props.children).toBe(expected);
});

// The exact list proves the order and also that `card` was not added by either press.
test('the overlay closes what lies above it, and the card below stays shut', () => {
  const pressed: string[] = [];
  draw({
    showOverlay: true,
    onPressOverlay: () => pressed.push('overlay'),
    onCardPress: () => pressed.push('card'),
    TopRightComponent: <Text onPress={() => pressed.push('stepper')}>2</Text>,
  });
  fireEvent.press(screen.getByTestId('milk-product-card-overlay'));
  fireEvent.press(screen.getByText('2'));
  expect(pressed).toEqual(['overlay', 'stepper']);
});

// The label makes the card speak for its content, so the name and the corner component must be
// hidden while the card itself can be found.
test('a card with a label is one stop for the screen reader, and answers its actions', () => {
  const onAccessibilityAction = jest.fn();
  draw({
    TopRightComponent: <Text>2</Text>,
    accessibilityConfig: {
      accessibilityRole: 'adjustable',
      accessibilityLabel: 'Fresh Milk, R36.99, 2 in basket',
      accessibilityActions: [{ name: 'increment', label: 'Quick Add Product' }],
      onAccessibilityAction,
    },
  });
  // `includeHiddenElements: false` leaves out what accessibility cannot reach, so null means
  // hidden here, not undrawn.
  expect(screen.queryByText(milk.name, { includeHiddenElements: false })).toBeNull();
  expect(screen.queryByText('2', { includeHiddenElements: false })).toBeNull();
  const card = screen.getByRole('adjustable', { name: 'Fresh Milk, R36.99, 2 in basket' });
  fireEvent(card, 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });
  expect(onAccessibilityAction).toHaveBeenCalledTimes(1);
});

// 260 is the height of the small variant, the default. The top margin is 0 because sides that are
// not given are filled in.
test('a width of its own keeps the height of the variant', () => {
  draw({ width: '100%', margins: { left: 8 } });
  const { width, height, marginLeft, marginTop } = StyleSheet.flatten(
    screen.getByTestId('milk-product-card').props.style,
  );
  expect({ width, height, marginLeft, marginTop }).toEqual({ width: '100%', height: 260, marginLeft: 8, marginTop: 0 });
});

// The stepper is not told the name; it reaches the button through the context that the card puts
// around its corner component.
test('the stepper on a card names the product in its buttons', () => {
  render(
    <ProductCard
      productDetails={{ id: 'milk', name: 'Fresh Milk' }}
      TopRightComponent={<QuantitySetter quantity={0} onIncreasePress={() => {}} />}
    />,
  );
  expect(screen.getByRole('button', { name: 'Add, Fresh Milk' })).toBeOnTheScreen();
});
