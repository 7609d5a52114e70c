import { handleApiError, handleApiSuccess, useLoad, useStoreState } from 'kad-engine';
import { formatRandAmount } from '../format/money';
import { currentSession } from '../profile';
import { PurseletApi } from './api';
import { mapPurseletTransactions, unwrapPurseletOverview } from './transactions';

export function usePurseletOverview() {
  const accessToken = useStoreState(({ tokens }) => tokens.accessToken);
  const userId = useStoreState(({ auth }) => auth.userProfile.userId);
  const { data, isLoading, isRefreshing, failure } = useLoad(['purseletOverview', userId, accessToken], loadOverview, {
    keepPrevious: true,
  });
  const isWaiting = isLoading || isRefreshing;
  return {
    /** Formatted; undefined until it is known. */
    balance: data && formatRandAmount(data.balance, true),
    transactions: isWaiting || !data ? [] : data.transactions,
    isLoading: isWaiting,
    hasFailed: failure !== undefined,
  };
}

async function loadOverview() {
  const session = currentSession();
  if (!session.uid || !session.userId || !session.accessToken) return handleApiError({ message: 'No customer' });
  const response = await PurseletApi.getOverview(session);
  if (!response.ok) return response;
  const { balance, transactions } = unwrapPurseletOverview(response.result);
  if (!Array.isArray(transactions ?? [])) return handleApiError({ message: 'The transactions are no list' });
  return handleApiSuccess({ balance: balance?.swipeBalance, transactions: mapPurseletTransactions(transactions) });
}
