import type { CartSavings, DeliveryCart, LineItem, TriggeredDiscount } from 'kad-contracts/orders';
import { noSavings } from './emptyCart';
import { findExistingLineItem, isSameLine } from './lineItems';
import { getLineItemTotals, isSpendDiscount, sumOfDiscounts } from './totals';

// The basket is the server's carts and, over them, what the customer has changed since. These functions join the two.

/** What the customer wants of one product and weight, until the server has answered. */
export interface OpenChange {
  /** As it shall be, in the cart of its delivery; a quantity of 0 takes it out. */
  line: LineItem;
  /** Made while the carts were not known: so many more than they hold. */
  isAddition?: boolean;
  /** The cart may take it beyond its item limit. */
  mayOverfill?: boolean;
  /** Medicine: the service takes no more than is prescribed, and says that it is out of stock. */
  isDispensed?: boolean;
}

/** There is one change for each line: the newest. */
export function withChange(changes: OpenChange[], change: OpenChange): OpenChange[] {
  const isReplaced = ({ line }: OpenChange) => isSameLine(line, change.line);
  return changes.some(isReplaced) ? changes.map((each) => (isReplaced(each) ? change : each)) : [...changes, change];
}

/** The cart as the customer sees it. Without a change that concerns it, it is the server's own. */
export function showChanges(cart: DeliveryCart, changes: OpenChange[]): DeliveryCart {
  const held = cart.lineItems ?? [];
  const wanted = changes.flatMap(({ line }) =>
    line.serviceOptionId === cart.serviceOptionId && line.quantity > 0 ? line : [],
  );
  const isChanged = (line: LineItem) => changes.some((change) => isSameLine(change.line, line));
  if (!wanted.length && !held.some(isChanged)) return cart;

  const wantedOf = (line: LineItem) => wanted.find((each) => isSameLine(each, line));
  const lineItems = [
    ...held.flatMap((line) => (isChanged(line) ? (wantedOf(line) ?? []) : line)),
    ...wanted.filter((line) => !held.some((each) => isSameLine(each, line))),
  ];
  return { ...cart, lineItems, ...estimateTotals(cart, lineItems) };
}

function estimateTotals(cart: DeliveryCart, lineItems: LineItem[]) {
  const { productTotal, discountTotal: discountOfLines } = getLineItemTotals(lineItems);
  // A discount on the whole basket or a category doesn't go with the line that had a share of it.
  const removed = (cart.lineItems ?? []).filter((line) => !lineItems.some((each) => isSameLine(each, line)));
  const shares = removed.flatMap(({ triggeredDiscounts }) => (triggeredDiscounts ?? []).filter(isSpendDiscount));
  const discountTotal = Math.min(discountOfLines + sumOfDiscounts(shares), productTotal);

  const { productSavings, totalSavings, ...savings }: CartSavings = cart.cartSavings ?? noSavings;
  const gained = discountTotal - (cart.lineItemTotals?.discountTotal ?? 0);
  return {
    lineItemTotals: { productTotal, discountTotal, cartTotalAfterDiscounts: productTotal - discountTotal },
    cartSavings: { ...savings, productSavings: productSavings + gained, totalSavings: totalSavings + gained },
  };
}

/** The line with another quantity, and with the discounts that this is likely to bring. */
export function withQuantity(line: LineItem, quantity: number): LineItem {
  const rescale = (discount: TriggeredDiscount): TriggeredDiscount => {
    if (isSpendDiscount(discount)) return discount;
    // A deal in words is mostly for two, such as "Buy 2 for R50".
    const units = (count: number) => (discount.discountType === 'other' ? Math.floor(count / 2) : count);
    const share = units(quantity) / (units(line.quantity) || 1);
    return { ...discount, discountAmount: Math.round(discount.discountAmount * share) };
  };
  const triggeredDiscounts = line.triggeredDiscounts?.map(rescale).filter(({ discountAmount }) => discountAmount > 0);
  return { ...line, quantity, triggeredDiscounts };
}

/** Turns what was added to unknown carts into quantities, now that the carts are known. */
export function countAdditions(changes: OpenChange[], carts: DeliveryCart[]): OpenChange[] {
  const lines = carts.flatMap((cart) =>
    (cart.lineItems ?? []).map((line) => ({ ...line, serviceOptionId: cart.serviceOptionId })),
  );
  return changes.map((change) => {
    if (!change.isAddition) return change;
    const held = findExistingLineItem(lines, change.line.productId, change.line.selectedWeightRange);
    const line = held ? withQuantity(held, held.quantity + change.line.quantity) : change.line;
    return { ...change, line, isAddition: false };
  });
}

/**
 * A cart that was ordered on another phone has given way to the next one. What was changed in it is so much more or less
 * of what that one holds, so that nothing is ordered a second time.
 */
export function followCarts(changes: OpenChange[], former: DeliveryCart[], carts: DeliveryCart[]): OpenChange[] {
  const gone = former.filter(({ id }) => id && !carts.some((cart) => cart.id === id));
  return changes.flatMap((change) => {
    const before = change.isAddition ? 0 : quantityIn(gone, change.line);
    if (!before) return change;
    const held = quantityIn(carts, change.line);
    const quantity = Math.max(0, held + change.line.quantity - before);
    return held || quantity ? { ...change, line: withQuantity(change.line, quantity) } : [];
  });
}

const quantityIn = (carts: DeliveryCart[], line: LineItem) =>
  carts.flatMap(({ lineItems }) => lineItems ?? []).find((each) => isSameLine(each, line))?.quantity ?? 0;

/** The server takes a line that moves out of its former cart by itself. A removal goes to every cart that may hold it. */
export const linesToSend = (changes: OpenChange[], carts: DeliveryCart[]): LineItem[] =>
  changes.flatMap(({ line }) =>
    line.quantity > 0 ? line : carts.map(({ serviceOptionId }) => ({ ...line, serviceOptionId })),
  );

/** Whether the carts hold exactly this many, in the line's own delivery. */
export function holdsLine(carts: DeliveryCart[], line: LineItem): boolean {
  return carts.every(
    (cart) => quantityIn([cart], line) === (cart.serviceOptionId === line.serviceOptionId ? line.quantity : 0),
  );
}
