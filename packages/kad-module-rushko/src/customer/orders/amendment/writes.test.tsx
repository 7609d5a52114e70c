import { testDeliveryWrites } from '../../../api/testing';
import { deliveryActions } from '../../../store';
import { basketToChange, quantitiesIn } from '../../cart/testing';
import * as sync from './sync';

testDeliveryWrites(sync, {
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
});
