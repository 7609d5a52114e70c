import { device } from 'kad-platform/device';
import { getAuthTokensState } from '../session/signedIn';
import { getStoreIds } from '../session/storeContexts';
import { deliveryState } from '../store';

type Headers = Record<string, string | number | undefined>;

/** What every call of the package tells about the customer, the stores and the app. What is absent isn't sent. */
export function getApiHeaderParams(): Headers {
  const slices = deliveryState();
  const customer = slices.user.user;
  const accessToken = getAuthTokensState()?.accessToken;
  const appVersion = `${device.systemName} ${device.version} (${device.buildNumber})`;
  const buildNumber = Number(device.buildNumber);
  return {
    UserId: customer?.identifier,
    ...(accessToken && { Authorization: `Bearer ${accessToken}` }),
    ...storeHeaders(getStoreIds(slices.catalogue.storeContexts)),
    'istio-appVersion': buildNumber,
    channel: 'super-app',
    'app-version': appVersion,
    'channel-os': appVersion,
    appversion: buildNumber,
    mobileNumber: customer?.mobile,
    email: customer?.email,
  };
}

/** Also for a call about other stores than the customer's: pass them as its `customHeaders`. */
export function storeHeaders(storeIds: string[]): Headers {
  const list = JSON.stringify(storeIds);
  return { 'istio-storeIds': list, storeids: list, 'aws-cf-cd-storeid': storeIds.join() };
}
