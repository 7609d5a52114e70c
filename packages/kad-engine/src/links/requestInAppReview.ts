import { captureException } from 'kad-platform/crash-reporting';
import { canOpenLink, openLink } from 'kad-platform/links';
import { settings } from 'kad-platform/settings';

/** Opens the app's page in the Android store; phones without that store do nothing. */
export async function requestInAppReview(): Promise<void> {
  const page = `market://details?id=${settings.bundleId}`;
  try {
    if (await canOpenLink(page)) openLink(page).catch(() => {});
  } catch (error) {
    captureException(error);
  }
}
