import type { KeyPair } from './seal';

/** A fresh key pair; its private half never leaves the page. The code for it comes after the first screen. */
export async function createKeyPair(): Promise<KeyPair> {
  const { keyPairFrom } = await import('./seal');
  return keyPairFrom(crypto.getRandomValues(new Uint8Array(32)));
}
