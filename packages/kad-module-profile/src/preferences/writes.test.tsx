/*
 * Puts the WhatsApp opt-in write through the shared write tests, against a backend running in the
 * same process.
 */
import type { CustomerProfile } from 'kad-contracts/customer';
import { testWrites } from 'kad-engine/test-writes';
import { backendInProcess } from 'local-backend/src/inProcess';
import { currentSession } from '../session';
import { CommunicationApi } from './api';

testWrites(
  CommunicationApi,
  {
    updateWhatsAppCommunicationPreference: {
      // A function, so the session is read when it is called and not while the module loads.
      args() {
        const { accessToken, uid } = currentSession();
        return { userId: uid, accessToken, choice: { optIn: false, whatsAppMobile: '+27831112222' } };
      },
      // The two fields that the write's own look compares, in the order of becomes.
      held: ({ customer }: { customer: CustomerProfile }) => [
        customer.communicationPreferences?.whatsAppOptIn?.optIn,
        customer.whatsAppMobile,
      ],
      becomes: [false, '+27831112222'],
    },
  },
  { startServices: backendInProcess },
);
