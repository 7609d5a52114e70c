/*
 * Prepares this package's write tests: the callbacks given to `testWrites` start four backend
 * services in the test's own process, create a store at a fixed time and sign the member in.
 */
import { getStore } from 'kad-engine';
import { testWrites, type WriteRows } from 'kad-engine/test-writes';
import { createTestStore, stopClockAt } from 'kad-engine/testing';
import { bffService } from 'local-backend/src/bff/service';
import { backendInProcess } from 'local-backend/src/inProcess';
import { loyaltyService } from 'local-backend/src/loyalty/service';
import { paymentsService } from 'local-backend/src/payments/service';
import { tillService } from 'local-backend/src/till/service';
import { FeatureFlags } from './constants';

/** She has had the paid plan for more than a year. */
export const MEMBER = '+27820000007';

/** `testWrites` for this package, as that member. */
export const testLoyaltyWrites = <Api extends object>(api: Api, rows: WriteRows<Api>) =>
  testWrites(api, rows, {
    startServices: () => backendInProcess(bffService, paymentsService, loyaltyService, tillService),
    createStore() {
      // The clock stops first, so that times read while the store is created are already the fixed
      // one, 08:00 UTC.
      stopClockAt('2026-03-02T10:00:00+02:00');
      createTestStore();
    },
    async signIn(backend) {
      await backend.signIn(MEMBER);
      const auth = getStore()?.getActions().auth;
      // Set on the store that exists after signing in; without a store this is skipped.
      auth?.setFeatureFlags({ [FeatureFlags.EnablePromoCodes]: true });
      return MEMBER;
    },
  });
