/*
 * Holds the patients of each customer and the rules by which they are found, created and changed.
 * A change is marked in `pendingChanges`, and `handToPharmacist` schedules a job under the
 * patient's id. The job and the local pharmacist route both end in `confirmPendingChanges`, which
 * settles the medical aid and clears the marks.
 */
import type { MedicalAid, MedicalAidRequest, PharmacyPatient, SubmittedDocument } from 'kad-contracts/pharmacy';
import { newObjectId } from '../core/objectId';
import { refuse } from '../core/reply';
import type { Job } from '../core/service';
import type { Shop } from '../core/shop';
import type { ByUid, Stored } from '../core/stored';
import { type Customer, findByUid } from '../customer/customer';
import { asSubmitted, ownDocument } from './documents';

interface Pending {
  profile: boolean;
  /** Without documents: the medical aid is to be removed. */
  medicalAid: boolean;
  allergiesAndConditions: boolean;
  documents: SubmittedDocument[];
}

/** Its `profilePictureURL` is a path: answer with `asPatient`. */
export interface Patient
  extends Stored<PharmacyPatient, 'firstName' | 'lastName' | 'identity' | 'allergiesAndConditions' | 'blocked'> {
  pendingChanges: Pending;
}

declare module '../core/shop' {
  interface State {
    patients: {
      /** Oldest first. */
      byOwner: ByUid<Patient[]>;
      /** The in-store record that the customer's own query has found: only that one may be linked. */
      foundCpn: ByUid<string>;
    };
  }
}

const CONFIRMS_AFTER_MS = 30_000;

/**
 * The empty array for a customer without patients is not stored, so use this for reading or for
 * changing a list known to exist.
 */
export const patientsOf = (shop: Shop, { uid }: Customer) => shop.state.patients.byOwner[uid] ?? [];

export const ownProfileOf = (shop: Shop, customer: Customer) =>
  patientsOf(shop, customer).find(({ relationship }) => relationship === 'self');

/**
 * The job knows only a patient id, so the search covers all owners and also returns the uid under
 * which the patient was found.
 */
function findPatient(shop: Shop, id: string) {
  for (const [uid, patients] of Object.entries(shop.state.patients.byOwner)) {
    const patient = patients?.find((each) => each.id === id);
    if (patient) return { uid, patient };
  }
  return undefined;
}

export function ownPatient(shop: Shop, customer: Customer, id: string): Patient {
  const { uid, patient } = findPatient(shop, id) ?? refuse(404, 'There is no such patient');
  return uid === customer.uid ? patient : refuse(403, "This is another customer's patient");
}

/**
 * The path is stored without an origin, so the URL fits whichever address the request came to.
 * Without a picture it stays undefined and is not a bare origin.
 */
export const asPatient = ({ profilePictureURL: path, ...patient }: Patient, origin: string): PharmacyPatient => ({
  ...patient,
  profilePictureURL: path ? origin + path : undefined,
});

/**
 * A function and not a constant: `requestMedicalAid` writes into the object, so patients must not
 * share one.
 */
const nothingPending = (): Pending => ({
  profile: false,
  medicalAid: false,
  allergiesAndConditions: false,
  documents: [],
});

type Known = Omit<Patient, 'id' | 'blocked' | 'pendingChanges'>;

/**
 * `known` is spread last, so seeds can override any default, such as `id`, `blocked` or
 * `pendingChanges`.
 */
export const newPatient = (known: Known & Partial<Patient>): Patient => ({
  id: newObjectId(),
  blocked: false,
  canDelete: known.relationship === 'other',
  pendingChanges: nothingPending(),
  ...known,
});

/** What the pharmacist reads from any proof: a plan of which the customer is the main member. */
export const medicalAidOf = ({ firstName, lastName, idBookNumber }: Customer, number: string): MedicalAid => ({
  name: 'Karoo Health',
  number,
  plan: 'Family Saver',
  mainMemberName: `${firstName} ${lastName}`,
  mainMemberIdentity: { type: 'southafricanid', number: idBookNumber },
});

/** The medical aid stays as it is until the pharmacist confirms. */
export function requestMedicalAid(shop: Shop, customer: Customer, patient: Patient, request: MedicalAidRequest) {
  // All proofs are checked before anything is assigned, so one refused document leaves the pending
  // changes as they were. A new request replaces the earlier proofs.
  const proofs = request.documents.map((id) => asSubmitted(ownDocument(shop, customer, id, 'profile-medical-aid')));
  Object.assign(patient.pendingChanges, { medicalAid: true, documents: proofs });
}

export function confirmPendingChanges(shop: Shop, customer: Customer, patient: Patient) {
  const { medicalAid, documents } = patient.pendingChanges;
  // With proofs the medical aid becomes 610482937 in the customer's name, even for a relative;
  // with an empty list it is removed. If the flag is false it stays untouched.
  if (medicalAid) patient.medicalAid = documents.length > 0 ? medicalAidOf(customer, '610482937') : undefined;
  patient.pendingChanges = nothingPending();
  // After a confirmation by hand the scheduled job has nothing left to do.
  shop.unschedule(pharmacistConfirms, patient.id);
}

export const pharmacistConfirms: Job = {
  name: 'pharmacist-confirms',
  // The patient may have been removed since the job was scheduled; then nothing is found and the
  // job does nothing.
  run(shop, id) {
    const found = findPatient(shop, id);
    const customer = found && findByUid(shop, found.uid);
    if (customer) confirmPendingChanges(shop, customer, found.patient);
  },
};

export const handToPharmacist = (shop: Shop, { id }: Patient) =>
  shop.schedule(pharmacistConfirms, id, CONFIRMS_AFTER_MS);
