import type { CustomerProfile } from 'kad-contracts/customer';
import { getStore } from 'kad-engine';
import { testWrites } from 'kad-engine/test-writes';
import { backendInProcess } from 'local-backend/src/inProcess';
import * as api from './api';

const SILENT = { preference: 'nimbiHaptics', enabled: false } as const;

testWrites(
  api,
  {
    updateCustomerPreference: {
      args() {
        const { uuid } = getStore()?.getState().auth.userProfile ?? {};
        getStore()?.getActions().auth.updateUserProfile({ userId: uuid });
        return SILENT;
      },
      held: ({ customer }: { customer: CustomerProfile }) => customer.generalPreferences?.nimbiHaptics,
      becomes: false,
    },
  },
  { startServices: backendInProcess },
);
