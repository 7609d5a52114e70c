import JsBarcode from 'jsbarcode';

/** The modules of a Code 128 symbol, without a quiet zone; none for a value that cannot be encoded. */
export function encodeBarcode(value: unknown): string {
  if (typeof value !== 'string' || value === '') return '';
  // Given a plain object, the library draws nothing and writes the symbol into it.
  const symbol: { encodings?: { data: string }[] } = {};
  try {
    JsBarcode(symbol, value, { format: 'CODE128', flat: true });
  } catch {
    return '';
  }
  return symbol.encodings?.[0]?.data ?? '';
}
