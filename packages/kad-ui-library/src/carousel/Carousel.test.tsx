import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Carousel, type CarouselProps } from './Carousel';

beforeEach(() => jest.useFakeTimers());

const onIndexChange = jest.fn();
const pages = (props: Partial<CarouselProps<string>> = {}) => (
  <Carousel
    testID="offers"
    data={['a', 'b', 'c']}
    renderItem={(name) => <Text>{name}</Text>}
    width={300}
    showPagination
    onIndexChange={onIndexChange}
    {...props}
  />
);
const wait = (seconds: number) => act(() => jest.advanceTimersByTime(1000 * seconds));
const reported = () => onIndexChange.mock.calls.flat();
const swipeTo = (x: number) => {
  fireEvent(screen.getByTestId('offers-carousel'), 'momentumScrollEnd', { nativeEvent: { contentOffset: { x } } });
};

beforeEach(() => onIndexChange.mockClear());

test('goes on by itself, and round', () => {
  render(pages({ autoScrollSeconds: 3 }));
  wait(9);
  expect(reported()).toEqual([1, 2, 0]);
});

test('waits while a customer swipes, and a full period after it', () => {
  render(pages({ autoScrollSeconds: 3 }));
  wait(2);
  fireEvent(screen.getByTestId('offers-carousel'), 'scrollBeginDrag');
  wait(5);
  swipeTo(300);
  wait(2.9);
  expect(reported()).toEqual([1]);
  wait(0.2);
  expect(reported()).toEqual([1, 2]);
});

test('goes on after a page was touched, but not turned', () => {
  render(pages({ autoScrollSeconds: 3 }));
  fireEvent(screen.getByTestId('offers-carousel'), 'scrollBeginDrag');
  fireEvent(screen.getByTestId('offers-carousel'), 'scrollEndDrag', { nativeEvent: { contentOffset: { x: 0 } } });
  wait(0.2);
  wait(3);
  expect(reported()).toEqual([1]);
});

test('the copy after the last page is the first page', () => {
  render(pages());
  swipeTo(600);
  swipeTo(900);
  expect(reported()).toEqual([2, 0]);
  expect(screen.getByTestId('offers-pagination-dot-0')).toHaveStyle({ width: 8 });
});

test('opens on the page that its owner wants', () => {
  render(pages({ controlledActiveIndex: 2 }));
  expect(screen.getByTestId('offers-carousel')).toHaveProp('contentOffset', { x: 600, y: 0 });
  expect(screen.getByTestId('offers-pagination-dot-2')).toHaveStyle({ width: 8 });
});

test('follows its owner, and does not answer its own report', () => {
  const { rerender } = render(pages({ shouldLoop: false, controlledActiveIndex: 0 }));
  swipeTo(300);
  rerender(pages({ shouldLoop: false, controlledActiveIndex: 1 }));
  expect(reported()).toEqual([1]);
  rerender(pages({ shouldLoop: false, controlledActiveIndex: 2 }));
  rerender(pages({ shouldLoop: false, controlledActiveIndex: 7 }));
  expect(reported()).toEqual([1, 2]);
});

test('only dots that can be pressed turn the page', () => {
  const { rerender } = render(pages());
  fireEvent.press(screen.getByTestId('offers-pagination-dot-2'));
  rerender(pages({ tappable: true }));
  fireEvent.press(screen.getByTestId('offers-pagination-dot-1'));
  expect(reported()).toEqual([1]);
});
