import type { DeliveryCart, LineItem } from 'kad-contracts/orders';
import { getFormattedAmount } from 'kad-engine/text';
import { DEFAULT_PRICE_FACTOR } from '../../constants';
import { getLineItemTotals } from '../../customer/cart/totals';

export interface BrandCard {
  lines: LineItem[];
  /** The card of the lines that belong to no brand has none. */
  brandName?: string;
  logoImageId?: string;
  borderColor?: string;
  itemCount: number;
  subtotalFormatted: string;
  /** In cents. */
  totalSavings?: number;
  totalSavingsFormatted?: string;
  /** The server named no brands at all. */
  isWholeDelivery?: boolean;
}

const formatCents = (cents: number) => getFormattedAmount(cents / DEFAULT_PRICE_FACTOR);

export const formatSubtotal = (lines: LineItem[] | null) =>
  formatCents(getLineItemTotals(lines).cartTotalAfterDiscounts);

const unbrandedCard = (lines: LineItem[]): BrandCard => ({
  lines,
  itemCount: lines.reduce((sum, { quantity }) => sum + quantity, 0),
  subtotalFormatted: formatSubtotal(lines),
});

/** Every line is on a card, also one that the server's groups don't know of yet. */
export function getBrandCards(cart: DeliveryCart): BrandCard[] {
  const lines = cart.lineItems ?? [];
  const summaries = Object.entries(cart.brandsSummary ?? {});
  const brands: BrandCard[] = summaries.length
    ? summaries.map(([brandName, { imageID, itemCount, productTotal }]) => ({
        lines: lines.filter(({ customerBrand }) => customerBrand === brandName),
        brandName,
        logoImageId: imageID,
        itemCount,
        subtotalFormatted: formatCents(productTotal),
      }))
    : (cart.customerBrandGroups ?? []).map(({ customerBrandName, imageId, lineItemIds, ...figures }) => ({
        ...figures,
        lines: lines.filter(({ id }) => lineItemIds.includes(id)),
        brandName: customerBrandName,
        logoImageId: imageId,
      }));
  if (!brands.length) {
    return [{ ...unbrandedCard(lines), totalSavings: cart.cartSavings?.totalSavings, isWholeDelivery: true }];
  }
  const others = lines.filter((line) => !brands.some((brand) => brand.lines.includes(line)));
  return [...brands, unbrandedCard(others)].filter((card) => card.lines.length > 0);
}
