import { act, render, screen } from '@testing-library/react-native';
import { Dimensions, RefreshControl, Text, View } from 'react-native';
import { InView } from './InView';
import { List } from './List';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the indicator of a pulled list shows until its refresh has ended', async () => {
  const refresh = () => new Promise((resolve) => setTimeout(resolve, 1000));
  render(<List data={['Milk']} renderItem={({ item }) => <Text>{item}</Text>} onRefresh={refresh} />);
  const control = () => screen.UNSAFE_getByType(RefreshControl).props;

  await act(async () => control().onRefresh());
  await act(() => jest.advanceTimersByTimeAsync(999));
  expect(control().refreshing).toBe(true);
  await act(() => jest.advanceTimersByTimeAsync(1));
  expect(control().refreshing).toBe(false);
});

test('a view is reported once when its share comes into view, and once when it leaves', () => {
  const bottom = Dimensions.get('window').height;
  let top = bottom;
  jest.spyOn(View.prototype as View, 'measureInWindow').mockImplementation((report) => report(0, top, 300, 200));
  const onChange = jest.fn();
  render(<InView share={0.5} onChange={onChange} />);

  const reports = [bottom - 99, bottom - 100, 0, -101].map((next) => {
    top = next;
    onChange.mockClear();
    jest.advanceTimersByTime(500);
    return onChange.mock.calls.flat();
  });
  expect(reports).toEqual([[], [true], [], [false]]);
});
