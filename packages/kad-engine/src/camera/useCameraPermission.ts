import { imagePicker } from 'kad-platform/image-picker';
import type { PermissionState } from 'kad-platform/permission';

/** Taking a photo, or choosing one from the phone's library. */
export type PermissionKind = 'camera' | 'media';

/** Choosing a photo needs no permission: the phone's own picker hands over only what the customer chose. */
export async function resolvePermission(
  kind: PermissionKind,
  operation: 'checkCameraPermission' | 'requestCameraPermission',
): Promise<PermissionState> {
  if (kind === 'media') return 'granted';
  return imagePicker[operation]();
}

const checkPermission = (kind: PermissionKind) => resolvePermission(kind, 'checkCameraPermission');
const requestPermission = (kind: PermissionKind) => resolvePermission(kind, 'requestCameraPermission');

/** Asks once, and only a customer who has not decided yet. */
export async function checkAndRequestPermission(kind: PermissionKind): Promise<PermissionState> {
  const known = await checkPermission(kind);
  return known === 'denied' || known === 'unavailable' ? requestPermission(kind) : known;
}

/** Nothing uses it yet. */
export const useCameraPermission = () => ({ checkPermission, requestPermission, checkAndRequestPermission });
