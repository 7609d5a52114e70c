import { signOut } from '../core/signOut';
import { ask } from '../managers/ask';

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
