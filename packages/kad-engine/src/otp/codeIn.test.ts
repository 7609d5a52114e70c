/*
 * Pins down that the first four digits directly before a full stop win, even as the tail of a
 * longer number.
 */
import { codeIn } from './codeIn';

test.each([
  ['Your one-time PIN is 4821. Do not share it.', '4821'],
  ['Your one-time PIN is 4821', ''],
  ['Ref 98765. Code 1234.', '8765'],
  ['123. 4567.', '4567'],
])('%s → "%s"', (sms, code) => expect(codeIn(sms)).toBe(code));
