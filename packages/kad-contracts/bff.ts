import type { Wrapped } from './gateway';

// The twins of the gateway's calls answer with the gateway's types.

export interface ClientTokenResponse {
  access_token?: string;
}

export interface AppConfiguration {
  featureFlags?: { Key: string; Value: boolean }[];
  callCenterNumbers?: Record<string, string>;
  /** Encrypted for the key pair of the request. */
  applicationKeys?: string;
}

/** Each is true as a boolean or as the text "true". */
export type BirthDateCheckResponse = Wrapped<{
  isMatchingBirthdate?: boolean | string;
  isMigrationProfile?: boolean | string;
}>;
