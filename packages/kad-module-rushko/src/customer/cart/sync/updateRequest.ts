import type { LineItem } from 'kad-contracts/orders';
import { isSameLine } from '../lineItems';

/** Changed lines on their way to the server. */
export interface CartUpdateRequest {
  /** Each with its new quantity, in the cart that it goes to. */
  lineItems: LineItem[];
  /** The removals from the carts that these lines have moved out of. */
  vacatedLines?: LineItem[];
  isOrderCart?: boolean;
  inPlaceEdit?: boolean;
  isNaiveUpdate?: boolean;
  /** The customer's last tap, for the toast that follows the update. */
  tap?: Tap;
}

export interface Tap {
  serviceOptionId: LineItem['serviceOptionId'];
  /** In rands, before discounts. */
  previousCartTotal: number;
  isIncrease: boolean;
  isLineItemRemoved: boolean;
}

const isSameLineOfSameCart = (line: LineItem, other: LineItem) =>
  line.serviceOptionId === other.serviceOptionId && isSameLine(line, other);

/** One request with every line of both, each in its newest version. */
export function mergeRequests(earlier: CartUpdateRequest, newer: CartUpdateRequest): CartUpdateRequest {
  const isSuperseded = (line: LineItem) =>
    newer.lineItems.some((other) => other.id === line.id || isSameLineOfSameCart(line, other));
  return {
    ...newer,
    lineItems: [...earlier.lineItems.filter((line) => !isSuperseded(line)), ...newer.lineItems],
    vacatedLines: [...(earlier.vacatedLines ?? []), ...(newer.vacatedLines ?? [])],
  };
}

/**
 * The server takes a moved line out of its former cart by itself. It never hears of the move when the line was removed
 * right after it, so then the former cart needs a removal of its own.
 */
export function linesToSend({ lineItems, vacatedLines = [] }: CartUpdateRequest): LineItem[] {
  const isStillHeld = (vacated: LineItem) =>
    !lineItems.some((line) => isSameLineOfSameCart(line, vacated) || (isSameLine(line, vacated) && line.quantity > 0));
  return [...vacatedLines.filter(isStillHeld), ...lineItems];
}
