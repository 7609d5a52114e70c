import type { CustomerProfile } from 'kad-contracts/customer';
import { testWrites, type WriteRows } from 'kad-engine/test-writes';
import { stopClockAt } from 'kad-engine/testing';
import { backendInProcess } from 'local-backend/src/inProcess';
import { deliveryActions } from '../store';
import { createDeliveryStore } from '../testing';

/** `testWrites` for this package, as a customer who has cards, lists and orders. */
export const testDeliveryWrites = <Api extends object>(api: Api, rows: WriteRows<Api>, mobile = '+27820000001') =>
  testWrites(api, rows, {
    startServices: backendInProcess,
    createStore() {
      stopClockAt('2026-03-02T10:00:00+02:00');
      createDeliveryStore();
    },
    async signIn(backend) {
      await backend.signIn(mobile);
      type Account = { customer: CustomerProfile };
      const { customer } = await backend.steer<Account>('GET', `/local/account?mobile=${encodeURIComponent(mobile)}`);
      deliveryActions().user.updateUser(customer);
      return mobile;
    },
  });
