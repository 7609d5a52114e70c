/*
 * Loads, saves and removes one stored patient through the pharmacy API. A save runs in stages:
 * picked files are uploaded first, because the update refers to them by the ids that the uploads
 * return. The update is then built from the stored patient and the edits, so that it holds the
 * differences alone. The two exported writes after the load and the save share one way of
 * reporting: a boolean result, with a failure message shown here rather than by the caller.
 */
import type { PatientUpdate, PharmacyPatient } from 'kad-contracts/pharmacy';
import { handleApiError } from 'kad-engine';
import { MEDICAL_AID_CONTEXT } from '../../constants';
import type { PickedMedia } from '../../documents/pickedMedia';
import { uploadDocuments, uploadProfilePicture } from '../../documents/uploads';
import { handleApiCall, showWriteFailure, withPharmacyLoader } from '../../handleApiCall';
import { refreshProfileState } from '../../tracking/refresh';
import { PharmacyProfileApi } from '../api';
import { buildPatientUpdateRequest, type PatientEdits } from '../profileRequests';

const COULD_NOT_SAVE = "We couldn't save your changes right now. Please try again in a few moments.";

export const fetchPatient = (id: string, signal: AbortSignal) =>
  handleApiCall({
    // An ok answer without an id is turned into an error, so that a caller never takes an empty
    // object for a patient.
    apiCall: async () => {
      const response = await PharmacyProfileApi.getPatient(id, { signal });
      // An answer without a body arrives as an empty object.
      return response.ok && !response.result.id ? handleApiError({ message: 'The answer holds no patient' }) : response;
    },
    errorMessage: "We couldn't load this profile right now. Please try again in a few moments.",
  });

/**
 * The edits as the screen holds them: files still on the device, where PatientEdits has the ids of
 * uploaded ones.
 */
interface Changes extends Omit<PatientEdits, 'proofIds' | 'pictureId'> {
  proofs: PickedMedia[];
  picture?: PickedMedia;
}

/** Uploads the picture, then the proofs, then sends what has changed. False: the customer has been told. */
export async function savePatient(patient: PharmacyPatient, { proofs, picture, ...edits }: Changes) {
  const pictureId = picture && (await uploadProfilePicture(picture, COULD_NOT_SAVE));
  // No picked picture also leaves pictureId undefined, so the check asks for both: only a picture
  // that got no id ends the save.
  if (picture && !pictureId) return false;
  const proofIds = await uploadDocuments(proofs, MEDICAL_AID_CONTEXT);
  // An empty array is truthy, so only a missing result stops here, not a result without ids.
  if (!proofIds) return false;
  return sendUpdate(patient.id, buildPatientUpdateRequest(patient, { ...edits, pictureId, proofIds }), COULD_NOT_SAVE);
}

/** False: the customer has been told. */
export async function sendUpdate(id: string, update: PatientUpdate, couldNot: string) {
  // An update whose fields are all undefined counts as saved and sends no request.
  if (!Object.values(update).some(Boolean)) return true;
  const outcome = await PharmacyProfileApi.updatePatient({ id, update });
  // This outcome is a plain string without a state, so it has to be ruled out before state is
  // read.
  if (outcome === 'signed out') return false;
  if (outcome.state !== 'done') showWriteFailure(outcome, couldNot);
  return outcome.state === 'done';
}

/**
 * Puts up its own loader, unlike savePatient, whose caller wraps it in one. The profile state is
 * refreshed only after a removal that succeeded.
 */
export async function removePatient(id: string) {
  const outcome = await withPharmacyLoader('rushkoStandard', () => PharmacyProfileApi.deletePatient(id));
  if (outcome === 'signed out') return false;
  if (outcome.state === 'done') refreshProfileState();
  else showWriteFailure(outcome, "We couldn't remove this profile right now. Please try again in a few moments.");
  return outcome.state === 'done';
}
