import { formatRandAmount } from '../format/money';
import { currentSession } from '../profile';
import { useLoadUnderLoader } from '../ui/useLoadUnderLoader';
import { PurseletApi } from './api';

export function usePurseletBalance(enabled: boolean) {
  const load = useLoadUnderLoader(
    'purselet balance',
    () => PurseletApi.fetchPurseletBalance(currentSession()),
    enabled,
  );
  return {
    ...load,
    /** Formatted; undefined until it is known. */
    balance: load.data && formatRandAmount(load.data.response?.swipeBalance, true),
  };
}
