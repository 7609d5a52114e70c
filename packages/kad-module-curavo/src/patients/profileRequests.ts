/*
 * Builds the body of a patient update from the edits, comparing the declarations with the stored
 * patient. A part without a change is left undefined, which sendUpdate relies on to skip a request
 * with nothing in it.
 */
import type { MedicalAidRequest, PatientUpdate, PharmacyPatient } from 'kad-contracts/pharmacy';
import { type Declarations, hasAllergiesAndConditionsChanged, toAllergiesAndConditions } from './declarations';

/** New proofs replace a removed medical aid; with neither there is nothing to ask for. */
export function buildMedicalAidRequest(documents: string[], isRemoved: boolean): MedicalAidRequest | undefined {
  // Two documents give noMedicalAid false, removed or not; no documents and a removal give an
  // empty list and noMedicalAid true.
  return documents.length > 0 || isRemoved ? { documents, noMedicalAid: documents.length === 0 } : undefined;
}

export interface PatientEdits {
  declarations: Declarations;
  isMedicalAidRemoved: boolean;
  proofIds: string[];
  pictureId?: string;
}

/** Only what has changed. */
export function buildPatientUpdateRequest(patient: PharmacyPatient, edits: PatientEdits): PatientUpdate {
  const { declarations, isMedicalAidRemoved, proofIds, pictureId } = edits;
  // Declarations are sent as a whole or not at all: one changed field sends all of them.
  const haveChanged = hasAllergiesAndConditionsChanged(declarations, patient);
  return {
    profilePicture: pictureId,
    medicalAidRequest: buildMedicalAidRequest(proofIds, isMedicalAidRemoved),
    allergiesAndConditions: haveChanged ? toAllergiesAndConditions(declarations) : undefined,
  };
}
