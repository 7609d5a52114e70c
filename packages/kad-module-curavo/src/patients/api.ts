import type {
  AutolinkQueryRequest,
  AutolinkRequest,
  CreatePatientRequest,
  OrdwinUserDetails,
  PatientsReply,
  PatientUpdate,
  PharmacyPatient,
  PharmacyProfileState,
} from 'kad-contracts/pharmacy';
import { defineWrite, lookIn } from 'kad-engine';
import { emptyWhenNotFound } from '../handleApiCall';
import {
  noId,
  PHARMACY_BASE_URL,
  PHARMACY_PROFILE_V1_BASE_URL,
  pharmacyQuery,
  pharmacyRequest,
  pharmacyWrite,
  type RequestOptions,
} from '../requests';
import { getAllergiesAndConditionsDefaults, hasAllergiesAndConditionsChanged } from './declarations';

const PROFILES = `${PHARMACY_BASE_URL}/${PHARMACY_PROFILE_V1_BASE_URL}`;
const patientUrl = (id: string) => `${PROFILES}/patient/${encodeURIComponent(id)}`;

const reads = {
  getProfileState: (options?: RequestOptions) => pharmacyRequest<PharmacyProfileState>(`${PROFILES}/state`, options),

  /** 404: the customer has no patients yet. */
  getProfile: (options?: RequestOptions) => pharmacyRequest<PatientsReply>(`${PROFILES}/user`, options),

  /** 404: no in-store patient matches. */
  autolinkQuery: (data: AutolinkQueryRequest) => pharmacyQuery<OrdwinUserDetails>(`${PROFILES}/autolink-query`, data),

  getPatient: async (id: string, options?: RequestOptions) =>
    id ? pharmacyRequest<PharmacyPatient>(patientUrl(id), options) : noId(),
};

interface UpdateOfPatient {
  id: string;
  update: PatientUpdate;
}

export const PharmacyProfileApi = {
  ...reads,

  /** Makes the customer's own profile of their in-store record. */
  autoLink: defineWrite({
    subject: ({ cpn }: AutolinkRequest) => cpn,
    send: (link) => pharmacyWrite<PharmacyPatient>('POST', `${PROFILES}/autolink`, link),
    rememberedAs: 'autoLink',
    find: findPatient,
  }),

  /** Every call makes another patient. The ID number and the names may be corrected, so they are not the subject. */
  createProfile: defineWrite({
    subject: ({ relationship }: CreatePatientRequest) => relationship,
    send: (patient) => pharmacyWrite<PharmacyPatient>('POST', `${PROFILES}/patients`, patient),
    rememberedAs: 'createProfile',
    find: findPatient,
  }),

  updatePatient: defineWrite({
    subject: ({ id }: UpdateOfPatient) => id,
    send: ({ id, update }) => (id ? pharmacyWrite<PharmacyPatient>('PATCH', patientUrl(id), update) : noId()),
    look: ({ id, update }) => lookIn(reads.getPatient(id), (patient) => isUpdated(patient, update) && patient),
  }),

  deletePatient: defineWrite({
    subject: (id: string) => id,
    send: (id) => (id ? pharmacyWrite('DELETE', patientUrl(id)) : noId()),
    look: async (id) => lookIn(patientsOrNone(), ({ patients }) => !patients?.some((patient) => patient.id === id)),
  }),
};

const patientsOrNone = async () => emptyWhenNotFound(await reads.getProfile(), {});

const areDeclared = (declared: PatientUpdate['allergiesAndConditions'], patient: PharmacyPatient) =>
  !hasAllergiesAndConditionsChanged(getAllergiesAndConditionsDefaults(declared), patient);

/** The customer may have entered the same person before: only the declarations tell the two apart. */
async function findPatient(sent: AutolinkRequest | CreatePatientRequest) {
  return lookIn(patientsOrNone(), ({ patients }) =>
    patients?.find(
      (patient) =>
        patient.relationship === sent.relationship &&
        (!('identity' in sent) || patient.identity?.number === sent.identity.number) &&
        areDeclared(sent.allergiesAndConditions, patient),
    ),
  );
}

function isUpdated(
  patient: PharmacyPatient,
  { profilePicture, medicalAidRequest, allergiesAndConditions }: PatientUpdate,
) {
  const { documents, medicalAid } = patient.pendingChanges ?? {};
  const areProofsIn = medicalAidRequest?.documents.every((id) => documents?.some((each) => each.id === id)) ?? true;
  const isMedicalAidGone = !medicalAidRequest?.noMedicalAid || medicalAid || !patient.medicalAid;
  return (
    areProofsIn &&
    isMedicalAidGone &&
    (!profilePicture || patient.profilePictureURL?.includes(profilePicture)) &&
    (!allergiesAndConditions || areDeclared(allergiesAndConditions, patient))
  );
}
