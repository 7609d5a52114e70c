/*
 * Turns a signed-in identity into a delivery customer record. It obtains a live access token,
 * starts the load of the identity profile on the visit without waiting for it, and asks the
 * customer API for the profile with retries. A good answer is spread over the identity store and
 * the package's slices and returned. A bad one is classified and logged, and the caller gets
 * 'mislinked' or 'failed'.
 */
import { getLiveAccessToken, getStore } from 'kad-engine';
import { type CustomerProfileResponse, customerApi } from '../api/customerApi';
import { getAuthTokensState, rushkoActions } from '../store/access';
import type { CustomerProfile } from '../store/user';
import { classifyAuthError } from './classifyAuthError';
import { fetchDSLProfile } from './fetchDSLProfile';
import { log } from './log';
import { retry } from './retry';
import { isOver, type Visit } from './visit';

/** Finds the delivery account of the signed-in identity. */
export async function handleUserAuthentication(
  visit: Visit,
  isRetry: boolean,
): Promise<CustomerProfile | 'mislinked' | 'failed'> {
  log.info('Starting user authentication', { isRetry });
  // Read before the next call, because only a comparison with the earlier token tells whether it
  // was refreshed.
  const formerToken = getAuthTokensState()?.accessToken;
  const accessToken = await getLiveAccessToken();
  if (!accessToken) {
    log.error('Token refresh failed during authentication', { isRetry });
    return 'failed';
  }
  if (accessToken !== formerToken) log.info('Token refreshed during authentication', { isRetry });
  // Beside the rest; when it gave nothing, a retry asks again.
  visit.identity = Promise.resolve(visit.identity).then((found) => found ?? fetchDSLProfile(visit, accessToken));

  const uid = getStore()?.getState().auth.uid ?? '';
  // Four calls at most: the first one and the three retries that are the default.
  const answer = await retry(() => customerApi.getUserProfile(uid, accessToken));
  // A sign-out during the calls must not be followed by writing this customer into the store. This
  // 'failed' opens no retry dialog, because untilDone checks the visit before it looks at the
  // result.
  if (isOver(visit)) return 'failed';
  if (answer.ok && answer.result.userProfile) {
    log.info('User authenticated successfully', { isRetry });
    return applyCustomerProfile(answer.result);
  }

  // An ok answer without a userProfile also gets here. Without a response status the code is 0,
  // and the message falls back to the error's own.
  const errorCode = answer.error?.response?.status ?? 0;
  const errorMessage = answer.error?.response?.data?.exception ?? answer.error?.message;
  const errorClassification = classifyAuthError(errorCode, errorMessage);
  const isMislinked = errorClassification === 'mislink';
  log.error(whatFailed(isMislinked, errorCode), { isRetry, errorMessage, errorCode, errorClassification });
  // Only a first attempt can give 'mislinked'. The same classification on a retry gives 'failed',
  // so the customer sees the dialog again.
  return isMislinked && !isRetry ? 'mislinked' : 'failed';
}

function applyCustomerProfile({ userProfile, paymentPopUpAtCheckoutCounter }: CustomerProfileResponse) {
  // The account and the addresses stay out of the record that goes to the store and to the caller.
  const { account, addresses, ...customer } = userProfile;
  const { identifier, userSegment = {}, generalPreferences, communicationPreferences } = customer;
  const auth = getStore()?.getActions().auth;
  auth?.updateUserProfile({ userId: identifier, generalPreferences, communicationPreferences });
  // Not merged: a flag that is gone is off.
  auth?.setFeatureFlags(userSegment);

  const slices = rushkoActions();
  slices?.userStoreState.updateUser(customer);
  slices?.appStoreState.updatePaymentPopupAtCheckoutCounter(paymentPopUpAtCheckoutCounter);
  slices?.appStoreState.updateIsNewSessionAndResetCapacityState();
  return customer;
}

function whatFailed(isMislinked: boolean, status: number) {
  if (isMislinked) return 'Authentication failed with client error';
  return [400, 401, 404].includes(status)
    ? 'Authentication failed and requires user retry'
    : 'Authentication failed after retries';
}
