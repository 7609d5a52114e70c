import { addBreadcrumb, getErrorMessage } from 'kad-platform/crash-reporting';
import { canOpenLink, openLink } from 'kad-platform/links';
import { settings } from 'kad-platform/settings';
import { getStore } from '../store/holder';
import type { IStoreState } from '../store/model';
import type { LinkOutcome } from './externalLinks';

/** Opens the dialler with the number. */
export async function callPhoneNumber(typed?: string | null): Promise<LinkOutcome> {
  const fail = (event: string, reason: string, details: object): LinkOutcome => {
    addBreadcrumb(event, 'phone', { ...details });
    return { success: false, reason };
  };
  const phoneNumber = normalise(typed ?? '');
  if (!phoneNumber) {
    return fail('callPhoneNumber: invalid phone number', 'Invalid phone number', { phoneNumber: typed });
  }
  try {
    const link = `tel:${phoneNumber}`;
    if (!(await canOpenLink(link))) {
      const reason = 'Phone calls are not supported on this device';
      return fail('callPhoneNumber: not supported on device', reason, { phoneNumber });
    }
    await openLink(link);
    return { success: true };
  } catch (error) {
    const details = { phoneNumber, error: getErrorMessage(error, 'Unknown error') };
    return fail('callPhoneNumber failed', 'Failed to open phone dialer', details);
  }
}

/** The digits, and the plus sign when the number begins with one. */
function normalise(typed: string) {
  const digits = typed.replace(/[^0-9]/g, '');
  return digits && typed.trim().startsWith('+') ? `+${digits}` : digits;
}

export const getPharmacyPhoneNumber = (state?: Pick<IStoreState, 'appConfig'>) =>
  state?.appConfig.data?.callCenterNumbers?.curavo || settings.pharmacyNumber;

export const callPharmacy = () => callPhoneNumber(getPharmacyPhoneNumber(getStore()?.getState()));
