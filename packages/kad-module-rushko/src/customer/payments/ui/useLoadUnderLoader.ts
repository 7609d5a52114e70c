import { useNavigation } from '@react-navigation/native';
import { type APIResponse, useLoad, usePageLoader } from 'kad-engine';
import { reportFailure } from '../../../api/reportFailure';
import { goBackOrHome } from '../../../navigation/resets';
import { askToReload } from '../methods';

/** For the list that a payment screen is useless without: when it does not come, the customer retries or leaves. */
export function useLoadUnderLoader<Result>(
  key: readonly [what: 'payment methods' | 'cards', ...values: unknown[]],
  load: () => Promise<APIResponse<Result>>,
  enabled: boolean,
) {
  const navigation = useNavigation();
  const { data, isLoading, isRefreshing, reload } = useLoad(key, load, {
    enabled,
    onFailure(response, retry) {
      reportFailure(response, `Failed to load ${key[0]}`);
      askToReload(key[0], { retry, giveUp: () => goBackOrHome(navigation) });
    },
  });

  usePageLoader(isLoading || isRefreshing);

  return { data, reload };
}
