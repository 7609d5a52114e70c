export interface KeyPair {
  publicKey: string;
  /** Fails when the payload was not made for this key pair, or was changed on its way. */
  decrypt(payload: string): Promise<Record<string, string>>;
}

/** Goes into the key derivation, so that a derived key serves this purpose only. */
export const PURPOSE = 'application keys';

const PUBLIC_KEY_LENGTH = 32;

export function partsOf(payload: string) {
  const bytes = fromBase64(payload);
  return { sender: bytes.subarray(0, PUBLIC_KEY_LENGTH), sealed: bytes.subarray(PUBLIC_KEY_LENGTH) };
}

export function toBase64(bytes: Uint8Array) {
  return btoa(String.fromCharCode(...bytes));
}

export function fromBase64(text: string) {
  return Uint8Array.from(atob(text), (character) => character.charCodeAt(0));
}
