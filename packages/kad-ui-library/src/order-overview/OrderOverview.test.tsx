/*
 * Renders the order cards and checks two rules: which pictures are drawn, and when a claim can be
 * seen and pressed.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';
import type { CuravoClaimFooterProps } from './CuravoClaimFooter';
import { CuravoOrderOverviewSection } from './CuravoOrderOverviewSection';
import { BrindleOrderOverviewSection } from './OrderOverviewSection';

// Seven addresses are cut to `a`, `a`, an empty one, `d` and `e`. The empty one draws nothing, so
// four pictures remain and `f` does not move up.
test('shows the first five pictures; an empty address takes a place', () => {
  render(<BrindleOrderOverviewSection numberOfItems={7} imageUris={['a', 'a', '', 'd', 'e', 'f', 'g']} />);
  expect(screen.UNSAFE_getAllByType(Image).map(({ props }) => props.source.uri)).toEqual(['a', 'a', 'd', 'e']);
});

const claim = { title: 'Covered', actionLabel: 'Claim', onPress: jest.fn() };

test.each<[string, CuravoClaimFooterProps | undefined, number]>([
  ['is offered', claim, 1],
  ['is under way', { ...claim, pending: true }, 0],
  ['has a blank title', { ...claim, title: ' ' }, 0],
  ['has no label', { ...claim, actionLabel: undefined }, 0],
  ['has no action', { ...claim, onPress: undefined }, 0],
])('a claim that %s', (_, claimConfig, presses) => {
  // The rows share one mock, so its count must start from zero in each.
  claim.onPress.mockClear();
  render(<CuravoOrderOverviewSection numberOfItems={1} claimConfig={claimConfig} />);
  const button = screen.queryByTestId('curavo-order-overview-claim-action');
  if (button) fireEvent.press(button);
  expect(claim.onPress).toHaveBeenCalledTimes(presses);
  // A pending claim is the one case with a button but no press: it is drawn, yet disabled.
  expect(Boolean(button)).toBe(presses === 1 || claimConfig?.pending === true);
});
