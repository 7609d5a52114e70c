import type { OrderGroup } from 'kad-contracts/orders';
import type { serviceOptionId } from '../../../serviceOptions';

type Group = Pick<OrderGroup, 'orders'> | null | undefined;

export const getOrderByServiceOptionId = (group: Group, option: serviceOptionId) =>
  group?.orders?.find((order) => order.serviceOptionId === option);

export function getCartTypeIndex(group: Group, option: serviceOptionId): number | undefined {
  const index = group?.orders?.findIndex((order) => order.serviceOptionId === option) ?? -1;
  return index < 0 ? undefined : index;
}

/** The supermarket, where a liquor store has a share in the order. */
export function getStoreWhereOrderWasPicked(group: Group, option: serviceOptionId) {
  const stores = getOrderByServiceOptionId(group, option)?.stores;
  return stores?.find(({ name }) => !name?.toLowerCase().includes('liquor')) ?? stores?.[0] ?? null;
}
