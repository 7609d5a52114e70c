import type { AutolinkRequest, CreatePatientRequest, PharmacyPatient } from 'kad-contracts/pharmacy';
import { getStore } from 'kad-engine';
import { signInWith, testWrites } from 'kad-engine/test-writes';
import { backendInProcess } from 'local-backend/src/inProcess';
import { documentsService } from 'local-backend/src/pharmacy/documents';
import { patientsService } from 'local-backend/src/pharmacy/patientRoutes';
import { PharmacyProfileApi } from './api';

type Account = { patients: PharmacyPatient[] };

const declared = { allergies: 'Bees', conditions: '', noAllergies: false, noConditions: true };

const CHILD: CreatePatientRequest = {
  firstName: 'Kea',
  lastName: 'Mokoena',
  relationship: 'other',
  identity: { type: 'southafricanid', number: '1905075123082' },
  loyaltyCardNumber: '',
  mobile: '+27831234567',
  allergiesAndConditions: declared,
};

async function patientNamed(name: string) {
  const { result } = await PharmacyProfileApi.getProfile();
  return result?.patients?.find(({ firstName }) => firstName === name)?.id ?? '';
}

const firstNames = ({ patients }: Account) => patients.map(({ firstName }) => firstName);

const { autoLink, ...others } = PharmacyProfileApi;

testWrites(
  others,
  {
    createProfile: { args: () => CHILD, held: firstNames, becomes: ['Thandi', 'Lwazi', 'Bongani', 'Nomsa', 'Kea'] },
    updatePatient: {
      args: async () => ({
        id: await patientNamed('Lwazi'),
        update: { allergiesAndConditions: declared, medicalAidRequest: { documents: [], noMedicalAid: true } },
      }),
      held: ({ patients }: Account) => patients[1]?.pendingChanges,
      becomes: { profile: false, medicalAid: true, allergiesAndConditions: true, documents: [] },
    },
    deletePatient: {
      args: () => patientNamed('Bongani'),
      held: firstNames,
      becomes: ['Thandi', 'Lwazi', 'Nomsa'],
    },
  },
  { startServices: () => backendInProcess(documentsService, patientsService), signIn: signInWith('+27820000007') },
);

testWrites(
  { autoLink },
  {
    autoLink: {
      async args(): Promise<AutolinkRequest> {
        const { saIdNumber: number = '' } = getStore()?.getState().auth.userProfile ?? {};
        const identity = { type: 'southafricanid', number } as const;
        const query = { identity, medicalAidNumber: '900100200', kudoSavingsNumber: '' };
        const { result } = await PharmacyProfileApi.autolinkQuery(query);
        return { cpn: result?.cpn ?? '', relationship: 'self', allergiesAndConditions: declared };
      },
      held: ({ patients }: Account) => patients.map(({ relationship }) => relationship),
      becomes: ['self'],
    },
  },
  { startServices: () => backendInProcess(documentsService, patientsService), signIn: signInWith('+27820000006') },
);
