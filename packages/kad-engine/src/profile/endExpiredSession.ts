import { signOut } from '../core/signOut';
import { getStore } from '../store/holder';

/** Signs the customer out because the services no longer know the session, and says so. */
export function endExpiredSession() {
  signOut();
  const modal = getStore()?.getActions().ui.modal;
  modal?.showModal({
    title: 'Your session has timed out',
    message: 'Please log back in',
    primaryActionText: 'Log in',
    primaryAction: () => modal.hideModal(),
    dismissable: false,
  });
}
