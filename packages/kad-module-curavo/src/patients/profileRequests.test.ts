/*
 * Checks that an update carries just the part that was edited. Each row overrides an otherwise
 * unchanged set of edits and names the update expected from it.
 */
import type { PatientUpdate } from 'kad-contracts/pharmacy';
import { getAllergiesAndConditionsDefaults } from './declarations';
import { buildPatientUpdateRequest, type PatientEdits } from './profileRequests';

const stored = { allergies: 'Penicillin', conditions: 'Asthma', noAllergies: false, noConditions: false };
const patient = { id: 'lwazi', relationship: 'other', allergiesAndConditions: stored } as const;
/**
 * Derived from the stored values, so that these declarations count as unchanged until a row alters
 * them.
 */
const declarations = getAllergiesAndConditionsDefaults(stored);

// The two medical aid rows differ only in their proofs: with proofs, noMedicalAid turns false
// although the removal flag is still set.
test.each<[string, Partial<PatientEdits>, PatientUpdate]>([
  ['a new picture', { pictureId: 'photo' }, { profilePicture: 'photo' }],
  [
    'a removed medical aid',
    { isMedicalAidRemoved: true },
    { medicalAidRequest: { documents: [], noMedicalAid: true } },
  ],
  [
    'a replaced medical aid',
    { isMedicalAidRemoved: true, proofIds: ['front', 'back'] },
    { medicalAidRequest: { documents: ['front', 'back'], noMedicalAid: false } },
  ],
  [
    'cleared allergies',
    { declarations: { ...declarations, allergies: '', noAllergiesSelected: true } },
    { allergiesAndConditions: { ...stored, allergies: '', noAllergies: true } },
  ],
])('the update for %s holds nothing else', (_what, edits, update) => {
  const unchanged = { declarations, isMedicalAidRemoved: false, proofIds: [] };
  // toEqual ignores keys whose value is undefined, so the untouched parts of the update need not
  // be listed.
  expect(buildPatientUpdateRequest(patient, { ...unchanged, ...edits })).toEqual(update);
});
