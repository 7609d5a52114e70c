import { hasAppSettings, openAppSettings } from 'kad-platform/links';
import { ToastyType } from '../constants';
import { showToast } from '../toasts/showToast';

/** For a permission that the app cannot ask for again. A browser does not let a page open its settings. */
export async function openPermissionSettings(permission: string) {
  if (hasAppSettings) await openAppSettings();
  else showToast({ message: `Allow ${permission} in your browser's site settings.`, type: ToastyType.Info });
}
