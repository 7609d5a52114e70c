import type { PharmacyPatient } from 'kad-contracts/pharmacy';
import { handleApiError } from 'kad-engine';
import { MEDICAL_AID_CONTEXT } from '../../constants';
import type { PickedMedia } from '../../documents/pickedMedia';
import { uploadDocuments, uploadProfilePicture } from '../../documents/uploads';
import { handleApiCall } from '../../handleApiCall';
import { refreshProfileState } from '../../tracking/refresh';
import { PharmacyProfileApi } from '../api';
import { buildPatientUpdateRequest, type PatientEdits } from '../profileRequests';

const COULD_NOT_SAVE = "We couldn't save your changes right now. Please try again in a few moments.";

export const fetchPatient = (id: string, signal: AbortSignal) =>
  handleApiCall({
    apiCall: async () => {
      const response = await PharmacyProfileApi.getPatient(id, { signal });
      // An answer without a body arrives as an empty object.
      return response.ok && !response.result.id ? handleApiError({ message: 'The answer holds no patient' }) : response;
    },
    errorMessage: "We couldn't load this profile right now. Please try again in a few moments.",
  });

interface Changes extends Omit<PatientEdits, 'proofIds' | 'pictureId'> {
  proofs: PickedMedia[];
  picture?: PickedMedia;
}

/** Uploads the picture, then the proofs, then sends what has changed. False: the customer has been told. */
export async function savePatient(patient: PharmacyPatient, { proofs, picture, ...edits }: Changes) {
  const pictureId = picture && (await uploadProfilePicture(picture, COULD_NOT_SAVE));
  if (picture && !pictureId) return false;
  const proofIds = await uploadDocuments(proofs, MEDICAL_AID_CONTEXT);
  if (!proofIds) return false;
  const update = buildPatientUpdateRequest(patient, { ...edits, pictureId, proofIds });
  if (!Object.values(update).some(Boolean)) return true;
  const { ok } = await handleApiCall({
    apiCall: () => PharmacyProfileApi.updatePatient(patient.id, update),
    errorMessage: COULD_NOT_SAVE,
    showLoader: false,
  });
  return ok;
}

export async function removePatient(id: string) {
  const { ok } = await handleApiCall({
    apiCall: () => PharmacyProfileApi.deletePatient(id),
    errorMessage: "We couldn't remove this profile right now. Please try again in a few moments.",
  });
  if (ok) refreshProfileState();
  return ok;
}
