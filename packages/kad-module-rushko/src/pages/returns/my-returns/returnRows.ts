import type { ProfileReturn, ReturnGroup, ReturnGroupLists } from 'kad-contracts/returns';
import { ReturnStatusLabel } from '../../../customer/returns/constants';

/** One return, with the number and the date of its group. */
export interface ReturnCollectionOrder extends ProfileReturn {
  reference: string;
  createdAt?: number;
}

export type MyReturnsRow =
  { kind: 'heading'; title: string } | { kind: 'in progress' | 'completed'; order: ReturnCollectionOrder };

/** The two sections, from all pages so far. One without returns has no heading. */
export function rowsOf(pages: ReturnGroupLists[]): MyReturnsRow[] {
  const inProgress = ordersOf(pages.flatMap((page) => page.inProgressReturnGroups ?? []));
  const completed = ordersOf(pages.flatMap((page) => page.completedReturnGroups ?? []));
  return [
    ...section(`In progress (${inProgress.length})`, 'in progress', inProgress),
    ...section('Completed', 'completed', completed),
  ];
}

const section = (title: string, kind: 'in progress' | 'completed', orders: ReturnCollectionOrder[]): MyReturnsRow[] =>
  orders.length > 0 ? [{ kind: 'heading', title }, ...orders.map((order) => ({ kind, order }))] : [];

/** A group comes again on a later page when a newer one has pushed it down. */
const ordersOf = (groups: ReturnGroup[]): ReturnCollectionOrder[] =>
  groups
    .filter((group) => group === groups.find(({ reference }) => reference === group.reference))
    .flatMap(({ reference, createdTimestamp: createdAt, profileReturns }) =>
      (profileReturns ?? []).map((record) => ({ ...record, reference, createdAt })),
    );

/** How a completed return has ended, and when. */
export function endingOf(order: ReturnCollectionOrder) {
  const time = order.returnCompleteTimestamp ?? order.createdAt;
  if (order.statusCode === 'cancelled')
    return { label: ReturnStatusLabel.Cancelled, time: order.cancelledTimestamp ?? time };
  if (order.statusCode === 'failed') return { label: ReturnStatusLabel.Failed, time: order.failedTimestamp ?? time };
  return { label: ReturnStatusLabel.Returned, time };
}
