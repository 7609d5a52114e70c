import { classifyAuthError } from './classifyAuthError';

test.each([
  [500, 'UID does not match OnDemand externalMemberId', 'mislink'],
  [401, 'No user returned', 'mislink'],
  [500, 'Token expired', 'auth'],
  [404, undefined, 'auth'],
  [400, 'Bad request', 'unknown'],
])('%i "%s" is %s', (status, message, expected) => {
  expect(classifyAuthError(status, message)).toBe(expected);
});
