/*
 * Runs this folder's writes against a back end in the same process. For addDigitalCard, the
 * signed-in customer starts without a card, and her record must hold exactly one afterwards.
 */
import type { User } from 'kad-contracts/gateway';
import { getStore } from 'kad-engine';
import { signInWith, testWrites } from 'kad-engine/test-writes';
import { bffService } from 'local-backend/src/bff/service';
import { backendInProcess } from 'local-backend/src/inProcess';
import * as api from './api';

testWrites(
  api,
  {
    addDigitalCard: {
      args: () => getStore()?.getState().tokens.accessToken ?? '',
      held: ({ user }: { user: User }) => user.loyaltyCards?.cards.length,
      becomes: 1,
    },
  },
  // She has no card yet.
  { startServices: () => backendInProcess(bffService), signIn: signInWith('+27820000003') },
);
