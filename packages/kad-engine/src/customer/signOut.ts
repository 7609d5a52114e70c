import { captureException } from 'kad-platform/crash-reporting';
import { cancelAllRequests } from '../calls/requestRegistry';
import { webSocketManager } from '../socket/webSocketManager';
import { getStore } from '../store/holder';

const steps = new Set<() => void>();
let signOutCount = 0;

export const getSignOutCount = () => signOutCount;

/** For a package that holds something of the customer outside the store, such as timers or a socket of its own. */
export function whenSigningOut(step: () => void) {
  steps.add(step);
  return () => steps.delete(step);
}

/** Calls are canceled first, so that the steps can send their own. The store is cleared last, so that they can read it. */
export function signOut() {
  signOutCount += 1;
  cancelAllRequests();
  import('../files/sharedFiles').then(({ removeSharedFiles }) => removeSharedFiles()).catch(captureException);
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
  actions?.unansweredWrites.forgetWrites();
  actions?.auth.logout();
}
