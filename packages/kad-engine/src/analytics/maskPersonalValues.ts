import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';

export type EventProperties = Record<string, unknown>;

const IDENTITY = ['id', 'passportNumber'];
const CONTACT = /mobile|phone|e-?mail/i;

/** What the outside services may know: the end of an identity number, and only the fingerprint of a number or address. */
export const maskPersonalValues = (properties: EventProperties): EventProperties =>
  Object.fromEntries(Object.entries(properties).map(([key, value]) => [key, maskValue(key, value)]));

function maskValue(key: string, value: unknown) {
  if (typeof value !== 'string' || value === '') return value;
  if (IDENTITY.includes(key)) return value.slice(-4);
  return CONTACT.test(key) ? fingerprint(value) : value;
}

const fingerprint = (value: string) => bytesToHex(sha256(utf8ToBytes(value.trim().toLowerCase())));
