import type { Store } from 'kad-contracts/stores';
import { useLoad, usePageLoader } from 'kad-engine';
import { StoresApi } from '../api';
import { offerTryAgain } from '../offerTryAgain';

export function useStoreDetails(storeId: Store['identifier']) {
  const { data, isLoading, failure, reload } = useLoad(
    ['leaflets', storeId],
    () => StoresApi.getStoreLeaflets(storeId),
    { onFailure: (response, retry) => offerTryAgain('leaflets', response, retry) },
  );
  usePageLoader(isLoading);
  return {
    /** Only after a good answer. */
    storesLeaflets: data && (data.response ?? []),
    hasFailed: failure !== undefined,
    retry: reload,
  };
}
