import type { DeliveryCart, LineItem } from 'kad-contracts/orders';
import { noSavings, noTotals } from './emptyCart';
import { isSameLine, lineItemsWithQuantity } from './lineItems';
import { getLineItemTotals, mapLineItemWithDiscounts } from './totals';

/** A copy of the cart without its removed lines, and with the totals of the others. */
export function getCartWithUpdatedLineItems({ cart }: { cart: DeliveryCart }): DeliveryCart {
  const lineItems = lineItemsWithQuantity(cart.lineItems ?? []).map((line) => ({ ...line }));
  return { ...cart, lineItems, lineItemTotals: getLineItemTotals(lineItems) };
}

/** The server's lines win: after a fetch, a move between the carts, a removal or a failed change. */
export function replaceByServerCart(cart: DeliveryCart, serverCart: DeliveryCart): DeliveryCart {
  const server = getCartWithUpdatedLineItems({ cart: serverCart });
  return {
    ...cart,
    ...whatBothMergesTake(cart, server),
    id: server.id,
    cartVersion: server.cartVersion ?? (cart.cartVersion ?? 0) + 1,
    updatedOn: server.updatedOn ?? Date.now(),
    replacementOptions: server.replacementOptions,
    maximumCartSize: server.maximumCartSize ?? cart.maximumCartSize,
    lineItems: inCustomersOrder(cart.lineItems ?? [], server.lineItems ?? []),
  };
}

/** The customer's lines win: the server's answer to a change of quantity may lag behind the next one. */
export function takeServerDiscounts(cart: DeliveryCart, server: DeliveryCart): DeliveryCart {
  return {
    ...cart,
    ...whatBothMergesTake(cart, server),
    lineItems: (cart.lineItems ?? []).map((line) => mapLineItemWithDiscounts(line, server.lineItems ?? [])),
  };
}

function whatBothMergesTake(cart: DeliveryCart, server: DeliveryCart): Partial<DeliveryCart> {
  return {
    lineItemTotals: server.lineItemTotals && server.lineItemTotals.productTotal > 0 ? server.lineItemTotals : noTotals,
    cartSavings: server.cartSavings ?? noSavings,
    customerBrandGroups: server.customerBrandGroups ?? cart.customerBrandGroups,
    brandsSummary: server.brandsSummary ?? cart.brandsSummary,
    slot: server.slot,
    warning: server.warning,
    allowCheckout: server.allowCheckout,
    deliveryDelayed: server.deliveryDelayed,
  };
}

/** Exactly the server's lines, but no line jumps: those that the customer saw keep their place, new ones follow. */
function inCustomersOrder(lines: LineItem[], serverLines: LineItem[]): LineItem[] {
  const added = serverLines.filter((server) => !lines.some((line) => isSameLine(line, server)));
  return [...lines, ...added].flatMap((line) => serverLines.find((server) => isSameLine(server, line)) ?? []);
}
