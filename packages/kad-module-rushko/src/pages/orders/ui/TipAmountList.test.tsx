/*
 * Checks the labels of the chips, their order and which one is selected. An amount that is not on
 * offer must select the custom chip, and a typed amount must show first without taking the
 * selection from an offered one.
 */
import { render, screen } from '@testing-library/react-native';
import { TipAmountList } from './TipAmountList';

test.each([
  [{ selectedTipAmount: 3000 }, ['R20', 'R30', 'Custom'], 'R30'],
  [{ selectedTipAmount: 1550 }, ['R20', 'R30', 'Custom'], 'Custom'],
  [{ selectedTipAmount: 1550, showCustomTipAmount: true }, ['R15.5', 'R20', 'R30'], 'R15.5'],
  [{ selectedTipAmount: 2000, customTipAmount: 4000, showCustomTipAmount: true }, ['R40', 'R20', 'R30'], 'R20'],
])('%j shows %j with %s chosen', (props, labels, chosen) => {
  const offer = { amountFactor: 100, driverTipAmounts: [2000, 3000] };
  render(<TipAmountList driverTipAmounts={offer} serviceOption="sixty-min-delivery" {...props} />);
  expect(screen.getAllByText(/./).map(({ props }) => props.children)).toEqual(labels);
  expect(screen.getByRole('button', { selected: true })).toHaveTextContent(chosen);
});
