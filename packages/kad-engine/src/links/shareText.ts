import { captureException } from 'kad-platform/crash-reporting';
import { shareText as openShareSheet } from 'kad-platform/sharing';
import type { SharedText } from 'kad-platform/sharing/types';
import { ToastyType } from '../constants';
import { showToast } from '../toasts/showToast';

/** Offers the text in the share sheet. A browser without one copies it, which counts as shared. Never throws. */
export async function shareText(text: SharedText): Promise<'shared' | 'dismissed' | 'failed'> {
  try {
    const outcome = await openShareSheet(text);
    if (outcome !== 'copied') return outcome;
    showToast({ message: 'Copied to the clipboard', type: ToastyType.Info });
    return 'shared';
  } catch (error) {
    captureException(error);
    return 'failed';
  }
}
