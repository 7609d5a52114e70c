/*
 * Maps the server's answer about carts to the shapes used here, one cart for each of the two
 * deliveries. Entries are picked by delivery and passed through mapCartResponseToCart. A fetch
 * takes the first entry and gives null for a delivery without one, whereas an update, through
 * handleResult, takes the lowest version and fills the gap with an empty cart.
 */
import type { CartResponse, CartsResponse, CheckoutStatus, DeliveryCart } from 'kad-contracts/orders';
import { serviceOptionId } from '../../../serviceOptions';
import { emptyCart } from '../emptyCart';

export interface CartUpdateResult extends CheckoutStatus {
  newSixtyMinCart: DeliveryCart;
  newOneDayCart: DeliveryCart;
  canBeMerged: boolean;
  requiresAddressChangeFlow?: boolean;
}

/**
 * The options come beside the item in the answer and are moved onto the cart, as an empty list
 * when missing.
 */
export const mapCartResponseToCart = ({ item, replacementOptions }: CartResponse): DeliveryCart => ({
  ...item,
  replacementOptions: replacementOptions ?? [],
});

const entriesOf = (option: serviceOptionId, response?: CartsResponse | null) =>
  (response?.carts ?? []).filter(({ item }) => item.serviceOptionId === option);

/** The first cart of each delivery. */
export function mapFetchCartsResponse(response?: CartsResponse | null) {
  const cartOf = (option: serviceOptionId): DeliveryCart | null => {
    const [entry] = entriesOf(option, response);
    // The merge flag sits on the entry, not on the item, so it has to be copied separately.
    return entry ? { ...mapCartResponseToCart(entry), canBeMerged: entry.canBeMerged } : null;
  };
  return { sixtyMinCart: cartOf(serviceOptionId.SixtyMinute), oneDayCart: cartOf(serviceOptionId.OneDay) };
}

/**
 * False without a list of carts, but true for an empty list, as every() holds when there is
 * nothing to test.
 */
export const getCanBeMergedFromResponse = (response?: CartsResponse | null) =>
  !!response?.carts?.every(({ canBeMerged }) => canBeMerged);

export function getCheckoutStatusFromResponse({
  allowCheckout,
  deliveryDelayed,
  warning,
}: CartsResponse): CheckoutStatus {
  return { allowCheckout, deliveryDelayed, warning };
}

/** Of several carts of one delivery, the one with the lowest version counts. */
export function getCartAndMapReplacementOptions(option: serviceOptionId, response: CartsResponse): DeliveryCart {
  // A missing version counts as 0 and so comes first; of versions 3 and 1, the cart with 1 is
  // taken. Sorting doesn't disturb the response, since entriesOf returns a new array.
  const [entry] = entriesOf(option, response).sort(
    (one, other) => (one.item.cartVersion ?? 0) - (other.item.cartVersion ?? 0),
  );
  if (!entry) return emptyCart(option);
  const cart = mapCartResponseToCart(entry);
  const { wineInclusiveSlots, groceryIds } = response;
  // Wine slots and grocery ids belong to the whole response. They are put on the 60-minute cart
  // only, and only when both are there.
  if (option !== serviceOptionId.SixtyMinute || !wineInclusiveSlots || !groceryIds) return cart;
  return {
    ...cart,
    groceryIds,
    wineInclusiveSlots: wineInclusiveSlots.map(({ id, start, end, outside_wine_dep_trading_hours }) => ({
      id,
      start,
      end,
      outsideWineDepTradingHours: outside_wine_dep_trading_hours ?? false,
    })),
  };
}

/**
 * Here a response without a list of carts counts as mergeable, unlike in
 * getCanBeMergedFromResponse.
 */
export function handleResult(response: CartsResponse): CartUpdateResult {
  return {
    newSixtyMinCart: getCartAndMapReplacementOptions(serviceOptionId.SixtyMinute, response),
    newOneDayCart: getCartAndMapReplacementOptions(serviceOptionId.OneDay, response),
    canBeMerged: (response.carts ?? []).every(({ canBeMerged }) => canBeMerged),
    allowCheckout: response.allowCheckout,
    deliveryDelayed: response.deliveryDelayed,
    warning: response.warning ?? null,
    requiresAddressChangeFlow: response.requiresAddressChangeFlow,
  };
}
