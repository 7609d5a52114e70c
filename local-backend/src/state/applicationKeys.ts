import { randomBytes } from 'node:crypto';

const names = [
  'X_API_KEY_RUSHKO',
  'API_KEY_KUDO_SAVINGS',
  'PROFILE_TOKEN',
  'TEST_KEY',
  'GOOGLE_MAPS_API_KEY_ANDROID',
  'GOOGLE_MAPS_API_KEY_IOS',
  'APPSFLYER_KEY',
] as const;

export type ApplicationKeys = Record<(typeof names)[number], string>;

/** Keys of the environment win over the kept ones; what neither has is made up. TEST_KEY travels as Base64. */
export function applicationKeys(kept: Partial<ApplicationKeys> = {}): ApplicationKeys {
  return Object.fromEntries(
    names.map((name) => [name, process.env[name] || kept[name] || newKey()]),
  ) as ApplicationKeys;
}

/** Base64 text that stays printable when it is decoded, and needs no encoding in an address. */
const newKey = () => Buffer.from(randomBytes(12).toString('hex')).toString('base64');
