import { settings } from 'kad-platform/settings';

/** The form in which test tools find a control: the phone's resource id. */
export function generateTestId(id: string): string;
export function generateTestId(id?: string): string | undefined;
export function generateTestId(id?: string) {
  const prefix = `${settings.bundleId}:id/`;
  return !id || id.startsWith(prefix) ? id || undefined : prefix + id;
}
