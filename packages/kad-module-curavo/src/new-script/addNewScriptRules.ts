import type { PharmacyPatient } from 'kad-contracts/pharmacy';
import { AddNewScriptAction, Relationship } from '../constants';
import type { PickedMedia } from '../documents/pickedMedia';

export const addNewScriptDefaultValues = {
  currentMedicationAndNotes: '',
  noCurrentMedicationAndNotes: false,
  eScriptReference: '',
  allowGenerics: true,
  patientConsent: false,
};

export type AddNewScriptValues = typeof addNewScriptDefaultValues;

export interface ScriptDraft extends AddNewScriptValues {
  selectedPatient: PharmacyPatient | undefined;
  pickedScriptDocuments: PickedMedia[];
}

const isFilled = (text: string) => text.trim() !== '';

export const areNotesDone = (values: AddNewScriptValues) =>
  isFilled(values.currentMedicationAndNotes) || values.noCurrentMedicationAndNotes;

export const hasEScript = (values: AddNewScriptValues) => isFilled(values.eScriptReference);

export function getAddNewScriptNextRequiredAction(draft: ScriptDraft): AddNewScriptAction {
  const { selectedPatient, patientConsent, pickedScriptDocuments } = draft;
  if (!selectedPatient) return AddNewScriptAction.SelectPatient;
  if (selectedPatient.relationship === Relationship.Other && !patientConsent) return AddNewScriptAction.ConfirmConsent;
  if (pickedScriptDocuments.length === 0 && !hasEScript(draft)) return AddNewScriptAction.AddScript;
  return areNotesDone(draft) ? AddNewScriptAction.SubmitScript : AddNewScriptAction.AddCurrentMedicationAndNotes;
}

export const ctaTitleMap: Record<AddNewScriptAction, string> = {
  SelectPatient: 'Who Is This Script For?',
  ConfirmConsent: 'Confirm Patient Consent',
  AddScript: 'Add Script',
  AddCurrentMedicationAndNotes: 'Add Current Medication & Notes',
  SubmitScript: 'Submit Script',
};
