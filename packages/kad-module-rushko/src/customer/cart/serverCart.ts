import type { DeliveryCart, LineItem } from 'kad-contracts/orders';
import { noSavings, noTotals } from './emptyCart';
import { isSameLine, lineItemsWithQuantity } from './lineItems';
import { getLineItemTotals } from './totals';

/** A copy of the cart without its removed lines, and with the totals of the others. */
export function getCartWithUpdatedLineItems({ cart }: { cart: DeliveryCart }): DeliveryCart {
  const lineItems = lineItemsWithQuantity(cart.lineItems ?? []).map((line) => ({ ...line }));
  return { ...cart, lineItems, lineItemTotals: getLineItemTotals(lineItems) };
}

/** The server's answer takes the place of what it answered before. What the customer chose for the delivery stays. */
export function replaceByServerCart(cart: DeliveryCart, serverCart: DeliveryCart): DeliveryCart {
  const server = getCartWithUpdatedLineItems({ cart: serverCart });
  return {
    ...cart,
    id: server.id,
    cartVersion: server.cartVersion ?? (cart.cartVersion ?? 0) + 1,
    updatedOn: server.updatedOn ?? Date.now(),
    lineItems: inCustomersOrder(cart.lineItems ?? [], server.lineItems ?? []),
    lineItemTotals: server.lineItemTotals && server.lineItemTotals.productTotal > 0 ? server.lineItemTotals : noTotals,
    cartSavings: server.cartSavings ?? noSavings,
    customerBrandGroups: server.customerBrandGroups ?? cart.customerBrandGroups,
    brandsSummary: server.brandsSummary ?? cart.brandsSummary,
    replacementOptions: server.replacementOptions,
    maximumCartSize: server.maximumCartSize ?? cart.maximumCartSize,
    slot: server.slot,
    warning: server.warning,
    allowCheckout: server.allowCheckout,
    deliveryDelayed: server.deliveryDelayed,
    // Only the answer to an update names the wine's slots.
    wineInclusiveSlots: server.wineInclusiveSlots ?? cart.wineInclusiveSlots,
    groceryIds: server.groceryIds ?? cart.groceryIds,
    tvLicenceRequired: server.tvLicenceRequired ?? false,
    tvLicenceVerified: server.tvLicenceVerified ?? false,
  };
}

/**
 * Exactly the server's lines, but no line jumps: those that the customer saw keep their place, new ones follow. A backup
 * that the checkout has chosen meanwhile stays.
 */
function inCustomersOrder(lines: LineItem[], serverLines: LineItem[]): LineItem[] {
  const added = serverLines.filter((server) => !lines.some((line) => isSameLine(line, server)));
  return [...lines, ...added].flatMap((line) => {
    const server = serverLines.find((each) => isSameLine(each, line));
    const replacementPreferenceId = line.replacementPreferenceId || server?.replacementPreferenceId;
    return server ? { ...server, ...(replacementPreferenceId && { replacementPreferenceId }) } : [];
  });
}
