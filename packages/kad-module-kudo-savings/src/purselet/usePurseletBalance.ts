import { formatRandAmount } from '../format/money';
import { currentSession } from '../profile';
import { useLoadWithRetry } from '../ui/useLoadWithRetry';
import { PurseletApi } from './api';

/** The formatted balance; undefined when it could not be loaded. */
export function usePurseletBalance(): string | undefined {
  const { data, failure } = useLoadWithRetry('purseletBalance', () =>
    PurseletApi.fetchPurseletBalance(currentSession()),
  );
  return failure ? undefined : formatRandAmount(data?.response?.swipeBalance, true);
}
