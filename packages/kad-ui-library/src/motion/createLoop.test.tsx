import { act, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { createLoop } from './createLoop';

const Rise = createLoop({ durationMs: 1000, times: [0, 1], translateY: [0, -100] });

test.each([
  ['begins where the clock is', { phase: 0, isReduced: false }, -50],
  ['runs ahead by its phase', { phase: 0.25, isReduced: false }, -75],
  ['lags behind into the round before', { phase: -0.75, isReduced: false }, -75],
  ['rests at its first frame under reduced motion', { phase: 0.25, isReduced: true }, 0],
])('a loop %s', async (_, { phase, isReduced }, translateY) => {
  jest.useFakeTimers({ now: 7500 });
  jest.spyOn(AccessibilityInfo, 'isReduceMotionEnabled').mockResolvedValue(isReduced);
  render(<Rise phase={phase} />);
  await act(async () => {});
  expect(screen.root).toHaveStyle({ transform: [{ translateY }] });
});
