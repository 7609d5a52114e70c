import { gcm } from '@noble/ciphers/aes.js';
import { bytesToUtf8, concatBytes, managedNonce, utf8ToBytes } from '@noble/ciphers/utils.js';
import { x25519 } from '@noble/curves/ed25519.js';
import { hkdf } from '@noble/hashes/hkdf.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { fromBase64, type KeyPair, PURPOSE, partsOf, toBase64 } from './payload';

/** A browser has these methods built in, see index.web.ts. */
const cipher = managedNonce(gcm);

/** Encrypts a record of keys so that only the owner of the public key can read it. */
export function seal(publicKey: string, keys: Record<string, string>): string {
  const receiver = fromBase64(publicKey);
  const sender = x25519.keygen();
  const key = sharedKey(x25519.getSharedSecret(sender.secretKey, receiver), sender.publicKey, receiver);
  return toBase64(concatBytes(sender.publicKey, cipher(key).encrypt(utf8ToBytes(JSON.stringify(keys)))));
}

export function keyPairFrom(secretKey: Uint8Array): KeyPair {
  const publicKey = x25519.getPublicKey(secretKey);
  return {
    publicKey: toBase64(publicKey),
    async decrypt(payload) {
      const { sender, sealed } = partsOf(payload);
      const key = sharedKey(x25519.getSharedSecret(secretKey, sender), sender, publicKey);
      return JSON.parse(bytesToUtf8(cipher(key).decrypt(sealed)));
    },
  };
}

function sharedKey(secret: Uint8Array, sender: Uint8Array, receiver: Uint8Array) {
  return hkdf(sha256, secret, concatBytes(sender, receiver), utf8ToBytes(PURPOSE), 32);
}
