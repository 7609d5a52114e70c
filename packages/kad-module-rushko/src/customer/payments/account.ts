import { latestOnly } from 'kad-engine';
import { selectUserIdentifier } from '../../session/selectors';
import { deliveryActions, deliveryState } from '../../store';
import { getUserAccounts } from './api';

const loadAccount = latestOnly((signal) => getUserAccounts(selectUserIdentifier(deliveryState()), signal));

let newest: ReturnType<typeof loadAccount> | undefined;

/** Loads the wallet into the store. A failure leaves it as it is and tells nobody. */
export function retrieveUserAccount() {
  const load: ReturnType<typeof loadAccount> = loadAccount().then((response) => {
    // A page that waits hears of the load that has taken this one's place.
    if (newest && newest !== load) return newest;
    if (response.result?.account) deliveryActions().user.updateUserAccount(response.result.account);
    return response;
  });
  newest = load;
  return load;
}
