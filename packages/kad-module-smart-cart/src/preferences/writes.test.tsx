/*
 * Runs the preference write against a backend in the same process, then checks the customer's
 * record for the new value.
 */
import type { CustomerProfile } from 'kad-contracts/customer';
import { getStore } from 'kad-engine';
import { testWrites } from 'kad-engine/test-writes';
import { bffService } from 'local-backend/src/bff/service';
import { backendInProcess } from 'local-backend/src/inProcess';
import { loyaltyService } from 'local-backend/src/loyalty/service';
import { paymentsService } from 'local-backend/src/payments/service';
import * as api from './api';

const MOBILE = '+27820000001';
/**
 * Without "as const" the preference would widen to string and no longer fit the Preference type.
 */
const SILENT = { preference: 'nimbiHaptics', enabled: false } as const;

testWrites(
  api,
  {
    updateCustomerPreference: {
      args: () => SILENT,
      held: ({ customer }: { customer: CustomerProfile }) => customer.generalPreferences?.nimbiHaptics,
      becomes: false,
    },
  },
  {
    startServices: () => backendInProcess(bffService, paymentsService, loyaltyService),
    // The write builds its address from userProfile.userId, so the ID has to be in the store
    // before it runs.
    async signIn(backend) {
      const { uuid } = await backend.signIn(MOBILE);
      getStore()?.getActions().auth.updateUserProfile({ userId: uuid });
      return MOBILE;
    },
  },
);
