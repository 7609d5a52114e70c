import { createKeyPair as createInBrowser } from './index.web';
import { keyPairFrom, seal } from './seal';

const createOnPhone = async () => keyPairFrom(crypto.getRandomValues(new Uint8Array(32)));
const keys = { TEST_KEY: 'dGVzdA==', PROFILE_TOKEN: 'šeçret' };

describe.each([
  ['a phone', createOnPhone],
  ['a browser', createInBrowser],
])('keys sealed for %s', (_where, createKeyPair) => {
  test('are read by the key pair that asked, and by no other', async () => {
    const asked = await createKeyPair();
    const payload = seal(asked.publicKey, keys);
    expect(await asked.decrypt(payload)).toEqual(keys);
    await expect((await createKeyPair()).decrypt(payload)).rejects.toThrow();
  });

  test('are refused when they were changed on their way', async () => {
    const asked = await createKeyPair();
    const payload = seal(asked.publicKey, keys);
    const changed = payload.slice(0, 80) + (payload[80] === 'A' ? 'B' : 'A') + payload.slice(81);
    await expect(asked.decrypt(changed)).rejects.toThrow();
  });
});
