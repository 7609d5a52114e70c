/*
 * Answers whether the camera may be used, from the browser's stored permission if it can be read,
 * otherwise by opening the camera.
 */
import type { PermissionState } from '../permission';

export { CodeScanner } from './LazyCodeScanner.web';

export async function checkScannerPermission(): Promise<PermissionState> {
  if (!navigator.mediaDevices) return 'unavailable';
  const permission = await navigator.permissions?.query({ name: 'camera' as PermissionName }).catch(() => undefined);
  // Some browsers tell only when the camera is opened.
  if (!permission) return requestScannerPermission();
  // The question is still open, so this is "denied", which differs from the "blocked" of a
  // refusal.
  if (permission.state === 'prompt') return 'denied';
  return permission.state === 'granted' ? 'granted' : 'blocked';
}

/** Browsers ask when the camera is first used. */
export async function requestScannerPermission(): Promise<PermissionState> {
  if (!navigator.mediaDevices) return 'unavailable';
  try {
    const stream = await navigator.mediaDevices.getUserMedia({ video: true });
    // The stream served only to get the answer; unstopped, it would keep the camera on.
    for (const track of stream.getTracks()) track.stop();
    return 'granted';
  } catch (error) {
    return (error as DOMException).name === 'NotAllowedError' ? 'blocked' : 'unavailable';
  }
}
