import { testWrites } from 'kad-engine/test-writes';
import { bffService } from 'local-backend/src/bff/service';
import { backendInProcess } from 'local-backend/src/inProcess';
import * as api from './api';

const mobileNumber = '+27821234567';

testWrites(
  api,
  {
    register: {
      args: () => ({
        firstName: 'Thandi',
        lastName: 'Nkosi',
        mobileNumber,
        emailAddress: 'thandi@example.co.za',
        id: '8001015009087',
        idType: 'SAID' as const,
        dateOfBirth: '',
      }),
      async held(_account: object, backend) {
        const customers = await backend.steer<{ mobile: string }[]>('GET', '/local/customers');
        return customers.filter(({ mobile }) => mobile === mobileNumber).length;
      },
      becomes: 1,
    },
  },
  { startServices: () => backendInProcess(bffService) },
);
