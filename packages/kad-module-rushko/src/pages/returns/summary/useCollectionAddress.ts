import { useNavigation } from '@react-navigation/native';
import type { StoreContext } from 'kad-contracts/catalogue';
import type { DeliveryAddress } from 'kad-contracts/customer';
import type { ReturnOrderGroupDetails } from 'kad-contracts/returns';
import { ask, isRequestCanceled, safeNavigate, showFailure, useSendOnce, withLoader } from 'kad-engine';
import { useState } from 'react';
import { getCoverageInfo } from '../../../customer/addresses/coverage';
import { fetchOrderGroupDetails } from '../../../customer/returns/api';
import { useDelivery } from '../../../store';
import { isSameItem, type SelectedReturnItem } from '../selection';

export interface CollectionPlace {
  address?: DeliveryAddress | null;
  storeContexts: StoreContext[];
}

/** Where the driver collects. Choosing another address leaves the shop's own, and the basket with it, as they are. */
export function useCollectionAddress(orderGroupId: string, products: SelectedReturnItem[]) {
  const navigation = useNavigation();
  const shopAddress = useDelivery(({ deliveryAddress }) => deliveryAddress.deliveryAddress);
  const shopContexts = useDelivery(({ catalogue }) => catalogue.storeContexts);
  const [chosen, setChosen] = useState<CollectionPlace & { inPlaceOf?: string }>();

  const { send: changeAddress } = useSendOnce(async ({ retry }, address: DeliveryAddress) => {
    const { failed, storeContexts, response } = await withLoader(() => loadDetailsAt(address, orderGroupId));
    if (failed) return showFailure(failed, { retry });
    if (isRequestCanceled(response.error)) return;
    if (response.ok && collectsAnyOf(response.result, products)) {
      setChosen({ address, storeContexts, inPlaceOf: shopAddress?.identifier });
      navigation.goBack();
      return;
    }
    ask({
      title: 'Could not update return collection address',
      message:
        'The selected address is not eligible for return collections. You can either try a different address, or return the items to your nearest Brindle or Brindle Hyper store.',
      primary: ['Try A Different Address'],
      secondary: ['Close', () => navigation.goBack()],
    });
  });

  // An address that is added from the list becomes the shop's, and is then the newer choice.
  const isChosen = chosen && chosen.inPlaceOf === shopAddress?.identifier;
  const place: CollectionPlace = isChosen ? chosen : { address: shopAddress, storeContexts: shopContexts ?? [] };
  const openAddresses = () =>
    safeNavigate('kad-module-rushko-SavedLocations', { allowAddressChange: true, onAddressChange: changeAddress });
  return { place, openAddresses };
}

async function loadDetailsAt(address: DeliveryAddress, orderGroupId: string) {
  const { failed, storeContexts } = await getCoverageInfo(address);
  return { failed, storeContexts, response: failed ?? (await fetchOrderGroupDetails(orderGroupId, storeContexts)) };
}

const collectsAnyOf = ({ orders }: ReturnOrderGroupDetails, products: SelectedReturnItem[]) =>
  (orders ?? [])
    .flatMap(({ eligibilities }) => eligibilities ?? [])
    .filter(({ eligibilityCopy }) => eligibilityCopy.toLowerCase().includes('return collection'))
    .some(({ orderItems }) => orderItems.some((item) => products.some(isSameItem(item))));
