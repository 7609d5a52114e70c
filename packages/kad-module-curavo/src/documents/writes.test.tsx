/*
 * Checks how PharmacyDocumentApi writes documents, with services that run inside the test. The
 * first test plays a failing service by hand, to see what a change of account does to a running
 * batch. `testWrites` then gets one row per write: its arguments, how to read the account, and
 * what the account must hold afterwards.
 */
import type { SubmittedDocument } from 'kad-contracts/pharmacy';
import { signOut } from 'kad-engine';
import { testWrites } from 'kad-engine/test-writes';
import { createTestStore, playServices, signInAs } from 'kad-engine/testing';
import { backendInProcess } from 'local-backend/src/inProcess';
import { documentsService } from 'local-backend/src/pharmacy/documents';
import { PharmacyDocumentApi } from './api';

type Account = { pharmacyDocuments: SubmittedDocument[] };

const proof = (fileName: string) => ({ fileName, context: 'profile-medical-aid', data: btoa('%PDF-1.4') }) as const;

const fileNames = ({ pharmacyDocuments }: Account) => pharmacyDocuments.map(({ fileName }) => fileName);

test('a sign-out ends a batch of documents', async () => {
  // The store comes first, since the sign-in needs one to act on.
  createTestStore();
  signInAs('naledi');
  const { callsTo } = playServices({
    '/document'() {
      // The account changes while `front.pdf` is still being answered, so `back.pdf` must not go
      // out under sipho: one call, not two.
      signOut();
      signInAs('sipho');
      return { status: 503 };
    },
  });
  const files = ['front.pdf', 'back.pdf'].map((name) => ({ name, uri: name, base64: 'JVBERg==' }));
  await PharmacyDocumentApi.uploadMultipleDocuments(files, 'profile-medical-aid');
  expect(callsTo('/document')).toHaveLength(1);
});

testWrites(
  PharmacyDocumentApi,
  {
    uploadDocument: { args: () => proof('front.pdf'), held: fileNames, becomes: expect.arrayContaining(['front.pdf']) },
    deleteDocument: {
      // Uploads two files and returns the id of the first one listed. `becomes` expects only
      // `back.pdf` to remain, so the service has to list `front.pdf` first.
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
  { startServices: () => backendInProcess(documentsService) },
);
