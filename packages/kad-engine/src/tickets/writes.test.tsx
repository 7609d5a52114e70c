import { bffService } from 'local-backend/src/bff/service';
import { backendInProcess } from 'local-backend/src/inProcess';
import { testWrites } from '../writes/testing';
import * as api from './raiseTicket';

testWrites(
  api,
  {
    raiseTicket: {
      args: () => ({
        moduleId: 'test',
        input: { subject: 'Number in use', content: 'Linked to another customer', mobileNumber: '+27820000001' },
      }),
      held: ({ tickets }: { tickets: object[] }) => tickets.length > 0,
      becomes: true,
    },
  },
  { startServices: () => backendInProcess(bffService) },
);
