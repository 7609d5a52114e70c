import type { PharmacyPatient } from 'kad-contracts/pharmacy';
import { type CreateProfileType, MEDICAL_AID_CONTEXT } from '../../constants';
import { fingerprintOf, type PickedMedia } from '../../documents/pickedMedia';
import { uploadDocuments, uploadProfilePicture } from '../../documents/uploads';
import { emptyWhenNotFound, silently } from '../../handleApiCall';
import { createSubmitOnce } from '../../submitOnce';
import { changesNotSentModal } from '../../ui/modals';
import { PharmacyProfileApi, type ProfileSubmission } from '../api';
import { getAllergiesAndConditionsDefaults, hasAllergiesAndConditionsChanged } from '../declarations';
import { savePatient } from '../edit/patientCalls';
import { buildMedicalAidRequest } from '../profileRequests';

const COULD_NOT_SAVE = "We couldn't save your profile right now. Please try again in a few moments.";

interface NewProfile {
  type: CreateProfileType;
  details: ProfileSubmission;
  proofs: PickedMedia[];
  picture?: PickedMedia;
  isMedicalAidRemoved: boolean;
}

const submitOnce = createSubmitOnce<NewProfile>({
  send: ({ details, type }) => PharmacyProfileApi.submitProfile(details, type),
  errorMessage: COULD_NOT_SAVE,
});

/** Uploads the proofs, then the picture, then creates or links the patient. False: the customer has been told. */
export function submitProfile(profile: NewProfile) {
  const { details, proofs, picture, isMedicalAidRemoved } = profile;
  const prepare = async () => {
    const proofIds = await uploadDocuments(proofs, MEDICAL_AID_CONTEXT);
    if (!proofIds) return undefined;
    const profilePicture = picture && (await uploadProfilePicture(picture, COULD_NOT_SAVE));
    if (picture && !profilePicture) return undefined;
    const medicalAidRequest = buildMedicalAidRequest(proofIds, isMedicalAidRemoved);
    return { ...profile, details: { ...details, profilePicture, medicalAidRequest } };
  };
  return submitOnce({
    subject: details.identity.number,
    prepare,
    find: findPatient,
    catchUp: ({ patient, sent }) => catchUp(patient, sent, profile),
  });
}

/** Whom a request has made. Once the declarations have been sent anew, they no longer tell. */
const patientIds = new WeakMap<NewProfile, string>();

async function findPatient(requests: NewProfile[]) {
  const { ok, result } = await silently(async () => emptyWhenNotFound(await PharmacyProfileApi.getProfile(), {}));
  if (!ok) return undefined;
  for (const sent of [...requests].reverse()) {
    const patient = result.patients?.find((each) => each.id === patientIds.get(sent) || isMadeOf(sent, each));
    if (!patient) continue;
    patientIds.set(sent, patient.id);
    return { patient, sent };
  }
  return null;
}

const declarationsOf = ({ details }: NewProfile) => getAllergiesAndConditionsDefaults(details.allergiesAndConditions);

const isMadeOf = (sent: NewProfile, patient: PharmacyPatient) =>
  patient.identity?.number === sent.details.identity.number &&
  !hasAllergiesAndConditionsChanged(declarationsOf(sent), patient);

/** Sends what can still be changed. A name, a number or a file that was taken back cannot: the customer is told. */
async function catchUp(patient: PharmacyPatient, sent: NewProfile, onScreen: NewProfile) {
  const { proofs, picture } = onScreen;
  const isSaved = await savePatient(patient, {
    declarations: declarationsOf(onScreen),
    proofs: fingerprintOf(proofs) === fingerprintOf(sent.proofs) ? [] : proofs,
    picture: picture?.uri === sent.picture?.uri ? undefined : picture,
    isMedicalAidRemoved: onScreen.isMedicalAidRemoved && !sent.isMedicalAidRemoved,
  });
  const isRetyped = (['firstName', 'lastName', 'mobile'] as const).some(
    (field) => onScreen.details[field].trim() !== sent.details[field].trim(),
  );
  const isTakenBack = (sent.picture && !picture) || (sent.proofs.length > 0 && proofs.length === 0);
  if (isSaved && (isRetyped || isTakenBack)) changesNotSentModal('profile');
  return isSaved;
}
