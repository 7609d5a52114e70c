import {
  addNewScriptDefaultValues,
  ctaTitleMap,
  getAddNewScriptNextRequiredAction,
  type ScriptDraft,
} from './addNewScriptRules';

const child = { id: 'child', relationship: 'other' } as const;
const photo = { uri: 'file:///script.jpg', name: null, mimeType: 'image/jpeg', size: 1 };

const complete: ScriptDraft = {
  ...addNewScriptDefaultValues,
  selectedPatient: { id: 'own', relationship: 'self' },
  pickedScriptDocuments: [],
  eScriptReference: 'RX-1',
  currentMedicationAndNotes: 'Takes iron',
};

test.each<[Partial<ScriptDraft>, string]>([
  [{}, 'Submit Script'],
  [{ selectedPatient: undefined }, 'Who Is This Script For?'],
  [{ selectedPatient: child, eScriptReference: '' }, 'Confirm Patient Consent'],
  [{ selectedPatient: child, patientConsent: true }, 'Submit Script'],
  [{ eScriptReference: ' ', currentMedicationAndNotes: '' }, 'Add Script'],
  [{ eScriptReference: '', pickedScriptDocuments: [photo] }, 'Submit Script'],
  [{ currentMedicationAndNotes: '  ' }, 'Add Current Medication & Notes'],
  [{ currentMedicationAndNotes: '', noCurrentMedicationAndNotes: true }, 'Submit Script'],
])('a complete script with %j: "%s"', (changes, title) => {
  expect(ctaTitleMap[getAddNewScriptNextRequiredAction({ ...complete, ...changes })]).toBe(title);
});
