import { testWrites } from 'kad-engine/test-writes';
import { bffService } from 'local-backend/src/bff/service';
import { backendInProcess } from 'local-backend/src/inProcess';
import { currentSession } from '../session';
import { AccountDeletionApi } from './api';

testWrites(
  AccountDeletionApi,
  {
    generateServiceTicket: {
      args: () => ({ profile: currentSession().profile }),
      held: ({ tickets }: { tickets: object[] }) => tickets.length > 0,
      becomes: true,
    },
  },
  { startServices: () => backendInProcess(bffService) },
);
