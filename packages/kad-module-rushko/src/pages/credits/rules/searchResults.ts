/*
 * Picks the groups whose id is listed, keeping the groups' own order.
 */
import type { OrderGroup } from 'kad-contracts/orders';

export const filterOrderGroupsUsingSearchResults = (groups: OrderGroup[] | undefined, ids: string[]) =>
  (groups ?? []).filter(({ id }) => ids.includes(id));
