import { fingerprintOf } from 'kad-platform/fingerprint';

export type EventProperties = Record<string, unknown>;

const IDENTITY = ['id', 'passportNumber'];
const CONTACT = /mobile|phone|e-?mail/i;

/** What the outside services may know: the end of an identity number, and only the fingerprint of a number or address. */
export async function maskPersonalValues(properties: EventProperties): Promise<EventProperties> {
  const masked = Object.entries(properties).map(async ([key, value]) => [key, await maskValue(key, value)]);
  return Object.fromEntries(await Promise.all(masked));
}

function maskValue(key: string, value: unknown) {
  if (typeof value !== 'string' || value === '') return value;
  if (IDENTITY.includes(key)) return value.slice(-4);
  return CONTACT.test(key) ? fingerprintOf(value.trim().toLowerCase()) : value;
}
