import { AppState, type AppStateStatus } from 'react-native';

/** "active", "inactive" (never in a browser) or "background". */
type AppStatus = AppStateStatus;

export const getAppStatus = (): AppStatus => AppState.currentState ?? 'active';

export function subscribeToAppStatus(listener: (status: AppStatus) => void) {
  const subscription = AppState.addEventListener('change', listener);
  return () => subscription.remove();
}
