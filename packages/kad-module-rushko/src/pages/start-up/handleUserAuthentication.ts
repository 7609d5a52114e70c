import type { CustomerProfile, CustomerProfileResponse } from 'kad-contracts/customer';
import { AuthAPI, getLiveAccessToken, getStore, loadIdentityProfile } from 'kad-engine';
import { MODULE_ID } from '../../constants';
import { findPendingAddress, forgetPendingAddress, reportAddressInUse } from '../../customer/addresses/addressInUse';
import { getAuthTokensState } from '../../session/signedIn';
import { deliveryActions } from '../../store';
import { classifyAuthError } from './classifyAuthError';
import { log } from './log';
import { retry } from './retry';
import { isAbandoned, type StartUpRun } from './startUpRun';

/** Finds the delivery account of the signed-in identity. */
export async function handleUserAuthentication(
  run: StartUpRun,
  isRetry: boolean,
): Promise<CustomerProfile | 'mislinked' | 'failed'> {
  log.info('Starting user authentication', { isRetry });
  const formerToken = getAuthTokensState()?.accessToken;
  const accessToken = await getLiveAccessToken();
  if (!accessToken) {
    log.error('Token refresh failed during authentication', { isRetry });
    return 'failed';
  }
  if (accessToken !== formerToken) log.info('Token refreshed during authentication', { isRetry });
  // The identity profile loads in parallel. A retry asks for it again only when it failed.
  run.identity = Promise.resolve(run.identity).then((found) => found ?? fetchDSLProfile());

  const uid = getStore()?.getState().auth.uid ?? '';
  const response = await retry(() => AuthAPI.getUserProfileV2(uid, accessToken, MODULE_ID));
  if (isAbandoned(run)) return 'failed';
  if (response.ok && response.result.userProfile) {
    log.info('User authenticated successfully', { isRetry });
    return applyCustomerProfile(response.result);
  }

  const errorCode = response.error?.response?.status ?? 0;
  const errorMessage = response.error?.response?.data?.exception ?? response.error?.message;
  const errorClassification = classifyAuthError(errorCode, errorMessage);
  const isMislinked = errorClassification === 'mislink';
  log.error(failureLogText(isMislinked, errorCode), { isRetry, errorMessage, errorCode, errorClassification });
  return isMislinked && !isRetry ? 'mislinked' : 'failed';
}

/** The profile of the identity service: names, loyalty cards. The shop also opens without it. */
const fetchDSLProfile = async () => (await loadIdentityProfile()).result ?? undefined;

function applyCustomerProfile({ userProfile, paymentPopUpAtCheckoutCounter }: CustomerProfileResponse) {
  const { account, addresses, ...profile } = userProfile;
  const served = (addresses ?? []).filter(({ notifyWhenAddressServiced }) => !notifyWhenAddressServiced);
  // None is in use while the stores of a first address have not been found, or when the one in use was deleted and the app
  // closed before another took its place: the customer has been told that it is the first of the others.
  const unusedAddress = profile.lastUsedAddress ? undefined : served[0];
  const addressToReport = findPendingAddress(served) ?? unusedAddress;
  const customer = addressToReport ? { ...profile, lastUsedAddress: addressToReport } : profile;
  storeCustomer(customer);
  if (addressToReport) reportAddressInUse(addressToReport);
  else forgetPendingAddress();
  const { app } = deliveryActions();
  app.updatePaymentPopupAtCheckoutCounter(paymentPopUpAtCheckoutCounter);
  app.updateIsNewSessionAndResetCapacityState();
  return customer;
}

export function storeCustomer(customer: CustomerProfile) {
  const { identifier, userSegment, generalPreferences, communicationPreferences } = customer;
  const auth = getStore()?.getActions().auth;
  auth?.updateUserProfile({ userId: identifier, generalPreferences, communicationPreferences });
  // Replace the flags: one that the service no longer sends is off.
  auth?.setFeatureFlags(userSegment ?? {});
  deliveryActions().user.updateUser(customer);
}

function failureLogText(isMislinked: boolean, status: number) {
  if (isMislinked) return 'Authentication failed with client error';
  return [400, 401, 404].includes(status)
    ? 'Authentication failed and requires user retry'
    : 'Authentication failed after retries';
}
