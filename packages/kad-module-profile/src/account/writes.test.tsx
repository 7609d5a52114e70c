import type { CustomerProfile } from 'kad-contracts/customer';
import { testWrites } from 'kad-engine/test-writes';
import { backendInProcess } from 'local-backend/src/inProcess';
import { currentSession } from '../session';
import { ProfileApi } from './api';

testWrites(
  ProfileApi,
  {
    UpdateCustomerDetails: {
      args() {
        const { accessToken, profile } = currentSession();
        const { lastName = '', mobileNumber = '', email = '' } = profile;
        return { accessToken, details: { firstName: 'Nali', lastName, mobileNumber, email } };
      },
      held: ({ customer }: { customer: CustomerProfile }) => customer.firstName,
      becomes: 'Nali',
    },
  },
  { startServices: backendInProcess },
);
