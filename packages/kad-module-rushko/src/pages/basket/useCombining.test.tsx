/*
 * Runs `useCombining` against a test shop that holds one product for each of two deliveries, and
 * checks when the two carts are merged. The end of the van's slot decides whether the slots are
 * equal, and an optional fault spoils the merge request. Each case then compares the carts on
 * screen, the number of merge calls and whether the customer is offered the merge.
 */
import { act, renderHook } from '@testing-library/react-native';
import { inStore } from 'kad-engine/testing';
import { setupCarts } from '../../customer/cart/confirmedCarts';
import { MOBILE, openShop, type TestShop } from '../../customer/cart/testing';
import { useDelivery } from '../../store';
import { readBasket } from './basket';
import { useCombining } from './useCombining';

const MILK = 'Mooi Meadow Full Cream Fresh Milk 2 L';
const CHAIR = 'Homely Camping Chair';
/**
 * One entry for each cart, with quantities by product name. After a merge the first is empty and
 * the second holds both products.
 */
const APART = [{ [MILK]: 1 }, { [CHAIR]: 1 }];
const TOGETHER = [{}, { [MILK]: 1, [CHAIR]: 1 }];

/**
 * The hour goes into the text as it is, so it needs two digits: 9 would give "T9:00", which is not
 * a valid ISO time.
 */
const slotUntil = (hour: number) => ({ startTime: '2026-03-03T09:00:00Z', endTime: `2026-03-03T${hour}:00:00Z` });

let shop: TestShop;
beforeEach(async () => {
  shop = await openShop();
  const lines = [MILK, CHAIR].map((name) => ({ name, quantity: 1 }));
  await shop.steer('POST', '/local/basket', { mobile: MOBILE, lines });
  await setupCarts();
  await shop.pass(0);
});
afterEach(() => act(() => shop.close()));

/** The bike's slot ends at 10. */
function useCombiningWith(vanEnd: number) {
  // Read through the store's hooks, so that a merge or a reload renders the hook again with the
  // new carts.
  const cart = useDelivery((delivery) => delivery.cart);
  const catalogue = useDelivery((delivery) => delivery.catalogue);
  const delay = {
    isDelayed: false,
    cartFirstDeliverySlot: { firstAvailableSlotSixtyMin: slotUntil(10), firstAvailableSlotOneDay: slotUntil(vanEnd) },
  };
  return useCombining({ ...readBasket({ cart, catalogue }, true), sixtyMinDelay: delay, oneDayDelay: delay }, true);
}

test.each([
  ['equal slots are merged unasked', 10, undefined, { carts: TOGETHER, merges: 1, isOffered: false }],
  ['a failed merge is not repeated, but offered', 10, { status: 500 }, { carts: APART, merges: 1, isOffered: true }],
  [
    'a merge whose answer is lost is no failure',
    10,
    { loseAnswer: true },
    { carts: TOGETHER, merges: 1, isOffered: false },
  ],
  ['different slots wait for the customer', 12, undefined, { carts: APART, merges: 0, isOffered: true }],
])('%s', async (_, vanEnd, fault, expected) => {
  if (fault) await shop.steer('POST', '/local/faults', { path: '/carts/merge', ...fault });
  const { result } = await renderHook(() => useCombiningWith(vanEnd), { wrapper: inStore(shop.store) });
  // Goes on in three separate steps, so that effects can run in between and a repeated merge would
  // show up in the count.
  for (let second = 0; second < 3; second++) await act(() => shop.pass(1000));
  expect({
    carts: shop.onScreen(),
    merges: shop.callsTo('/carts/merge').length,
    isOffered: result.current.canMerge,
  }).toEqual(expected);
  // Only the fault with a status brings a toast; the lost answer must not, as its merge did take
  // place.
  expect(shop.toasts).toEqual(fault && 'status' in fault ? ['There was an error merging your baskets'] : []);
});
