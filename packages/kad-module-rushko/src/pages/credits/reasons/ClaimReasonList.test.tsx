/*
 * Checks that a reason is judged by its day and not by its exact end time.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { stopClockAt } from 'kad-engine/testing';
import { ClaimReasonList } from './ClaimReasonList';

// The clock stands at 15:00. The first reason ended the day before and ignores the press; the
// second ended almost 15 hours ago but on the same day, so it still counts. In UTC that second
// time falls on 4 March, so the expected text also depends on the +02:00 day.
test.each([
  ['2025-03-04T23:59:00+02:00', 'Valid until 04/03/2025', 0],
  ['2025-03-05T00:01:00+02:00', 'Valid until 05/03/2025', 1],
])('on 5 March a reason that ends at %s reads "%s" and takes %i presses', (validUntil, text, presses) => {
  stopClockAt('2025-03-05T15:00:00+02:00');
  const onReasonSelected = jest.fn();
  render(<ClaimReasonList reasons={[{ id: '1', name: 'Broken', validUntil }]} onReasonSelected={onReasonSelected} />);
  fireEvent.press(screen.getByText(text));
  expect(onReasonSelected).toHaveBeenCalledTimes(presses);
});
