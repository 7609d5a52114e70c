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

/** The keys that travel in the header `x-api-key`. TEST_KEY is the identity key. */
export type GatewayKey = 'API_KEY_KUDO_SAVINGS' | 'X_API_KEY_RUSHKO' | 'TEST_KEY';

/** The app gets TEST_KEY as Base64 and sends it decoded. */
export const headerValueOf = (keys: ApplicationKeys, name: GatewayKey) =>
  name === 'TEST_KEY' ? Buffer.from(keys[name], 'base64').toString() : keys[name];

/** Keys of the environment win over the kept ones; what neither has is made up. */
export function applicationKeys(kept: Partial<ApplicationKeys> = {}): ApplicationKeys {
  return Object.fromEntries(
    names.map((name) => [name, process.env[name] || kept[name] || newKey()]),
  ) as ApplicationKeys;
}

/** Base64 text that stays printable when it is decoded, and needs no encoding in an address. */
const newKey = () => Buffer.from(randomBytes(12).toString('hex')).toString('base64');
