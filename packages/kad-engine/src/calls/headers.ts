import { device, getDeviceId } from 'kad-platform/device';
import { getStore } from '../store/holder';
import { getAppKey } from './appKeys';
import { BASE_URL, MAPS_BASE_URL, TOKEN_URL } from './endpoints';
import type { APICall } from './types';

type Headers = NonNullable<APICall['headers']>;

/** What every call tells about the app, the phone and, where the service may know, the customer. */
export async function getDefaultHeaders(url: string, withCustomerId: boolean): Promise<Headers> {
  const profile = getStore()?.getState().auth.userProfile;
  const storeIds = JSON.stringify((profile?.storeContexts ?? []).map((context) => context.storeId));
  const buildNumber = Number(device.buildNumber);
  const isForMaps = url.startsWith(MAPS_BASE_URL);
  const knowsCustomer = !isForMaps && !url.includes(BASE_URL);
  return {
    'istio-storeIds': storeIds,
    'istio-appVersion': buildNumber,
    channel: 'super-app',
    'app-version': `${device.version} (${device.buildNumber})`,
    'channel-os': `${device.systemName} ${device.osVersion}`,
    storeids: storeIds,
    appversion: buildNumber,
    'device-id': await getDeviceId(),
    ...(knowsCustomer && { mobileNumber: profile?.mobileNumber, UserId: profile?.userId, email: profile?.email }),
    ...(withCustomerId && !isForMaps && { 'customer-id': profile?.uuid }),
  };
}

/** Header source to header name becomes header name to value. */
export function mapCustomHeaders(customHeaders: Record<string, string> = {}): Headers {
  const sources = new Map([
    ['TOKEN_URL', TOKEN_URL],
    ['GRANT_TYPE', 'client_credentials'],
    ['x-api-key', getAppKey('API_KEY_KUDO_SAVINGS')],
  ]);
  return Object.fromEntries(Object.entries(customHeaders).map(([source, name]) => [name, sources.get(source)]));
}

/** No header at all without a token: "Bearer undefined" would only hide what is wrong. */
export const bearer = (token: string | undefined) => (token ? `Bearer ${token}` : undefined);
