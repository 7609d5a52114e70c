/*
 * Turns the items of an order into the rows of the picking list, split by whether each item is
 * settled. One completeness test drives both the split and the offer of a backup, so a change to
 * it moves items between sections and also ends or reopens offers. Rows keep the order of the
 * input within their section.
 */
import type { WeightRange } from 'kad-contracts/catalogue';
import type { OrderItem } from 'kad-contracts/orders';
import { isScriptItem } from './items';

/**
 * Units settled in different ways add up: 1 picked and 1 missing complete a quantity of 2. Without
 * a quantity the item counts as complete.
 */
export const isShoppingCompleteForOrderItem = ({ resolved, replaced, refunded, missing, quantity }: OrderItem) =>
  (resolved ?? 0) + (replaced ?? 0) + (refunded ?? 0) + (missing ?? 0) >= (quantity ?? 0);

export const awaitsBackup = (item: OrderItem) =>
  !!item.pendingReplacementInfo &&
  !item.replacementInfo &&
  !isShoppingCompleteForOrderItem(item) &&
  !isScriptItem(item);

/** "Boerewors 1000g", with the heaviest of the product's options. */
export function getProductNameWithWeight(name?: string | null, options?: Partial<WeightRange>[] | null): string {
  if (!name) return '';
  // The leading 0 covers an empty list, for which Math.max would give -Infinity.
  const grams = Math.max(0, ...(options ?? []).map(({ maximumValue }) => maximumValue ?? 0));
  return grams > 0 ? `${name} ${grams}g` : name;
}

type PickingRow =
  | { key: string; heading: 'In Progress' | 'Shopping Done' }
  | { key: string; item: OrderItem; replacedItem?: OrderItem; hasDivider: boolean };

/** Both sections as one list. An item that was replaced whole stands under its backup, and has no row of its own. */
export function pickingRows(items: OrderItem[]): PickingRow[] {
  const replacedIds = new Set(items.map(({ replacementInfo }) => replacementInfo?.replacedOrderItemId));
  // Both conditions are needed: a wholly replaced item keeps its own row until its backup is in
  // the list, or it would vanish from view.
  const hasRow = ({ id, productMinInfo, replaced, quantity }: OrderItem) =>
    productMinInfo && !(replaced === quantity && replacedIds.has(id));

  return (['In Progress', 'Shopping Done'] as const).flatMap((heading): PickingRow[] => {
    const isDone = heading === 'Shopping Done';
    const section = items.filter((item) => isShoppingCompleteForOrderItem(item) === isDone);
    // The replaced item is looked up among all items, since it may be in the other section or have
    // no row. The index counts visible rows, so the last one in progress goes without a divider.
    const rows = section.filter(hasRow).map((item, index, shown) => ({
      key: item.id,
      item,
      replacedItem: items.find(({ id }) => id === item.replacementInfo?.replacedOrderItemId),
      hasDivider: isDone || index < shown.length - 1,
    }));
    // The test is on the section before rows are filtered, so a heading can appear with no rows
    // under it.
    return section.length ? [{ key: heading, heading }, ...rows] : [];
  });
}
