/*
 * Checks which buttons the stepper offers in each state by pressing them all and comparing the
 * calls its caller receives, order included. The props stay fixed during a case, so an earlier
 * press does not open the stepper or change its count for a later one.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { QuantitySetter, type QuantitySetterProps } from './QuantitySetter';

/** Draws the stepper, presses every button from left to right and tells what its caller heard. */
function pressAll(props: Partial<QuantitySetterProps>) {
  // The props are spread last, so a case can replace a callback or, with undefined, take it away.
  const heard: string[] = [];
  render(
    <QuantitySetter
      quantity={0}
      setActive={() => heard.push('open')}
      onIncreasePress={() => heard.push('more')}
      onDecreasePress={() => heard.push('less')}
      {...props}
    />,
  );
  // One case draws no button at all; the query returns an empty list there, where getAllByRole
  // would throw.
  for (const button of screen.queryAllByRole('button')) fireEvent.press(button);
  return heard;
}

test.each<[string, Partial<QuantitySetterProps>, string[]]>([
  ['closed and empty', {}, ['open', 'more']],
  ['closed and empty, nobody to open it', { setActive: undefined }, ['more']],
  ['closed with a count', { quantity: 2 }, ['open']],
  ['closed, nothing can be added', { quantity: 3, disableAdd: true }, []],
  ['open', { isActive: true, quantity: 1, maxAllowedQuantity: 2 }, ['less', 'more']],
  ['open and empty', { isActive: true }, ['more']],
  ['open at its limit', { isActive: true, quantity: 2, maxAllowedQuantity: 2 }, ['less']],
  ['open, nothing can be added', { isActive: true, quantity: 2, disableAdd: true }, ['less']],
  ['open, nothing can be removed', { isActive: true, quantity: 2, disableRemove: true }, ['more']],
])('%s', (_, props, heard) => {
  expect(pressAll(props)).toEqual(heard);
});
