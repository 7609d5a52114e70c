import { keyPairFrom, seal } from './seal';

const createKeyPair = () => keyPairFrom(crypto.getRandomValues(new Uint8Array(32)));
const keys = { TEST_KEY: 'dGVzdA==', PROFILE_TOKEN: 'šeçret' };

test('only the key pair that asked can read the keys', () => {
  const asked = createKeyPair();
  const payload = seal(asked.publicKey, keys);
  expect(asked.decrypt(payload)).toEqual(keys);
  expect(() => createKeyPair().decrypt(payload)).toThrow();
});

test('a payload that was changed on its way is refused', () => {
  const asked = createKeyPair();
  const payload = seal(asked.publicKey, keys);
  const changed = payload.slice(0, 80) + (payload[80] === 'A' ? 'B' : 'A') + payload.slice(81);
  expect(() => asked.decrypt(changed)).toThrow();
});
