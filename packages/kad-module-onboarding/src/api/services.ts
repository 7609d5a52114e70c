import { AppKeys, getAppKey, getAuthApiKey, getCiamAccessToken } from 'kad-engine';
import { settings } from 'kad-platform/settings';

/** The loyalty programme or the delivery service. For which one a call is, the services see by its key alone. */
export type Programme = 'KudoSavings' | 'Rushko';

export interface Service {
  base: string;
  headers(programme: Programme): Promise<Record<string, string | undefined>>;
}

export const gateway: Service = {
  base: `${settings.services.gateway}/dsl/brands/brindle/countries/ZA`,
  headers: async (programme) => ({ ...(await clientToken()), ...programmeKey(programme) }),
};

/** Has twins of the sign-in calls, and knows the app by its token alone. */
export const bff: Service = { base: `${settings.services.bff}/api/v1`, headers: () => clientToken() };

export async function clientToken() {
  return { Authorization: `Bearer ${await getCiamAccessToken()}` };
}

export function programmeKey(programme: Programme) {
  return { 'x-api-key': programme === 'KudoSavings' ? getAppKey(AppKeys.API_KEY_KUDO_SAVINGS) : getAuthApiKey() };
}
