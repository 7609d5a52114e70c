/** The pharmacy service: patient profiles, documents and scripts. */

export interface PatientIdentity {
  /** Empty where the kind of number is not known. */
  type: 'southafricanid' | 'passport' | '';
  number: string;
}

export interface AllergiesAndConditions {
  allergies: string;
  conditions: string;
  noAllergies: boolean;
  noConditions: boolean;
}

export interface MedicalAid {
  /** The scheme. */
  name?: string | null;
  number?: string | null;
  plan?: string | null;
  mainMemberName?: string | null;
  mainMemberIdentity?: PatientIdentity | null;
}

export interface MedicalAidRequest {
  /** Ids of uploaded proofs. */
  documents: string[];
  /** With no documents: remove the patient's medical aid. */
  noMedicalAid: boolean;
}

export interface SubmittedDocument {
  id: string;
  /** The media type. */
  type?: string | null;
  fileName?: string | null;
}

/** What waits for the pharmacist. */
export interface PendingChanges {
  profile?: boolean | null;
  medicalAid?: boolean | null;
  allergiesAndConditions?: boolean | null;
  documents?: SubmittedDocument[] | null;
}

export interface PharmacyPatient {
  id: string;
  firstName?: string | null;
  lastName?: string | null;
  relationship: 'self' | 'other';
  identity?: PatientIdentity | null;
  mobile?: string | null;
  /** Answers only with the customer's credentials. */
  profilePictureURL?: string | null;
  allergiesAndConditions?: AllergiesAndConditions | null;
  medicalAid?: MedicalAid | null;
  pendingChanges?: PendingChanges | null;
  /** May not buy medicine. */
  blocked?: boolean | null;
  canDelete?: boolean | null;
}

export interface PharmacyProfileState {
  state: 'exists' | 'none';
  blocked?: boolean | null;
}

export interface PatientsReply {
  patients?: PharmacyPatient[] | null;
}

/** A patient as the pharmacy's back office holds them. */
export interface OrdwinUserDetails {
  /** The back office's patient number. */
  cpn: string;
  firstName?: string | null;
  lastName?: string | null;
  identity: PatientIdentity;
  medicalAid?: MedicalAid | null;
  allergiesAndConditions?: AllergiesAndConditions | null;
}

export interface AutolinkQueryRequest {
  identity: PatientIdentity;
  medicalAidNumber: string;
  kudoSavingsNumber: string;
}

export interface AutolinkRequest {
  cpn: string;
  relationship: 'self';
  allergiesAndConditions: AllergiesAndConditions;
  medicalAidRequest?: MedicalAidRequest;
}

export interface CreatePatientRequest {
  firstName: string;
  lastName: string;
  relationship: PharmacyPatient['relationship'];
  identity: PatientIdentity;
  loyaltyCardNumber: string;
  mobile: string;
  allergiesAndConditions: AllergiesAndConditions;
  /** The id of an uploaded picture. */
  profilePicture?: string;
  medicalAidRequest?: MedicalAidRequest;
}

/** Only what has changed. */
export type PatientUpdate = Partial<
  Pick<CreatePatientRequest, 'profilePicture' | 'medicalAidRequest' | 'allergiesAndConditions'>
>;

export type DocumentContext = 'profile-picture' | 'profile-medical-aid' | 'patient-new-script';

export interface DocumentUpload {
  fileName: string;
  context: DocumentContext;
  /** The whole file in Base64. */
  data: string;
}

export type ScriptUpload = {
  patientID: string;
  patientConsent: boolean;
  allowGenerics: boolean;
  notesToPharmacist: string;
  noNotesToPharmacist: boolean;
} & ({ eScriptReference: string; attachmentIDs?: never } | { attachmentIDs: string[]; eScriptReference?: never });

export interface ScriptStatusUpdate {
  id: string;
  /** Also moves a finished script to the history. */
  status: 'cancelled';
}

export interface TrackingScript {
  id: string;
  patient: PharmacyPatient;
  /** As the customer reads it. */
  state?: string | null;
  message?: string | null;
}

/** The paper original of a script. */
export interface OriginalScriptInfo {
  /** "yes": received; "no": awaited; "blocked": overdue. */
  status?: string | null;
  receivedTime?: string | null;
}

export interface RepeatInfo {
  thisRepeatNumber?: number | null;
  numberOfRepeats?: number | null;
  nextRepeatDate?: string | null;
}

/** A line of medicine on a script. */
export interface ScriptProduct {
  /** The script item reference. */
  sir?: string | null;
  productID: string;
  name: string;
  /** Without size parameters. */
  imageURL?: string | null;
  /** In rands, once divided by `priceFactor`. */
  price: number;
  priceFactor?: number | null;
  /** As prescribed: the most that may be ordered. */
  quantity: number;
  state?: string | null;
  repeatInfo?: RepeatInfo | null;
  isCollectInStore?: boolean | null;
  serviceOptionId?: string | null;
  canAddToBasket?: boolean | null;
  isStockAvailable?: boolean | null;
  isClaimable?: boolean | null;
}

export interface CurrentScript {
  id: string;
  patient: PharmacyPatient;
  scriptStatusTitle: string;
  /** ISO 8601, or the digits of an epoch time in seconds or milliseconds. */
  readyBy?: string | null;
  rxReference?: string | null;
  originalScript?: OriginalScriptInfo | null;
  products?: ScriptProduct[] | null;
  addAllToBasket?: boolean | null;
}

export interface OrderInProgress {
  orderGroupID: string;
  scriptID: string;
  scriptStatusTitle: string;
  patient: PharmacyPatient;
}

export interface CurrentScriptsReply {
  currentScripts?: CurrentScript[] | null;
  ordersInProgress?: OrderInProgress[] | null;
}

export interface ScriptHistoryItem {
  id: string;
  patient: PharmacyPatient;
  rxReference?: string | null;
  scriptStatusTitle: string;
  finalActionDate?: string | null;
}

export interface ScriptHistoryReply {
  scriptHistory?: ScriptHistoryItem[] | null;
}

export interface ScriptMedication {
  description: string;
  imageURL?: string | null;
}

export interface ScriptDetailsRecord {
  state?: string | null;
  /** Missing only from an answer without a body. */
  patient?: PharmacyPatient | null;
  rxReference?: string | null;
  /** ISO 8601. */
  expirationTime?: string | null;
  attachments?: SubmittedDocument[] | null;
  eScriptReference?: string | null;
  scriptMedication?: ScriptMedication[] | null;
  notesToPharmacist?: string | null;
  noNotesToPharmacist?: boolean | null;
  allowGenerics?: boolean | null;
  originalScript?: OriginalScriptInfo | null;
  declineReason?: string | null;
  showCanCancel?: boolean | null;
  showCanArchive?: boolean | null;
}
