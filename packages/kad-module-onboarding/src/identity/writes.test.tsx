import type { User } from 'kad-contracts/gateway';
import { getStore } from 'kad-engine';
import { signInWith, testWrites } from 'kad-engine/test-writes';
import { backendInProcess } from 'local-backend/src/inProcess';
import * as api from './api';

testWrites(
  api,
  {
    updateCustomerDetails: {
      args: () => ({
        accessToken: getStore()?.getState().tokens.accessToken ?? '',
        details: { saIdNumber: '8302095641082', birthDate: '09-02-1983', passportNumber: null },
      }),
      held: ({ user }: { user: User }) => user.saIdNumber,
      becomes: '8302095641082',
    },
  },
  // He was moved over from the former system.
  { startServices: backendInProcess, signIn: signInWith('+27820000004') },
);
