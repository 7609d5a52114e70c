import type { SubmittedDocument } from 'kad-contracts/pharmacy';
import { testWrites } from 'kad-engine/test-writes';
import { backendInProcess } from 'local-backend/src/inProcess';
import { PharmacyDocumentApi } from './api';

type Account = { pharmacyDocuments: SubmittedDocument[] };

const proof = (fileName: string) => ({ fileName, context: 'profile-medical-aid', data: btoa('%PDF-1.4') }) as const;

const fileNames = ({ pharmacyDocuments }: Account) => pharmacyDocuments.map(({ fileName }) => fileName);

testWrites(
  PharmacyDocumentApi,
  {
    uploadDocument: { args: () => proof('front.pdf'), held: fileNames, becomes: expect.arrayContaining(['front.pdf']) },
    deleteDocument: {
      async args() {
        await PharmacyDocumentApi.uploadDocument(proof('front.pdf'));
        await PharmacyDocumentApi.uploadDocument(proof('back.pdf'));
        const { result } = await PharmacyDocumentApi.getDocuments();
        return result?.[0]?.id ?? '';
      },
      held: fileNames,
      becomes: ['back.pdf'],
    },
  },
  { startServices: backendInProcess },
);
