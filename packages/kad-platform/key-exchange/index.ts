import { getRandomBytes } from 'expo-crypto';
import type { KeyPair } from './payload';

/** A fresh key pair; its private half never leaves the phone's memory. */
export async function createKeyPair(): Promise<KeyPair> {
  const { keyPairFrom } = await import('./seal');
  return keyPairFrom(getRandomBytes(32));
}
