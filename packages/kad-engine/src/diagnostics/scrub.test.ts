import { scrubSensitiveData, scrubSensitiveString } from './scrub';

test.each([
  ['Authorization: bEaRer  abc.def', 'Authorization: Bearer [Redacted]'],
  [
    'https://s/customers/4711/customer-profile/v2/tok?lang=en',
    'https://s/customers/[Redacted]/customer-profile/v2/[Redacted]?lang=en',
  ],
  ['https://s/x?email=a@b.co&page=2#top', 'https://s/x?email=[Redacted]&page=2#top'],
  ['https://s/x?refreshToken=kept', 'https://s/x?refreshToken=kept'],
  ['got eyJhbGciOiJIUzI1NiJ9.eyJzdWIi.sig here', 'got [Redacted] here'],
])('%s', (text, expected) => {
  expect(scrubSensitiveString(text)).toBe(expected);
});

test('values of sensitive keys, errors and circles', () => {
  const record: Record<string, unknown> = {
    'x-api-key': 'k',
    phoneNumber: 'Bearer abc',
    list: [{ first_name: 'Thandi' }, 3, null],
    error: new TypeError('Bearer abc'),
  };
  record.itself = record;
  expect(scrubSensitiveData(record)).toEqual({
    'x-api-key': '[Redacted]',
    phoneNumber: 'Bearer [Redacted]',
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
