import { useEffect } from 'react';
import { useDelivery, useDeliveryActions } from '../../store';

/** Keeps what the next launch begins with: the customer, their address and its stores. */
export function useLastVisit() {
  const customer = useDelivery(({ user }) => user.user);
  const address = useDelivery(({ deliveryAddress }) => deliveryAddress.deliveryAddress);
  const storeContexts = useDelivery(({ catalogue }) => catalogue.storeContexts);
  const { updateLastVisit } = useDeliveryActions().lastVisit;

  useEffect(() => {
    if (!customer || !address || !storeContexts?.length) return;
    updateLastVisit({ customer: { ...customer, lastUsedAddress: address }, storeContexts });
  }, [customer, address, storeContexts, updateLastVisit]);
}
