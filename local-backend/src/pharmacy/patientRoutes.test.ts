/*
 * Runs the document and patient services in one test backend and checks who may touch a patient,
 * which in-store record can be linked, and when a medical aid changes. Requests go through
 * `callAs`, which adds the path prefix and the headers of a seeded customer, while `ownProfile`
 * reads the first patient from the account view.
 */
import { seededCustomer } from '../customer/customer';
import { testBackend } from '../testing';
import { documentsService } from './documents';
import { PHARMACY } from './paths';
import { patientsService } from './patientRoutes';

const backend = testBackend(documentsService, patientsService);

const allergiesAndConditions = { allergies: '', conditions: '', noAllergies: true, noConditions: true };

const callAs = (customer: number, method: 'GET' | 'POST' | 'PATCH' | 'DELETE', path: string, body?: object) =>
  backend.call(method, PHARMACY + path, { headers: backend.asCustomer(customer), body });

async function uploadProofAs(customer: number): Promise<string> {
  // The type is judged from the bytes, so the PDF signature alone is enough content for a proof.
  const proof = { fileName: 'card.pdf', context: 'profile-medical-aid', data: btoa('%PDF-1.4') };
  return (await callAs(customer, 'POST', '/documents', proof)).body.id;
}

const ownProfile = async () => (await backend.account()).patients[0];

test("another customer's patient and proof are refused", async () => {
  const path = `/profiles/patient/${(await ownProfile()).id}`;
  // The proof belongs to customer 7. In the last call customer 1 changes their own patient with
  // it, so that 403 comes from the document check and not from the patient check.
  const medicalAidRequest = { documents: [await uploadProofAs(7)], noMedicalAid: false };
  const answers = [
    await callAs(7, 'GET', path),
    await callAs(7, 'PATCH', path, { allergiesAndConditions }),
    await callAs(7, 'DELETE', path),
    await callAs(1, 'PATCH', path, { medicalAidRequest }),
  ];
  expect(answers.map(({ status }) => status)).toEqual([403, 403, 403, 403]);
});

test("only the record that the customer's own query found is linked, and only once", async () => {
  const identity = { type: 'southafricanid', number: seededCustomer(backend.shop, 8).saIdNumber };
  const query = { identity, medicalAidNumber: '900100200', kudoSavingsNumber: '1' };
  // The seeds give customer 8 no patient; an own profile would turn this query into a 404.
  const { cpn } = (await callAs(8, 'POST', '/profiles/autolink-query', query)).body;
  const link = { cpn, relationship: 'self', allergiesAndConditions };
  // Customer 5 fails first on the foreign identity, then because no query of theirs has stored a
  // cpn. Customer 8 links once; the stored cpn still matches the second time, but the own profile
  // now exists, hence 409.
  const answers = [
    await callAs(5, 'POST', '/profiles/autolink-query', query),
    await callAs(5, 'POST', '/profiles/autolink', link),
    await callAs(8, 'POST', '/profiles/autolink', link),
    await callAs(8, 'POST', '/profiles/autolink', link),
  ];
  expect(answers.map(({ status }) => status)).toEqual([403, 403, 200, 409]);
});

test('a medical aid changes when the pharmacist confirms, half a minute after the proof', async () => {
  const { id, medicalAid } = await ownProfile();
  const medicalAidRequest = { documents: [await uploadProofAs(1)], noMedicalAid: false };
  await callAs(1, 'PATCH', `/profiles/patient/${id}`, { medicalAidRequest });
  const proof = { type: 'application/pdf', fileName: 'card.pdf' };
  expect(await ownProfile()).toMatchObject({ medicalAid, pendingChanges: { medicalAid: true, documents: [proof] } });

  // Exactly the delay of the scheduled confirmation, after which the number goes from 400172901 to
  // 610482937.
  await backend.steer('clock', { advanceMs: 30_000 });
  const confirmed = await ownProfile();
  expect(confirmed.pendingChanges).toMatchObject({ medicalAid: false, documents: [] });
  expect(confirmed.medicalAid.number).not.toBe(medicalAid.number);
});
