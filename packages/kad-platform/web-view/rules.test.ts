/*
 * Checks maySendMessages against one https source: each row pairs a page's address with whether
 * its messages count.
 */
import { maySendMessages } from './rules';

jest.mock('../links', () => ({ openLink: jest.fn() }));

// Letter case, port 443 and user info leave the origin the same; a longer host, plain http or a
// non-address is refused.
test.each([
  ['https://pay.example.com/done', true],
  ['https://PAY.example.com:443/done', true],
  ['https://user@pay.example.com/done', true],
  ['https://pay.example.com@elsewhere.example/', false],
  ['https://pay.example.com.elsewhere.example/', false],
  ['http://pay.example.com/', false],
  ['null', false],
])('a page at %s may report a payment: %s', (url, isAllowed) => {
  expect(maySendMessages(url, { source: { uri: 'https://pay.example.com/page' } })).toBe(isAllowed);
});
