import { act, renderHookAsync, waitFor } from '@testing-library/react-native';
import type { CustomerProfile } from 'kad-contracts/customer';
import { connectToBackend, inStore } from 'kad-engine/testing';
import { catalogueService } from 'local-backend/src/catalogue/service';
import { backendInProcess } from 'local-backend/src/inProcess';
import { listsService } from 'local-backend/src/lists/service';
import { pagesService } from 'local-backend/src/pages/service';
import { deliveryAddressStoreState } from '../../../customer/addresses/slice';
import { orderCartStoreState } from '../../../customer/orders/amendment/slice';
import { getStoreIds } from '../../../session/storeContexts';
import { isRail } from '../../../shop/catalogue/pageSections';
import { StoreContextService } from '../../../shop/stores/StoreContextService';
import { deliveryActions, deliveryState } from '../../../store';
import { createDeliveryStore } from '../../../testing';
import { usePagesScreen } from './usePagesScreen';

const WAIT = { timeout: 5000 };
const CAPE_TOWN = '+27820000001';
const JOHANNESBURG = '+27820000002';

test("a page shows the new address's products, although the old one's page answers last", async () => {
  const wrapper = inStore(createDeliveryStore({ deliveryAddressStoreState, orderCartStoreState }));
  const services = backendInProcess(catalogueService, listsService, pagesService);
  const backend = connectToBackend(services);
  const customerOf = async (mobile: string) =>
    (await backend.steer<{ customer: CustomerProfile }>('GET', `/local/account?mobile=${encodeURIComponent(mobile)}`))
      .customer;
  async function deliverToHomeOf(mobile: string) {
    deliveryActions().deliveryAddress.updateDeliveryAddress((await customerOf(mobile)).lastUsedAddress ?? null);
    await StoreContextService.refreshStoreContexts();
  }
  await backend.signIn(CAPE_TOWN);
  deliveryActions().user.updateUser(await customerOf(CAPE_TOWN));
  await deliverToHomeOf(CAPE_TOWN);

  const oldRail = backend.holdNext('product-list-page');
  const { result, unmountAsync } = await renderHookAsync(() => usePagesScreen({ banner: 'rushko' }), { wrapper });
  const { deliver } = await act(() => oldRail);
  // The page does not wait for its rails.
  await waitFor(() => expect(result.current.sections).toHaveLength(40), WAIT);
  const hasEmptyRail = () =>
    result.current.sections?.some((section) => isRail(section) && !section.components[0]?.items);
  expect(hasEmptyRail()).toBe(true);

  await act(() => deliverToHomeOf(JOHANNESBURG));
  await waitFor(() => expect(hasEmptyRail()).toBe(false), WAIT);
  await act(async () => deliver());

  const products = result.current.sections?.flatMap(({ components }) => components[0]?.items ?? []) ?? [];
  const stores = new Set(products.map(({ storeId }) => storeId));
  expect(stores.size).toBeGreaterThan(0);
  expect(getStoreIds(deliveryState().catalogue.storeContexts)).toEqual(expect.arrayContaining([...stores]));
  expect(result.current.sections).toHaveLength(40);
  await unmountAsync();
  await services.close();
});
