import { withLoader } from 'kad-engine';
import { ProfileApi } from '../api';
import { showCouldNotUpdate } from '../updateUserProfile';

/** Has a PIN sent to the number. `onSent` also runs when only a "Retry" succeeds. */
export async function requestOtpFromBackend(mobileNumber: string, onSent: (reference: string) => void): Promise<void> {
  const target = { type: 'SMS', identifier: mobileNumber, targetIsVerified: false } as const;
  const outcome = await withLoader(() => ProfileApi.generateOTP({ target, action: 'verify' }));
  if (outcome === 'signed out') return;
  if (outcome.state === 'done') onSent(outcome.result.reference ?? '');
  else showCouldNotUpdate(() => requestOtpFromBackend(mobileNumber, onSent), outcome);
}
