/** The items in their order, without those whose key an earlier one has. */
export function firstOfEach<Item>(items: Item[], keyOf: (item: Item) => unknown): Item[] {
  const firsts = new Map<unknown, Item>();
  for (const item of items) {
    const key = keyOf(item);
    if (!firsts.has(key)) firsts.set(key, item);
  }
  return [...firsts.values()];
}

export const uniqueByField = <Item extends object>(records: Item[], field: keyof Item): Item[] =>
  firstOfEach(records, (record) => record[field]);

/** Whether two lists hold the same ids, in any order. */
export function sameIds(a?: string[] | null, b?: string[] | null): boolean {
  const key = (ids?: string[] | null) => JSON.stringify([...(ids ?? [])].sort());
  return key(a) === key(b);
}
