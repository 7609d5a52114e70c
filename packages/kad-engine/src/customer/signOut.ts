import { captureException } from 'kad-platform/crash-reporting';
import { cancelAllRequests } from '../calls/requestRegistry';
import { webSocketManager } from '../socket/webSocketManager';
import { getStore } from '../store/holder';

const steps = new Set<() => void>();

/** For a package that holds something of the customer outside the store, such as timers or a socket of its own. */
export function whenSigningOut(step: () => void) {
  steps.add(step);
  return () => steps.delete(step);
}

/** The one way out. The store comes last, so that no step finds it empty. */
export function signOut() {
  cancelAllRequests();
  webSocketManager.disconnect();
  for (const step of steps) {
    try {
      step();
    } catch (error) {
      captureException(error);
    }
  }
  const actions = getStore()?.getActions();
  actions?.clearStore();
  actions?.universalPopUps.resetPopUps();
  actions?.auth.logout();
}
