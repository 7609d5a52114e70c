import { toHex } from './toHex';

/** The SHA-256 of a text, in hexadecimal digits. Only pages from https or this machine can make one. */
export async function fingerprintOf(text: string): Promise<string> {
  return toHex(new Uint8Array(await crypto.subtle.digest('SHA-256', new TextEncoder().encode(text))));
}
