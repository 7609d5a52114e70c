import type { CartsResponse } from 'kad-contracts/orders';
import { orderingServices } from 'local-backend/src/orderingServices';
import { testDeliveryWrites } from '../../api/testing';
import { deliveryAddressStoreState } from '../addresses/slice';
import { cartApi } from './api';
import { buildCartPayload } from './rules/payloads';
import * as sendChanges from './sendChanges';
import { cartStoreState } from './slice';
import { basketToChange, MOBILE, quantitiesIn } from './testing';

const storeContexts: [] = [];

type Basket = Awaited<ReturnType<typeof basketToChange>>;

const updateOf = ({ carts, changes }: Basket) => ({
  payload: {
    carts: buildCartPayload(
      carts,
      changes.map(({ line }) => line),
    ),
    deliveryAddressId: '',
    storeContexts,
  },
});

testDeliveryWrites(
  cartApi,
  orderingServices,
  {
    updateCarts: {
      args: async (backend) => updateOf(await basketToChange(backend)),
      held: quantitiesIn,
      becomes: [[3], []],
    },
    mergeCart: {
      async args(backend) {
        const names = ['Mooi Meadow Full Cream Fresh Milk 2 L', 'Homely LED Television 43 Inch'];
        const lines = names.map((name) => ({ name, quantity: 1 }));
        const { carts = [] } = await backend.steer<CartsResponse>('POST', '/local/basket', { mobile: MOBILE, lines });
        return { basket: { cartIds: carts.map(({ item }) => item.id) }, storeContexts };
      },
      held: quantitiesIn,
      becomes: [[], [1, 1]],
    },
    transferDummyCarts: {
      async args(backend) {
        const { carts, changes } = await basketToChange(backend);
        const toCartIds = carts.map(({ id }) => id);
        const { result } = await cartApi.updateCartAddress({ basket: { cartIds: toCartIds }, storeContexts });
        const copies = (result?.carts ?? []).map(({ item }) => item);
        await cartApi.updateCarts(updateOf({ carts: copies, changes }));
        return { fromCartIds: copies.map(({ id }) => id), toCartIds, storeContexts };
      },
      held: quantitiesIn,
      becomes: [[3], []],
    },
  },
  { slices: { cartStoreState, deliveryAddressStoreState } },
);

testDeliveryWrites(
  sendChanges,
  orderingServices,
  {
    updateBasket: {
      async args(backend) {
        const { carts, changes } = await basketToChange(backend);
        return { changes, carts };
      },
      held: quantitiesIn,
      becomes: [[3], []],
    },
  },
  { slices: { cartStoreState, deliveryAddressStoreState } },
);
