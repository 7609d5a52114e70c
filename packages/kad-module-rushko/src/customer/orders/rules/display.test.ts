import { DisplayOptions } from '../constants';
import { determineActiveOrderStatusButtonText, determineRateAndTipModalVisibility } from './display';

test.each([
  ['payment-pending', 'Edit/View'],
  ['created', ''],
  ['items-missing', 'Choose backup'],
  ['pick-complete', 'Edit/View'],
  ['pack-dropped', 'View'],
  ['arrived', 'Track Driver'],
  ['delivery-missing', 'Open Wallet'],
  ['delivery-confirmed', ''],
])('the step %s offers %p', (code, text) => {
  expect(determineActiveOrderStatusButtonText(code)).toBe(text);
});

test.each([
  [120, true, DisplayOptions.ShowAndEdit, true],
  [121, false, DisplayOptions.ShowAndEdit, false],
  [10, true, DisplayOptions.OnlyShow, false],
  [10, false, DisplayOptions.OnlyShow, true],
])(
  '%i minutes after delivery, rated: %p, tip option %i: rate and tip opens: %p',
  (minutes, isRated, tipDriver, opens) => {
    jest.useFakeTimers();
    const deliveredAt = new Date(Date.now() - minutes * 60_000).toISOString();
    expect(determineRateAndTipModalVisibility(true, true, deliveredAt, isRated, { tipDriver })).toBe(opens);
  },
);
