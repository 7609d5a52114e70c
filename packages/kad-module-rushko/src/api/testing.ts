import type { CustomerProfile } from 'kad-contracts/customer';
import { testWrites, type WriteRows } from 'kad-engine/test-writes';
import { stopClockAt } from 'kad-engine/testing';
import { backendInProcess } from 'local-backend/src/inProcess';
import { deliveryActions } from '../store';
import { createDeliveryStore } from '../testing';

/** `testWrites` for this package, as a customer who has cards, lists and orders. */
export const testDeliveryWrites = <Api extends object>(api: Api, rows: WriteRows<Api>, mobile = '+27820000001') =>
  testWrites(api, rows, {
    startServices,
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

function startServices() {
  const services = backendInProcess();
  return {
    ...services,
    async answer(call: Parameters<typeof services.answer>[0]) {
      const answer = await services.answer(call);
      // The payment for a changed order ends before the app hears that it has begun.
      if (call.url.endsWith('/amend/checkout')) {
        await services.answer({ method: 'POST', url: '/local/clock', data: { advanceMs: 1000 } });
      }
      return answer;
    },
  };
}
