import type { CartSavings, DeliveryCart, LineItem, LineItemTotals, TriggeredDiscount } from 'kad-contracts/orders';
import type { serviceOptionId } from '../../serviceOptions';

type Lines = LineItem[] | null | undefined;

const isOffered = ({ status }: LineItem) => status !== 'not-ranged' && status !== 'out-of-stock';

const countedLines = (lines: Lines) =>
  (lines ?? []).filter((line) => line.isStockAvailable === true && isOffered(line));

const discountsOf = (lines: LineItem[]) => lines.flatMap(({ triggeredDiscounts }) => triggeredDiscounts ?? []);

export const sumOfDiscounts = (discounts: TriggeredDiscount[]) =>
  discounts.reduce((sum, { discountAmount }) => sum + discountAmount, 0);

/** Earned by what a whole cart or a category comes to; each line has a share of it. */
export const isSpendDiscount = ({ basketSpend, categorySpend, qualifyingSpend }: TriggeredDiscount) =>
  !!(basketSpend || categorySpend || qualifyingSpend);

const isProductDiscount = ({ basketSpend }: TriggeredDiscount) => !basketSpend;

/** In cents, over the lines that can be supplied. */
export function getLineItemTotals(lines?: Lines): LineItemTotals {
  const total = countedLines(lines).reduce((sum, { price, quantity }) => sum + price * quantity, 0) || 0;
  const discountTotal = getTotalSavingsForCart(lines);
  return {
    productTotal: Math.max(total, 0),
    discountTotal,
    cartTotalAfterDiscounts: Math.max(total - discountTotal, 0),
  };
}

/** In cents. */
export const getTotalSavingsForCart = (lines?: Lines) => sumOfDiscounts(discountsOf(countedLines(lines)));

/** In cents. Nothing uses it yet. */
export function calculateTotalDiscountTypesForCart(lines?: Lines) {
  const discounts = discountsOf(countedLines(lines));
  const totalProductsDiscount = sumOfDiscounts(discounts.filter(isProductDiscount));
  return { totalBasketDiscount: sumOfDiscounts(discounts) - totalProductsDiscount, totalProductsDiscount };
}

/** In rands, before discounts. Unlike the sums in cents, it also counts a line that only its product calls in stock. */
export function calculateTotalFromLineItems(lines?: Lines): number {
  const cents = (lines ?? [])
    .filter((line) => (line.isStockAvailable || line.productMinInfo?.isStockAvailable) && isOffered(line))
    .reduce((sum, { price, priceFactor, quantity }) => sum + Math.round((price * quantity * 100) / priceFactor), 0);
  return cents / 100;
}

/** In rands, before discounts. */
export function calculateTotalForCart(carts: DeliveryCart[] | null | undefined, option?: serviceOptionId): number {
  return calculateTotalFromLineItems(carts?.find((cart) => cart.serviceOptionId === option)?.lineItems);
}

/** In cents. */
export function calculateBasketSavings(...carts: DeliveryCart[]): CartSavings {
  const sumOver = (kind: keyof CartSavings) => carts.reduce((sum, cart) => sum + (cart.cartSavings?.[kind] ?? 0), 0);
  return {
    productSavings: sumOver('productSavings'),
    discountCodesSavings: sumOver('discountCodesSavings'),
    totalSavings: sumOver('totalSavings'),
  };
}

export const isLineItemFree = (line: LineItem) => line.price * line.quantity === sumOfDiscounts(discountsOf([line]));

/** A share of a discount on the whole basket doesn't count. */
export const lineItemHasTriggeredDiscounts = (line: LineItem) =>
  sumOfDiscounts(discountsOf([line]).filter(isProductDiscount)) !== 0;

/** Total and minimum are in rands. An empty cart misses no minimum. */
export const minimumOrderValueNotReached = (lines: Lines, total: number, minimumOrderValue: number) =>
  !!lines?.length && total < minimumOrderValue;

export const checkIfLineItemPriceHasChanged = (line: LineItem, previousLine?: LineItem | null) =>
  !!previousLine && previousLine.price !== line.price;
