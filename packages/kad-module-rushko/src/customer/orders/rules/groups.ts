import type { OrderGroup } from 'kad-contracts/orders';
import type { serviceOptionId } from '../../../serviceOptions';

type Group = Pick<OrderGroup, 'orders'> | null | undefined;

export const getOrderByServiceOptionId = (group: Group, option: serviceOptionId) =>
  group?.orders?.find((order) => order.serviceOptionId === option);

/** `id` is the group's or that of one of its orders. */
export const findGroupOf = (id: string, groups?: OrderGroup[] | null) =>
  groups?.find((group) => group.id === id || group.orders?.some((order) => order.id === id));

/** Nothing uses it yet. */
export function getCartTypeIndex(group: Group, option: serviceOptionId): number | undefined {
  const index = group?.orders?.findIndex((order) => order.serviceOptionId === option) ?? -1;
  return index < 0 ? undefined : index;
}

/** The supermarket, where a liquor store has a share in the order. */
export function getStoreWhereOrderWasPicked(group: Group, option: serviceOptionId) {
  const stores = getOrderByServiceOptionId(group, option)?.stores;
  return stores?.find(({ name }) => !name?.toLowerCase().includes('liquor')) ?? stores?.[0] ?? null;
}
