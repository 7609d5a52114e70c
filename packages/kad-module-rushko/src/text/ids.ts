/** Keeps the first of the records that have the same value in the field. */
export function uniqueByField<Item extends object>(records: Item[], field: keyof Item): Item[] {
  const seen = new Set<unknown>();
  return records.filter((record) => !seen.has(record[field]) && seen.add(record[field]));
}

/** Whether two lists hold the same ids, in any order. */
export function sameIds(a?: string[] | null, b?: string[] | null): boolean {
  const key = (ids?: string[] | null) => JSON.stringify([...(ids ?? [])].sort());
  return key(a) === key(b);
}
