/*
 * Builds the answers about carts that the app receives. cartResponse prices one cart, and
 * cartsResponse does so for several and adds what concerns them together: checkout status, whether
 * they can be merged, and the hours of the wine department. The carts are priced again for each
 * answer.
 */
import type { CartResponse, CartsResponse, ReplacementOption } from 'kad-contracts/orders';
import { slotList } from '../capacity/slots';
import { isLiquorStore } from '../catalogue/stores';
import type { Shop } from '../core/shop';
import { onStoreClock } from '../core/storeTime';
import type { Customer } from '../customer/customer';
import { withBrandGroups } from './brandGroups';
import type { Cart } from './cart';
import { checkoutStatusOf } from './delivery';
import { isBeyondScripts, storesOf } from './lines';
import { canBeMerged } from './merge';
import { pricedCart } from './pricing';

export const replacementOptions: ReplacementOption[] = [
  { id: 'b00000000000000000000001', code: 'alternative-replace' },
  { id: 'b00000000000000000000002', code: 'alternative-dont-replace' },
  { id: 'b00000000000000000000003', code: 'alternative-not-selected' },
];

const SOLD_OUT = { status: 'out-of-stock', isStockAvailable: false } as const;

/**
 * The first hour is inside and the last one outside: a slot that starts at 9:00 or 18:59 is
 * within, one that starts at 19:00 is not.
 */
const WINE_HOURS = { from: 9, until: 19 };

export interface Asker {
  shop: Shop;
  customer: Customer;
  isV4?: boolean;
}

export function cartResponse({ shop, customer, isV4 }: Asker, cart: Cart): CartResponse {
  const priced = pricedCart(shop, customer, cart);
  // Once its script has ended, medicine shows as sold out, so that the customer can take it out.
  const lineItems = priced.lineItems.map((line) =>
    isBeyondScripts(shop, customer, cart, line) ? { ...line, ...SOLD_OUT } : line,
  );
  const item = { ...priced, lineItems };
  return {
    item: isV4 ? withBrandGroups(item) : item,
    replacementOptions,
    rollingDifference: cart.order && item.lineItemTotals.cartTotalAfterDiscounts - cart.order.paidForProducts,
  };
}

export function cartsResponse(asker: Asker, carts: Cart[]): CartsResponse {
  // Asked once for the whole list, so every entry carries the same answer; it depends on the order
  // of the carts.
  const isMergeable = canBeMerged(asker.shop, carts);
  const entries = carts.map((cart) => ({ ...cartResponse(asker, cart), canBeMerged: isMergeable }));
  // Only carts of an order have a difference. Differences of 2000 and -500 give 1500, and a
  // difference of 0 still counts, whereas carts without an order leave the field undefined.
  const differences = entries.flatMap(({ rollingDifference }) => rollingDifference ?? []);
  return {
    carts: entries,
    ...checkoutStatusOf(entries.map(({ item }) => item)),
    requiresAddressChangeFlow: false,
    rollingDifference: differences.length ? differences.reduce((sum, each) => sum + each) : undefined,
    ...wineSlots(
      asker.shop,
      carts.find(({ serviceOptionId }) => serviceOptionId === 'sixty-min-delivery'),
    ),
  };
}

/** A grocer's wine department keeps shorter hours than the grocer. */
function wineSlots(shop: Shop, cart?: Cart): Pick<CartsResponse, 'groceryIds' | 'wineInclusiveSlots'> {
  // Without a sixty-minute cart both fields stay out of the answer.
  if (!cart) return {};
  const groceryIds = storesOf(cart).flatMap(({ storeId }) => (isLiquorStore(storeId) ? [] : storeId));
  const wineInclusiveSlots = slotList(shop, cart.serviceOptionId, groceryIds).slots.map(({ start, end }) => {
    // The shifted date carries the store's time in its UTC fields; getHours would add the time
    // zone of the machine. Only the start of a slot is looked at, not its end.
    const hour = onStoreClock(Date.parse(start)).getUTCHours();
    return {
      id: start,
      start,
      end,
      outside_wine_dep_trading_hours: hour < WINE_HOURS.from || hour >= WINE_HOURS.until,
    };
  });
  return { groceryIds, wineInclusiveSlots };
}
