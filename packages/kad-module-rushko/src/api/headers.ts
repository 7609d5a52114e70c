import { device } from 'kad-platform/device';
import { getStoreIds } from '../addresses/storeContexts';
import { getAuthTokensState, rushkoState } from '../store/access';

export type Headers = Record<string, string | number | undefined>;

/** What every call of the package tells about the customer, the stores and the app. What is absent isn't sent. */
export function getApiHeaderParams(): Headers {
  const slices = rushkoState();
  const customer = slices?.userStoreState.data.user;
  const accessToken = getAuthTokensState()?.accessToken;
  const appVersion = `${device.systemName} ${device.version} (${device.buildNumber})`;
  const buildNumber = Number(device.buildNumber);
  return {
    UserId: customer?.identifier,
    Authorization: accessToken ? `Bearer ${accessToken}` : undefined,
    ...storeHeaders(getStoreIds(slices?.catalogueStoreState.data.storeContexts)),
    'istio-appVersion': buildNumber,
    channel: 'super-app',
    'app-version': appVersion,
    'channel-os': appVersion,
    appversion: buildNumber,
    mobileNumber: customer?.mobile,
    email: customer?.email,
  };
}

function storeHeaders(storeIds: string[]): Headers {
  const list = JSON.stringify(storeIds);
  return { 'istio-storeIds': list, storeids: list, 'aws-cf-cd-storeid': storeIds.join() };
}
