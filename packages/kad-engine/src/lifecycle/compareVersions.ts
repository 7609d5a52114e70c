/** -1 when the first is the older one. A shorter text comes before one that goes on: 1.2 before 1.2.0. */
export function compareVersions(a?: string, b?: string): number {
  if (!a || !b) return 0;
  return Math.sign(a.localeCompare(b, undefined, { numeric: true, sensitivity: 'base' }));
}
