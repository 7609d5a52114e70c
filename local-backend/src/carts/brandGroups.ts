/*
 * Sorts the lines of a priced cart into one group for each brand that supplies any of them, and
 * adds up each group. `brandOf` picks the brand both for the groups and for the name on each line,
 * so the two agree. The cart passed in is left as it was; a copy is returned.
 */
import type { CustomerBrandGroup, LineItem } from 'kad-contracts/orders';
import { pharmacy } from '../catalogue/lists/destinations';
import { productWithId } from '../catalogue/products';
import { formatRands } from '../core/rands';
import { sumOf } from '../core/sumOf';
import { discountOf } from './discounts';
import type { PricedCart } from './pricing';

const brands = {
  brindle: { customerBrandName: 'Brindle', borderColor: '#38A8AE' },
  hyper: { customerBrandName: 'Brindle Hyper', borderColor: '#57B364' },
  liquor: { customerBrandName: 'Brindle Liquor', borderColor: '#7A2147' },
  curavo: { customerBrandName: 'Curavo', borderColor: '#027D6A' },
};

/**
 * The order of the checks matters: a pharmacy product stays with its brand whatever else is true
 * of it, then alcohol decides, and only the remaining lines go by their way of delivery.
 */
function brandOf({ productId, serviceOptionId, hasAlcohol }: LineItem): keyof typeof brands {
  const product = productWithId(productId);
  if (product && (product.isBehindCounter || pharmacy.holds(product))) return 'curavo';
  if (hasAlcohol) return 'liquor';
  return serviceOptionId === 'one-day-delivery' ? 'hyper' : 'brindle';
}

/** Version 4 sorts the lines by which of the retailer's brands supplies them. */
export function withBrandGroups(cart: PricedCart): PricedCart {
  // The groups come in the order of `brands`, not in that of the lines.
  const customerBrandGroups = Object.entries(brands).flatMap(([customerBrandId, brand]): CustomerBrandGroup[] => {
    const lines = cart.lineItems.filter((line) => brandOf(line) === customerBrandId);
    if (!lines.length) return [];
    // Lines that are out of stock still count in `lineItemIds` and `itemCount`, but add nothing to
    // the amounts.
    const supplied = lines.filter(({ isStockAvailable }) => isStockAvailable);
    const totalSavings = sumOf(supplied, discountOf);
    const total = sumOf(supplied, ({ price, quantity }) => price * quantity);
    return [
      {
        customerBrandId,
        ...brand,
        lineItemIds: lines.map(({ id }) => id),
        itemCount: sumOf(lines, ({ quantity }) => quantity),
        subtotalFormatted: formatRands(total - totalSavings),
        totalSavings,
        totalSavingsFormatted: formatRands(totalSavings),
      },
    ];
  });
  const lineItems = cart.lineItems.map((line) => ({ ...line, customerBrand: brands[brandOf(line)].customerBrandName }));
  return { ...cart, lineItems, customerBrandGroups };
}
