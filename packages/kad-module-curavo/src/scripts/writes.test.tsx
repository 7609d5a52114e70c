import type { ScriptDetailsRecord, TrackingScript } from 'kad-contracts/pharmacy';
import { testWrites } from 'kad-engine/test-writes';
import { backendInProcess } from 'local-backend/src/inProcess';
import { orderingServices } from 'local-backend/src/orderingServices';
import { documentsService } from 'local-backend/src/pharmacy/documents';
import { patientsService } from 'local-backend/src/pharmacy/patientRoutes';
import { pharmacyService } from 'local-backend/src/pharmacy/service';
import { PharmacyProfileApi } from '../patients/api';
import { PharmacyScriptApi } from './api';

type Account = { scripts: (ScriptDetailsRecord & { id: string })[] };

const MOBILE = '+27820000001';

async function patientId() {
  const { result } = await PharmacyProfileApi.getProfile();
  return result?.patients?.[0]?.id ?? '';
}

type Backend = { steer<Reply>(method: string, url: string, data: object): Promise<Reply> };

/** Sent from another phone. */
const newScript = async (backend: Backend) =>
  backend.steer<{ id: string }>('POST', '/local/script', { mobile: MOBILE, patientId: await patientId() });

testWrites(
  PharmacyScriptApi,
  {
    uploadScript: {
      args: async () => ({
        patientID: await patientId(),
        patientConsent: false,
        allowGenerics: true,
        notesToPharmacist: '',
        noNotesToPharmacist: true,
        eScriptReference: 'RX-2041',
      }),
      held: ({ scripts }: Account) => scripts.map((script) => script.eScriptReference),
      becomes: ['RX-2041'],
    },
    dismissTrackingScript: {
      args: async (backend) => (await newScript(backend)).id,
      held: async () =>
        Object.values<TrackingScript>((await PharmacyScriptApi.getTrackingScripts()).result ?? []).length,
      becomes: 0,
    },
    updateScript: {
      args: async (backend) => ({ id: (await newScript(backend)).id, status: 'cancelled' as const }),
      held: ({ scripts }: Account) => scripts.map(({ state }) => state),
      becomes: ['Cancelled'],
    },
  },
  { startServices: () => backendInProcess(...orderingServices, documentsService, patientsService, pharmacyService) },
);
