/** A template whose values are encoded: path`/orders/${id}` stays one order, whatever the id holds. */
export const path = (pieces: TemplateStringsArray, ...values: (string | number | boolean)[]) =>
  pieces.reduce((text, piece, index) => text + encodeURIComponent(values[index - 1] ?? '') + piece);

/** "?a=1&b=2", without the undefined values; empty when none is left. */
export function query(values: Record<string, string | number | boolean | undefined>): string {
  const pairs = Object.entries(values).flatMap(([name, value]) =>
    value === undefined ? [] : `${name}=${encodeURIComponent(value)}`,
  );
  return pairs.length ? `?${pairs.join('&')}` : '';
}
