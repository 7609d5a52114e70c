import { shownText } from '../debug/displayText';
import { scrubSensitiveData, scrubSensitiveString } from './scrub';

test.each([
  ['Authorization: bEaRer  abc.def', 'Authorization: Bearer [Redacted]'],
  [
    'https://s/customers/4711/customer-profile/v2/tok?lang=en',
    'https://s/customers/[Redacted]/customer-profile/v2/[Redacted]?lang=en',
  ],
  ['https://s/x?email=a@b.co&page=2#top', 'https://s/x?email=[Redacted]&page=2#top'],
  ['https://s/x?refreshToken=r&key=k&sort=name', 'https://s/x?refreshToken=[Redacted]&key=[Redacted]&sort=name'],
  ['sent {"cvv":123,"id":"p-1"}', 'sent {"cvv":"[Redacted]","id":"p-1"}'],
  ['got eyJhbGciOiJIUzI1NiJ9.eyJzdWIi.sig here', 'got [Redacted] here'],
])('%s', (text, expected) => {
  expect(scrubSensitiveString(text)).toBe(expected);
});

test('values of sensitive keys, errors and circles', () => {
  const record: Record<string, unknown> = {
    'x-api-key': 'k',
    note: 'Bearer abc',
    list: [{ first_name: 'Thandi' }, 3, null],
    error: new TypeError('Bearer abc'),
  };
  record.itself = record;
  expect(scrubSensitiveData(record)).toEqual({
    'x-api-key': '[Redacted]',
    note: 'Bearer [Redacted]',
    list: [{ first_name: '[Redacted]' }, 3, null],
    error: { name: 'TypeError', message: 'Bearer [Redacted]' },
    itself: '[Redacted]',
  });
});

test('a secret below the twelfth level does not slip through', () => {
  let deep: unknown = { password: 'secret' };
  for (let level = 0; level < 20; level++) deep = { deep };
  expect(JSON.stringify(scrubSensitiveData(deep))).not.toContain('secret');
});

test.each([
  ['otp', '4711'],
  ['saIdNumber', '9001015009087'],
  ['id', '9001015009087'],
  ['passportNumber', 'A01234567'],
  ['loyaltyCardNumber', '9710084000000001'],
  ['dateOfBirth', '12/04/1988'],
  ['cvv', 471],
  ['paymentCardToken', 'tok_4711'],
  ['voucherCode', 'GIFT-4711'],
  ['content', `data:image/png;base64,${'iVBORw0K'.repeat(40)}`],
])('%s is neither logged nor shown in the call viewer', (key, value) => {
  const body = { lines: [{ [key]: value, product: { id: 'milk' } }] };
  for (const text of [JSON.stringify(scrubSensitiveData(body)), shownText(body)]) {
    expect(text).toContain('milk');
    expect(text).not.toContain(String(value).slice(-12));
  }
});
