/** -1 when the first is the older one. A shorter text comes before one that goes on: 1.2 before 1.2.0. */
export function compareVersions(a?: string, b?: string): number {
  if (!a || !b) return 0;
  const [one, other] = [sortable(a), sortable(b)];
  if (one === other) return 0;
  return one < other ? -1 : 1;
}

/** `localeCompare` knows numbers too, but loads the browser's rules for sorting: a slow phone waits 40 ms for them. */
const sortable = (version: string) => version.toLowerCase().replace(/\d+/g, (digits) => digits.padStart(9, '0'));
