import { debounce } from './debounce';

test('only the last of several quick calls is made, when it has been quiet', () => {
  jest.useFakeTimers();
  const search = jest.fn();
  const searchLater = debounce(search, 300);
  for (const text of ['m', 'mi', 'milk']) {
    searchLater(text);
    jest.advanceTimersByTime(100);
  }
  expect(search).not.toHaveBeenCalled();
  jest.advanceTimersByTime(200);
  expect(search.mock.calls).toEqual([['milk']]);
});
