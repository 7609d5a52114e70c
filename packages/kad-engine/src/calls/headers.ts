import { device, getDeviceId } from 'kad-platform/device';
import { HttpError, type HttpRequest } from 'kad-platform/http';
import { getStore } from '../store/holder';
import { getAppKey } from './config/appKeys';
import { BASE_URL, MAPS_BASE_URL, TOKEN_URL } from './endpoints';
import type { APICall } from './types';

type Headers = NonNullable<HttpRequest['headers']>;

export async function getDeviceHeaders(): Promise<Headers> {
  const buildNumber = Number(device.buildNumber);
  return {
    'istio-appVersion': buildNumber,
    channel: 'super-app',
    'app-version': `${device.version} (${device.buildNumber})`,
    'channel-os': `${device.systemName} ${device.osVersion}`,
    appversion: buildNumber,
    'device-id': await getDeviceId(),
  };
}

/** The maps service is not the retailer's: it gets none of the app's headers. */
export const isForMaps = (url: string) => url.startsWith(MAPS_BASE_URL);

/** The identity gateway gets no contact details. */
export function getCustomerHeaders(url: string, withCustomerId: boolean): Headers {
  if (isForMaps(url)) return {};
  const profile = getStore()?.getState().auth.userProfile;
  const storeIds = JSON.stringify((profile?.storeContexts ?? []).map((context) => context.storeId));
  const withContactDetails = !url.includes(BASE_URL);
  return {
    'istio-storeIds': storeIds,
    storeids: storeIds,
    ...(withContactDetails && { mobileNumber: profile?.mobileNumber, UserId: profile?.userId, email: profile?.email }),
    ...(withCustomerId && { 'customer-id': profile?.uuid }),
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

export async function resolveHeaders(headers: APICall['headers'] = {}): Promise<Headers> {
  const entries = Object.entries(headers).map(async ([name, value]) => [name, await value]);
  return Object.fromEntries(await Promise.all(entries));
}

/** The value of an `Authorization` header; undefined without a token. */
export async function bearer(token: string | undefined | Promise<string | undefined>) {
  const value = await token;
  return value ? `Bearer ${value}` : undefined;
}

const CREDENTIAL_HEADER = /^(authorization|x-api-key)$/i;
const EMPTY_CREDENTIAL = /^(Bearer)?\s*(undefined|null)?$/;

/** Without its token or key a request would be refused, and the refusal mistaken for a verdict on what it asked. */
export function requireCredentials(headers: Headers) {
  for (const [name, value] of Object.entries(headers)) {
    if (CREDENTIAL_HEADER.test(name) && EMPTY_CREDENTIAL.test(String(value))) {
      throw new HttpError(`No value for the ${name} header`, 'ERR_NOT_SENT');
    }
  }
}
