/*
 * Makes up a customer's past purchases by arithmetic on the visit's index, without chance or
 * storage. The same state therefore gives the same slips at each call, which lets a slip be listed
 * first and found again by its `tranId`. `purchasesOf` sets time and store, `basketOf` fills the
 * lines, and `totalOf` and `savingOf` add them up.
 */
import type { Store } from 'kad-contracts/stores';
import { shelvedProducts } from '../catalogue/products';
import { DAY_MS, MINUTE_MS } from '../core/durations';
import type { Shop } from '../core/shop';
import { sumOf } from '../core/sumOf';
import type { Customer } from '../customer/customer';
import { sites } from '../stores/directory';

/** Amounts are whole cents. */
export interface Purchase {
  tranId: string;
  store: Pick<Store, 'identifier' | 'name'>;
  time: number;
  lines: { name: string; quantity: number; price: number; saving: number }[];
}

const HISTORY_DAYS = 30;

const groceries = shelvedProducts.filter(
  ({ weights, serviceOptionId }) => !weights && serviceOptionId === 'sixty-min-delivery',
);
const stores = sites.slice(0, 6).map(({ store }) => store);
const closedStore = { identifier: '9999', name: 'Brindle Woodstock' };
/**
 * An index counted from 0, so a customer needs at least 12 visits to have this slip.
 */
const CLOSED_STORE_VISIT = 11;

/** Newest first. They follow from the customer's number of visits, so a hundred slips need no room in the state. */
export function purchasesOf({ state }: Shop, { uid, customerId }: Customer): Purchase[] {
  const visits = state.till.visits[uid] ?? 0;
  return Array.from({ length: visits }, (_, visit) => {
    // Spreads the visits over the 30 days before the first midnight: three visits fall 1, 11 and
    // 21 days ago, while a hundred put three or four on each day. Hence the sort at the end.
    const daysAgo = 1 + Math.floor((visit * HISTORY_DAYS) / visits);
    // Gives a time from 08:00 to 18:59; visit 0 is at 480 + 131 = 611 minutes, or 10:11.
    const minuteOfDay = 8 * 60 + ((visit * 197 + 131) % (11 * 60));
    return {
      tranId: `${customerId.slice(-4)}${String(visits - visit).padStart(6, '0')}`,
      store: visit === CLOSED_STORE_VISIT ? closedStore : (stores[(visit * 5) % stores.length] ?? closedStore),
      time: state.till.firstMidnight - daysAgo * DAY_MS + minuteOfDay * MINUTE_MS,
      lines: basketOf(visit),
    };
  }).sort((one, other) => other.time - one.time);
}

function basketOf(visit: number): Purchase['lines'] {
  // From 2 to 10 lines; visit 0 has 2 + 5 = 7.
  const size = 2 + ((visit * 7 + 5) % 9);
  const picked = Array.from({ length: size }, (_, line) => groceries[(visit * 53 + line * 17) % groceries.length]);
  return picked
    .filter((product) => product !== undefined)
    .map(({ name, price, promotionPrice = price }, line) => {
      const quantity = line % 4 === 1 ? 2 : 1;
      // Both amounts are for the whole line: two packs at 3000 on promotion for 2500 give a price
      // of 6000 and a saving of 1000, so `totalOf` counts 5000. Without a promotion the saving is
      // 0.
      return { name, quantity, price: price * quantity, saving: (price - promotionPrice) * quantity };
    });
}

export const savingOf = ({ lines }: Purchase) => sumOf(lines, ({ saving }) => saving);

export const totalOf = ({ lines }: Purchase) => sumOf(lines, ({ price, saving }) => price - saving);
