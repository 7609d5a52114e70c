import { type KeyPair, PURPOSE, partsOf, toBase64 } from './payload';

const NONCE_LENGTH = 12;

/** A fresh key pair; its private half never leaves the page. */
export async function createKeyPair(): Promise<KeyPair> {
  try {
    return await builtInKeyPair();
  } catch {
    // An older browser, or a page opened over the local network without https.
    const { keyPairFrom } = await import('./seal');
    return keyPairFrom(crypto.getRandomValues(new Uint8Array(32)));
  }
}

/** What `keyPairFrom` does, without a library: the first screen waits for it. */
async function builtInKeyPair(): Promise<KeyPair> {
  const { subtle } = crypto;
  const pair = (await subtle.generateKey('X25519', false, ['deriveBits'])) as CryptoKeyPair;
  const publicKey = new Uint8Array(await subtle.exportKey('raw', pair.publicKey));

  return {
    publicKey: toBase64(publicKey),
    async decrypt(payload) {
      const { sender, sealed } = partsOf(payload);
      const senderKey = await subtle.importKey('raw', sender, 'X25519', false, []);
      const secret = await subtle.deriveBits({ name: 'X25519', public: senderKey }, pair.privateKey, 256);
      const key = await subtle.deriveKey(
        {
          name: 'HKDF',
          hash: 'SHA-256',
          salt: new Uint8Array([...sender, ...publicKey]),
          info: new TextEncoder().encode(PURPOSE),
        },
        await subtle.importKey('raw', secret, 'HKDF', false, ['deriveKey']),
        { name: 'AES-GCM', length: 256 },
        false,
        ['decrypt'],
      );
      const iv = sealed.subarray(0, NONCE_LENGTH);
      const text = await subtle.decrypt({ name: 'AES-GCM', iv }, key, sealed.subarray(NONCE_LENGTH));
      return JSON.parse(new TextDecoder().decode(text));
    },
  };
}
