/*
 * Runs the write rows of an api against a backend in the same process. `testWrites` receives three
 * steps: one starts the services, one creates the store at a fixed time, and one signs the
 * customer in on the backend and copies that account into the store. The last step writes to the
 * store, so it needs the second.
 */
import type { CustomerProfile } from 'kad-contracts/customer';
import { testWrites, type WriteRows } from 'kad-engine/test-writes';
import { stopClockAt } from 'kad-engine/testing';
import type { Service } from 'local-backend/src/core/service';
import { backendInProcess } from 'local-backend/src/inProcess';
import { type DeliverySlices, deliveryActions } from '../store';
import { createDeliveryStore } from '../testing';

interface Customer {
  mobile?: string;
  slices?: Partial<DeliverySlices>;
}

/** `testWrites` for this package, with these services, as a customer who has cards, lists and orders. */
export const testDeliveryWrites = <Api extends object>(
  api: Api,
  services: Service[],
  rows: WriteRows<Api>,
  { mobile = '+27820000001', slices }: Customer = {},
) =>
  testWrites(api, rows, {
    startServices: () => startServices(services),
    createStore() {
      // Stopped before the store exists, so that a time read while the slices are set up is
      // already the fixed one.
      stopClockAt('2026-03-02T10:00:00+02:00');
      createDeliveryStore(slices);
    },
    async signIn(backend) {
      await backend.signIn(mobile);
      type Account = { customer: CustomerProfile };
      // The number must be encoded, because a bare "+" in a query can be read as a space:
      // "+27820000001" goes out as "%2B27820000001".
      const { customer } = await backend.steer<Account>('GET', `/local/account?mobile=${encodeURIComponent(mobile)}`);
      deliveryActions().user.updateUser(customer);
      return mobile;
    },
  });

function startServices(services: Service[]) {
  const backend = backendInProcess(...services);
  return {
    ...backend,
    async answer(call: Parameters<typeof backend.answer>[0]) {
      const answer = await backend.answer(call);
      // The payment for a changed order ends before the app hears that it has begun.
      if (call.url.endsWith('/amend/checkout')) {
        // The answer was taken before the clock moves on, so it still tells of the payment as
        // begun; only later calls see the extra second.
        await backend.answer({ method: 'POST', url: '/local/clock', data: { advanceMs: 1000 } });
      }
      return answer;
    },
  };
}
