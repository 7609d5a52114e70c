/*
 * Works out the price and the totals that are reported when products are added to the basket
 * together. A product's price is read from whichever field holds it and brought to rands, then
 * scaled by weight if a range is given; the totals multiply such prices by their quantities.
 */
import type { WeightRange } from 'kad-contracts/catalogue';

export interface NimbiAnalyticsProductData {
  id: string;
  displayName: string;
  /** Rands. */
  price: number;
  productQuantityAdded: number;
}

interface Priced {
  price?: unknown;
  priceWithoutDecimal?: unknown;
  priceRand?: unknown;
  priceCents?: unknown;
}

/** Cuts to whole cents. 16.99 × 100 is 1698.999…, so the floating-point noise goes first. */
const cutToCents = (rands: number) => Math.trunc(Number((rands * 100).toFixed(6))) / 100;

/** Rands; of a weighed product the price of its range's heaviest pack. */
export function getNimbiChatAnalyticsProductPrice(product: Priced, selectedWeightRange?: Partial<WeightRange>) {
  // The base price counts per kilogram: 89.99 at 750 g is 67.4925, cut to 67.49. A maximum of 0
  // leaves the base price as it is.
  const grams = selectedWeightRange?.maximumValue;
  return grams ? cutToCents((basePriceOf(product) * grams) / 1000) : basePriceOf(product);
}

function basePriceOf({ price, priceWithoutDecimal, priceRand, priceCents }: Priced): number {
  // A numeric 0 is a price and ends the search, but the text '9' is passed over in favour of the
  // cents.
  if (typeof price === 'number') return price;
  if (typeof priceWithoutDecimal === 'number') return priceWithoutDecimal / 100;
  return Number(priceRand ?? 0) + Number(priceCents ?? 0) / 100;
}

export const totalsOf = (lines: Pick<NimbiAnalyticsProductData, 'price' | 'productQuantityAdded'>[]) => ({
  product_quantity_added: lines.reduce((sum, line) => sum + line.productQuantityAdded, 0),
  revenue: cutToCents(lines.reduce((sum, line) => sum + line.price * line.productQuantityAdded, 0)),
  currency: 'ZAR',
});
