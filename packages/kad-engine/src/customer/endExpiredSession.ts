import { ask } from '../dialogs/ask';
import { signOut } from './signOut';

/** Signs the customer out because the services no longer know the session, and says so. */
export function endExpiredSession() {
  signOut();
  ask({
    title: 'Your session has timed out',
    message: 'Please log back in',
    primary: ['Log in'],
    dismissable: false,
  });
}
