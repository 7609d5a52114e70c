import {
  type APICall,
  AppKeys,
  bearer,
  FeatureFlags,
  getAppKey,
  getAuthApiKey,
  getCiamAccessToken,
  lastKnownFlag,
} from 'kad-engine';
import { settings } from 'kad-platform/settings';

/** The loyalty programme or the delivery service. The gateway tells them apart by the API key alone. */
export type Programme = 'KudoSavings' | 'Rushko';

interface Service {
  base: string;
  headers(programme: Programme): APICall['headers'];
}

export const gateway: Service = {
  base: `${settings.services.gateway}/dsl/brands/brindle/countries/ZA`,
  headers: (programme) => ({ ...clientToken(), ...programmeKey(programme) }),
};

/** The back end for the front end offers the gateway's sign-in calls too, and takes no API key. */
export const bff: Service = { base: `${settings.services.bff}/api/v1`, headers: clientToken };

/** The back end that the app configuration names for the sign-in calls. */
export const signInService = () => (lastKnownFlag(FeatureFlags.EnableBFF) ? bff : gateway);

export function clientToken() {
  return { Authorization: bearer(getCiamAccessToken()) };
}

export function programmeKey(programme: Programme) {
  return { 'x-api-key': programme === 'KudoSavings' ? getAppKey(AppKeys.API_KEY_KUDO_SAVINGS) : getAuthApiKey() };
}
