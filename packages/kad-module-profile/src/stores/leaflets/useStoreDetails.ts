import type { Pamphlet, Store } from 'kad-contracts/stores';
import { withLoader } from 'kad-engine';
import { useEffect, useState } from 'react';
import { StoresApi } from '../api';
import { offerTryAgain } from '../offerTryAgain';

interface Leaflets {
  /** Only after a good answer. */
  storesLeaflets?: Pamphlet[];
  hasFailed?: boolean;
}

export function useStoreDetails(storeId: Store['identifier']) {
  const [leaflets, setLeaflets] = useState<Leaflets>({});
  useEffect(() => void getStoreLeaflets(storeId, setLeaflets), [storeId]);
  return { ...leaflets, retry: () => getStoreLeaflets(storeId, setLeaflets) };
}

async function getStoreLeaflets(storeId: Store['identifier'], show: (leaflets: Leaflets) => void) {
  const response = await withLoader(() => StoresApi.getStoreLeaflets(storeId));
  if (response.ok) return show({ storesLeaflets: response.result.response ?? [] });
  show({ hasFailed: true });
  offerTryAgain('leaflets', response, () => getStoreLeaflets(storeId, show));
}
