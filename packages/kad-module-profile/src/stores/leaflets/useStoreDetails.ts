import type { Store } from 'kad-contracts/stores';
import { useLoad, withLoader } from 'kad-engine';
import { StoresApi } from '../api';
import { offerTryAgain } from '../offerTryAgain';

export function useStoreDetails(storeId: Store['identifier']) {
  const { data, failure, reload } = useLoad(
    ['leaflets', storeId],
    () => withLoader(() => StoresApi.getStoreLeaflets(storeId)),
    { onFailure: (response, retry) => offerTryAgain('leaflets', response, retry) },
  );
  return {
    /** Only after a good answer. */
    storesLeaflets: data && (data.response ?? []),
    hasFailed: failure !== undefined,
    retry: reload,
  };
}
