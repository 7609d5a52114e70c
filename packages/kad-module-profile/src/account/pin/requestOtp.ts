import { isRequestCanceled, withLoader } from 'kad-engine';
import { ProfileApi } from '../api';
import { showCouldNotUpdate } from '../updateUserProfile';

/** Has a PIN sent to the number. `onSent` also runs when only a "Retry" succeeds. */
export async function requestOtpFromBackend(mobileNumber: string, onSent: (reference: string) => void): Promise<void> {
  const target = { type: 'SMS', identifier: mobileNumber, targetIsVerified: false } as const;
  const response = await withLoader(() => ProfileApi.generateOTP({ target, action: 'verify' }));
  const reference = response.result?.reference;
  if (reference) onSent(reference);
  else if (!isRequestCanceled(response.error)) showCouldNotUpdate(() => requestOtpFromBackend(mobileNumber, onSent));
}
