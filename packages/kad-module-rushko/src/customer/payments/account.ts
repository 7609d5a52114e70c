import { latestOnly } from 'kad-engine';
import { selectUserIdentifier } from '../../session/selectors';
import { deliveryActions, deliveryState } from '../../store';
import { getUserAccounts } from './api';

const loadAccount = latestOnly((signal) => getUserAccounts(selectUserIdentifier(deliveryState()), signal));

/** Loads the wallet into the store. A failure leaves it as it is and tells nobody. */
export async function retrieveUserAccount() {
  const response = await loadAccount();
  if (response.result?.account) deliveryActions().user.updateUserAccount(response.result.account);
  return response;
}
