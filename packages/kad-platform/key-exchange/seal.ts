import { xchacha20poly1305 } from '@noble/ciphers/chacha.js';
import { bytesToUtf8, concatBytes, managedNonce, utf8ToBytes } from '@noble/ciphers/utils.js';
import { x25519 } from '@noble/curves/ed25519.js';
import { hkdf } from '@noble/hashes/hkdf.js';
import { sha256 } from '@noble/hashes/sha2.js';

const PUBLIC_KEY_LENGTH = 32;
const cipher = managedNonce(xchacha20poly1305);

/** Encrypts a record of keys so that only the owner of the public key can read it. */
export function seal(publicKey: string, keys: Record<string, string>): string {
  const receiver = fromBase64(publicKey);
  const sender = x25519.keygen();
  const key = sharedKey(x25519.getSharedSecret(sender.secretKey, receiver), sender.publicKey, receiver);
  return toBase64(concatBytes(sender.publicKey, cipher(key).encrypt(utf8ToBytes(JSON.stringify(keys)))));
}

export interface KeyPair {
  publicKey: string;
  /** Throws when the payload was not made for this key pair, or was changed on its way. */
  decrypt(payload: string): Record<string, string>;
}

export function keyPairFrom(secretKey: Uint8Array): KeyPair {
  const publicKey = x25519.getPublicKey(secretKey);
  return {
    publicKey: toBase64(publicKey),
    decrypt(payload) {
      const bytes = fromBase64(payload);
      const sender = bytes.subarray(0, PUBLIC_KEY_LENGTH);
      const key = sharedKey(x25519.getSharedSecret(secretKey, sender), sender, publicKey);
      return JSON.parse(bytesToUtf8(cipher(key).decrypt(bytes.subarray(PUBLIC_KEY_LENGTH))));
    },
  };
}

function sharedKey(secret: Uint8Array, sender: Uint8Array, receiver: Uint8Array) {
  return hkdf(sha256, secret, concatBytes(sender, receiver), utf8ToBytes('application keys'), 32);
}

function toBase64(bytes: Uint8Array) {
  return btoa(String.fromCharCode(...bytes));
}

function fromBase64(text: string) {
  return Uint8Array.from(atob(text), (character) => character.charCodeAt(0));
}
