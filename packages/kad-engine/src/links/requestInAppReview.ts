import { captureException } from 'kad-platform/crash-reporting';
import { canOpenLink, openLink } from 'kad-platform/links';
import { settings } from 'kad-platform/settings';
import { Platform } from 'react-native';
import { ToastyType } from '../constants';
import { showToast } from '../toasts/showToast';

/** Opens the app's page in the Android store; phones without that store do nothing. */
export async function requestInAppReview(): Promise<void> {
  const page = `market://details?id=${settings.bundleId}`;
  try {
    if (await canOpenLink(page)) openLink(page).catch(() => {});
    else if (Platform.OS === 'web') {
      showToast({ message: 'You can rate the app on an Android phone.', type: ToastyType.Info });
    }
  } catch (error) {
    captureException(error);
  }
}
