import { act, renderHook } from '@testing-library/react-native';
import type { Coordinates } from 'kad-contracts/common';
import { fetchDirections } from '../../addresses/map/fetchDirections';
import { useRoadAhead } from './useRoadAhead';

jest.mock('../../addresses/map/fetchDirections');

const at = (latitude: number, longitude = 0) => ({ latitude, longitude });
const HOME = at(1);

test('directions are asked one at a time, for the newest position, and not while the driver is on the road', async () => {
  const asked: { from: Coordinates; answer: () => void }[] = [];
  jest
    .mocked(fetchDirections)
    .mockImplementation(
      (from, to) => new Promise((resolve) => asked.push({ from, answer: () => resolve([from, to]) })),
    );
  const { result, rerender } = renderHook((origin: Coordinates) => useRoadAhead(origin, HOME), { initialProps: at(0) });

  rerender(at(0, 0.5));
  rerender(at(0, 1));
  expect(asked).toHaveLength(1);
  await act(async () => asked[0]?.answer());
  await act(async () => asked[1]?.answer());

  rerender(at(0.75, 0.25));
  expect(asked.map(({ from }) => from)).toEqual([at(0), at(0, 1)]);
  expect(result.current).toEqual([at(0.75, 0.25), HOME]);
});
