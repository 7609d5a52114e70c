import type { AutolinkRequest, CreatePatientRequest, PharmacyPatient } from 'kad-contracts/pharmacy';
import type { WriteOutcome } from 'kad-engine';
import { CreateProfileType, MEDICAL_AID_CONTEXT, Relationship } from '../../constants';
import type { PickedMedia } from '../../documents/pickedMedia';
import { uploadDocuments, uploadProfilePicture } from '../../documents/uploads';
import { showWriteFailure } from '../../handleApiCall';
import { changesNotSentModal } from '../../ui/modals';
import { somethingWentWrongModal } from '../../ui/somethingWentWrongModal';
import { PharmacyProfileApi } from '../api';
import { sendUpdate } from '../edit/patientCalls';
import { buildMedicalAidRequest } from '../profileRequests';

const COULD_NOT_SAVE = "We couldn't save your profile right now. Please try again in a few moments.";

interface NewProfile {
  type: CreateProfileType;
  details: Omit<CreatePatientRequest, 'relationship'> & {
    /** Of the in-store record that was found. */
    cpn?: string;
  };
  proofs: PickedMedia[];
  picture?: PickedMedia;
  isMedicalAidRemoved: boolean;
}

type ProfileRequest = AutolinkRequest | CreatePatientRequest;

/** The patient that a form has made, and of which request. */
interface MadePatient {
  patient: PharmacyPatient;
  sent: ProfileRequest;
}

/** What a form remembers from one press to the next. */
export interface SentForm {
  made?: MadePatient;
}

/**
 * Uploads the proofs, then the picture, then creates or links the patient. What the customer has edited since an
 * earlier press made the patient is sent as a change of it.
 * False: the customer has been told.
 */
export async function submitProfile(profile: NewProfile, form: SentForm) {
  const request = await prepareRequest(profile);
  if (!request) return false;
  if (!form.made) {
    const outcome = await sendProfile(request, form);
    if (outcome === 'signed out') return false;
    if (outcome.state !== 'done') {
      showWriteFailure(outcome, COULD_NOT_SAVE);
      return false;
    }
    form.made = { patient: outcome.result, sent: outcome.args };
  }
  return catchUp(form.made, request);
}

async function prepareRequest(profile: NewProfile): Promise<ProfileRequest | undefined> {
  const { type, proofs, picture, isMedicalAidRemoved } = profile;
  const { cpn, ...details } = profile.details;
  const isLinked = type === CreateProfileType.SelfAutolink;
  if (isLinked && !cpn) {
    somethingWentWrongModal(COULD_NOT_SAVE);
    return undefined;
  }
  const proofIds = await uploadDocuments(proofs, MEDICAL_AID_CONTEXT);
  if (!proofIds) return undefined;
  const profilePicture = picture && (await uploadProfilePicture(picture, COULD_NOT_SAVE));
  if (picture && !profilePicture) return undefined;
  const medicalAidRequest = buildMedicalAidRequest(proofIds, isMedicalAidRemoved);
  if (isLinked && cpn) {
    const { allergiesAndConditions } = details;
    return { cpn, relationship: Relationship.Self, allergiesAndConditions, medicalAidRequest };
  }
  const relationship = type === CreateProfileType.SomeoneElse ? Relationship.Other : Relationship.Self;
  return { ...details, profilePicture, medicalAidRequest, relationship };
}

async function sendProfile(
  request: ProfileRequest,
  form: SentForm,
): Promise<WriteOutcome<PharmacyPatient, ProfileRequest>> {
  if ('cpn' in request) return PharmacyProfileApi.autoLink(request, form);
  const outcome = await PharmacyProfileApi.createProfile(request, form);
  const isSomebodyElse = outcome !== 'signed out' && outcome.state === 'done' && !isSamePerson(outcome.args, request);
  // This person's allergies must not go onto that record.
  return isSomebodyElse ? PharmacyProfileApi.createProfile(request, form) : outcome;
}

const nameOf = ({ firstName, lastName }: CreatePatientRequest) => `${firstName} ${lastName}`.trim().toLowerCase();

/** Either the ID number or the name may have been corrected since. */
const isSamePerson = (one: CreatePatientRequest, other: CreatePatientRequest) =>
  one.identity.number === other.identity.number || nameOf(one) === nameOf(other);

/** Sends what can still be changed. A name, a number or a file that was taken back cannot: the customer is told. */
async function catchUp({ patient, sent }: MadePatient, wanted: ProfileRequest) {
  const { medicalAidRequest, allergiesAndConditions } = wanted;
  const picture = pictureOf(wanted);
  const isSaved = await sendUpdate(
    patient.id,
    {
      profilePicture: picture === pictureOf(sent) ? undefined : picture,
      medicalAidRequest: isSame(medicalAidRequest, sent.medicalAidRequest) ? undefined : medicalAidRequest,
      allergiesAndConditions: isSame(allergiesAndConditions, sent.allergiesAndConditions)
        ? undefined
        : allergiesAndConditions,
    },
    COULD_NOT_SAVE,
  );
  const isTakenBack = (pictureOf(sent) && !picture) || (sent.medicalAidRequest && !medicalAidRequest);
  if (isSaved && (isTakenBack || !isSame(personOf(sent), personOf(wanted)))) changesNotSentModal('profile');
  return isSaved;
}

const pictureOf = (request: ProfileRequest) => ('cpn' in request ? undefined : request.profilePicture);

const personOf = (request: ProfileRequest) =>
  'cpn' in request ? [] : [request.firstName, request.lastName, request.mobile, request.identity];

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);
