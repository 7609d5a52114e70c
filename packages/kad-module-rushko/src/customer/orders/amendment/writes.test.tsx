import { orderingServices } from 'local-backend/src/orderingServices';
import { testDeliveryWrites } from '../../../api/testing';
import { deliveryActions } from '../../../store';
import { deliveryAddressStoreState } from '../../addresses/slice';
import { cartStoreState } from '../../cart/slice';
import { basketToChange, quantitiesIn } from '../../cart/testing';
import { ordersStoreState } from '../slice';
import { orderCartStoreState } from './slice';
import * as sync from './sync';

testDeliveryWrites(
  sync,
  orderingServices,
  {
    updateOrderCarts: {
      /** The basket's carts stand in for copies of an order's, which `/local/account` leaves out. */
      async args(backend) {
        const { carts, changes } = await basketToChange(backend);
        deliveryActions().orderCart.replaceCarts({ carts, rollingDifferences: {} });
        return changes;
      },
      held: quantitiesIn,
      becomes: [[3], []],
    },
  },
  { slices: { cartStoreState, deliveryAddressStoreState, orderCartStoreState, ordersStoreState } },
);
