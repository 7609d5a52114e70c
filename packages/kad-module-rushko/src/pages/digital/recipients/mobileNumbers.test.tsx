/*
 * Checks that different spellings of one South African mobile number are accepted and converted
 * alike, and that incomplete, overlong and foreign numbers are refused.
 */
import { formatRecipientMobileForApi, getRecipientMobileForInput } from './mobileNumbers';
import { isValidRecipientMobile } from './useSavedRecipients';

test.each(['082 123 4567', '27821234567', '+27 82-123-4567', '821234567'])('%s is one valid number', (typed) => {
  expect(isValidRecipientMobile(typed)).toBe(true);
  expect(getRecipientMobileForInput(typed)).toBe('821234567');
  expect(formatRecipientMobileForApi(typed)).toBe('+27821234567');
});

// "271234567" has nine digits but begins with 27, so it is checked as "+271234567" and not as
// "0271234567".
test.each(['', 'none', '82', '08212345678', '271234567', '+44 7700 900123', '+1 202 555 0123'])(
  '"%s" is refused',
  (typed) => expect(isValidRecipientMobile(typed)).toBe(false),
);
