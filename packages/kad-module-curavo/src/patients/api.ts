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
import { type APIResponse, handleApiError } from 'kad-engine';
import { CreateProfileType, Relationship } from '../constants';
import {
  noId,
  PHARMACY_BASE_URL,
  PHARMACY_PROFILE_V1_BASE_URL,
  pharmacyQuery,
  pharmacyRequest,
  type RequestOptions,
} from '../requests';

const PROFILES = `${PHARMACY_BASE_URL}/${PHARMACY_PROFILE_V1_BASE_URL}`;
const patientUrl = (id: string) => `${PROFILES}/patient/${encodeURIComponent(id)}`;

export interface ProfileSubmission extends Omit<CreatePatientRequest, 'relationship'> {
  /** Of the in-store record that was found. */
  cpn?: string;
}

export const PharmacyProfileApi = {
  getProfileState: (options?: RequestOptions) =>
    pharmacyRequest<PharmacyProfileState>('GET', `${PROFILES}/state`, options),

  /** 404: the customer has no patients yet. */
  getProfile: (options?: RequestOptions) => pharmacyRequest<PatientsReply>('GET', `${PROFILES}/user`, options),

  /** 404: no in-store patient matches. */
  autolinkQuery: (data: AutolinkQueryRequest) => pharmacyQuery<OrdwinUserDetails>(`${PROFILES}/autolink-query`, data),

  autoLink: (data: AutolinkRequest) => pharmacyRequest('POST', `${PROFILES}/autolink`, { data }),

  createProfile: (data: CreatePatientRequest) => pharmacyRequest('POST', `${PROFILES}/patients`, { data }),

  /** An in-store record is linked by its number; everybody else is sent in full. */
  async submitProfile({ cpn, ...details }: ProfileSubmission, type: CreateProfileType): Promise<APIResponse> {
    const { allergiesAndConditions, medicalAidRequest } = details;
    if (type === CreateProfileType.SelfAutolink && cpn) {
      const relationship = Relationship.Self;
      return PharmacyProfileApi.autoLink({ cpn, relationship, allergiesAndConditions, medicalAidRequest });
    }
    if (type === CreateProfileType.SelfManual || type === CreateProfileType.SomeoneElse) {
      const relationship = type === CreateProfileType.SelfManual ? Relationship.Self : Relationship.Other;
      return PharmacyProfileApi.createProfile({ ...details, relationship });
    }
    return handleApiError({ message: 'Could not create your profile', code: 'ERR_NOT_SENT' });
  },

  getPatient: (id: string, options?: RequestOptions) =>
    id ? pharmacyRequest<PharmacyPatient>('GET', patientUrl(id), options) : noId(),

  updatePatient: (id: string, data: PatientUpdate) =>
    id ? pharmacyRequest<PharmacyPatient>('PATCH', patientUrl(id), { data }) : noId(),

  deletePatient: (id: string) => (id ? pharmacyRequest('DELETE', patientUrl(id)) : noId()),
};
