import JsBarcode from 'jsbarcode';

/** The modules of a symbol, without a quiet zone; none for a value or a format that cannot be encoded. */
export function encodeBarcode(value: unknown, format = 'CODE128'): string {
  if (typeof value !== 'string' || value === '') return '';
  // Given a plain object, the library draws nothing and writes the symbol into it.
  const symbol: { encodings?: { data: string }[] } = {};
  try {
    JsBarcode(symbol, value, { format, flat: true });
  } catch {
    return '';
  }
  return symbol.encodings?.[0]?.data ?? '';
}
