export type PermissionState = 'unavailable' | 'denied' | 'limited' | 'granted' | 'blocked';

/** "blocked" is a refusal for good: the phone shows no question any more, only its settings help. */
export function permissionState({ granted, canAskAgain }: { granted: boolean; canAskAgain: boolean }): PermissionState {
  if (granted) return 'granted';
  return canAskAgain ? 'denied' : 'blocked';
}
