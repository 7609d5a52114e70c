/*
 * Lets a customer read, link, create, change and remove pharmacy patients, and lets a local route
 * play the pharmacist. Schemas check the shape of a body first; the handlers then check ownership
 * through `ownPatient` and `ownDocument`. New patients go through `addPatient`, and changes are
 * marked in `pendingChanges` and scheduled for confirmation. Linking takes two calls in order: the
 * query remembers the cpn it found, and the link accepts only that one. Patients are answered
 * through `asPatient`, which needs the origin from the request headers.
 */
import type { OrdwinUserDetails, PatientsReply, PharmacyPatient, PharmacyProfileState } from 'kad-contracts/pharmacy';
import * as v from 'valibot';
import { originOf } from '../core/origin';
import { HttpReply, refuse } from '../core/reply';
import { del, get, patch, post } from '../core/route';
import { mobile, text } from '../core/schemas';
import { defineService } from '../core/service';
import type { Shop } from '../core/shop';
import { entryOf } from '../core/stored';
import { type Customer, customerWithMobile } from '../customer/customer';
import { documentPath, ownDocument } from './documents';
import { PHARMACY } from './paths';
import { seedPatients } from './patientSeeds';
import {
  asPatient,
  confirmPendingChanges,
  handToPharmacist,
  medicalAidOf,
  newPatient,
  ownPatient,
  ownProfileOf,
  type Patient,
  patientsOf,
  pharmacistConfirms,
  requestMedicalAid,
} from './patients';

const PROFILES = `${PHARMACY}/profiles`;
const IN_STORE_MEDICAL_AID_NUMBER = '900100200';

const name = v.pipe(v.string(), v.trim(), v.nonEmpty());
const identity = v.object({ type: v.picklist(['southafricanid', 'passport']), number: text });

const allergiesAndConditions = v.object({
  allergies: v.string(),
  conditions: v.string(),
  noAllergies: v.boolean(),
  noConditions: v.boolean(),
});

/**
 * Takes either one or two proofs with `noMedicalAid` false, or an empty list with `noMedicalAid`
 * true. An empty list with false, or a proof with true, is rejected, so later code can read an
 * empty list as a wish for no medical aid.
 */
const medicalAidRequest = v.optional(
  v.pipe(
    v.object({ documents: v.pipe(v.array(text), v.maxLength(2)), noMedicalAid: v.boolean() }),
    v.check(({ documents, noMedicalAid }) => noMedicalAid === (documents.length === 0), 'Send proofs or noMedicalAid'),
  ),
);

const query = v.object({ identity, medicalAidNumber: v.string(), kudoSavingsNumber: v.string() });
const link = v.object({ cpn: text, relationship: v.literal('self'), allergiesAndConditions, medicalAidRequest });

const creation = v.object({
  firstName: name,
  lastName: name,
  relationship: v.picklist(['self', 'other']),
  identity,
  loyaltyCardNumber: v.string(),
  mobile: v.union([v.literal(''), mobile]),
  allergiesAndConditions,
  profilePicture: v.optional(text),
  medicalAidRequest,
});

/**
 * An empty body has no values and fails the check. An `allergiesAndConditions` object counts as a
 * change even if its texts are empty and its flags false, because an object is truthy.
 */
const update = v.pipe(
  v.object({
    profilePicture: v.optional(text),
    medicalAidRequest,
    allergiesAndConditions: v.optional(allergiesAndConditions),
  }),
  v.check((changes) => Object.values(changes).some(Boolean), 'Nothing is changed'),
);

const pharmacist = v.object({
  mobile,
  patientId: text,
  confirm: v.optional(v.boolean()),
  blocked: v.optional(v.boolean()),
  canDelete: v.optional(v.boolean()),
});

/**
 * In the state answer, relatives count towards `exists`, but `blocked` looks at the own profile
 * alone: a customer with just a blocked relative gets `exists` and false.
 */
const routes = [
  get(`${PROFILES}/state`).answers<PharmacyProfileState>(({ shop, customer }) => ({
    state: patientsOf(shop, customer).length > 0 ? 'exists' : 'none',
    blocked: ownProfileOf(shop, customer)?.blocked ?? false,
  })),

  get(`${PROFILES}/user`).answers<PatientsReply>(({ shop, customer, headers }) => {
    const patients = patientsOf(shop, customer).map((patient) => asPatient(patient, originOf(headers)));
    return patients.length > 0 ? { patients } : refuse(404, 'There are no patients');
  }),

  post(`${PROFILES}/autolink-query`, { body: query }).answers<OrdwinUserDetails>(({ shop, customer, body }) => {
    const record = inStoreRecordOf(customer);
    // A customer may lack one of the two numbers. The undefined entry does no harm, since the
    // number in the body is a string and cannot equal it.
    const isOwnIdentity = [customer.saIdNumber, customer.passportNumber].includes(body.identity.number);
    if (!isOwnIdentity) refuse(403, "This is not the customer's identity");
    // A customer who already has an own profile gets the same 404 as one with a wrong medical aid
    // number.
    const isKnown = body.medicalAidNumber.trim() === IN_STORE_MEDICAL_AID_NUMBER && !ownProfileOf(shop, customer);
    if (!isKnown) refuse(404, 'No in-store patient matches');
    // Kept per customer for the link call that follows. Linking does not clear it; a second link
    // is stopped by the own profile check in `addPatient`.
    shop.state.patients.foundCpn[customer.uid] = record.cpn;
    return record;
  }),

  post(`${PROFILES}/autolink`, { body: link }).answers<PharmacyPatient>(({ shop, customer, body, headers }) => {
    // Without an earlier query the stored value is undefined, which no cpn in a body can equal.
    if (body.cpn !== shop.state.patients.foundCpn[customer.uid]) refuse(403, 'No query has found this patient');
    // The record is built anew from the customer, not taken from the body. `cpn` is split off so
    // that it is not stored with the patient, and `medicalAid` because the customer may decline
    // it.
    const { cpn, medicalAid, ...record } = inStoreRecordOf(customer);
    // The fields after the spread win, so the allergies and conditions that the customer sends
    // replace those of the in-store record.
    const patient = addPatient(shop, customer, {
      ...record,
      relationship: 'self',
      mobile: customer.mobile,
      allergiesAndConditions: body.allergiesAndConditions,
      medicalAid: body.medicalAidRequest?.noMedicalAid ? undefined : medicalAid,
    });
    // Declining the medical aid has already been dealt with above, so only proofs lead to a
    // request.
    if (body.medicalAidRequest?.documents.length) requestMedicalAid(shop, customer, patient, body.medicalAidRequest);
    return asPatient(patient, originOf(headers));
  }),

  post(`${PROFILES}/patients`, { body: creation }).answers<PharmacyPatient>(({ shop, customer, body, headers }) => {
    // The picture and the proofs are document ids that must be checked and resolved first, so they
    // are kept out of the details that become the patient.
    const { loyaltyCardNumber, profilePicture, medicalAidRequest, ...details } = body;
    const patient = addPatient(shop, customer, details);
    patient.pendingChanges.profile = true;
    if (profilePicture) setPicture(shop, customer, patient, profilePicture);
    // A new patient has no medical aid yet, so `noMedicalAid` leaves nothing to remove and needs
    // no request.
    if (medicalAidRequest?.documents.length) requestMedicalAid(shop, customer, patient, medicalAidRequest);
    return asPatient(patient, originOf(headers));
  }),

  get(`${PROFILES}/patient/:id`).answers<PharmacyPatient>(({ shop, customer, params, headers }) =>
    asPatient(ownPatient(shop, customer, params.id), originOf(headers)),
  ),

  patch(`${PROFILES}/patient/:id`, { body: update }).answers<PharmacyPatient>((call) => {
    const { shop, customer, body } = call;
    const patient = ownPatient(shop, customer, call.params.id);
    if (body.profilePicture) setPicture(shop, customer, patient, body.profilePicture);
    // Here a request without documents matters too: it asks for the removal of an existing medical
    // aid, which also waits for the pharmacist.
    if (body.medicalAidRequest) requestMedicalAid(shop, customer, patient, body.medicalAidRequest);
    if (body.allergiesAndConditions) {
      // The new answers apply at once and the flag only shows that they await confirmation, unlike
      // the medical aid, which keeps its old value until then.
      patient.allergiesAndConditions = body.allergiesAndConditions;
      patient.pendingChanges.allergiesAndConditions = true;
    }
    // Comes last, so a refused document ends the call before anything is scheduled.
    handToPharmacist(shop, patient);
    return asPatient(patient, originOf(call.headers));
  }),

  del(`${PROFILES}/patient/:id`).answers<HttpReply>(({ shop, customer, params }) => {
    const patient = ownPatient(shop, customer, params.id);
    // By default relatives can be removed and the own profile cannot; the pharmacist route can
    // change either.
    if (!patient.canDelete) refuse(409, 'This profile cannot be removed');
    const patients = patientsOf(shop, customer);
    // `patientsOf` returns the stored array when the customer has one, as is certain here, so the
    // splice changes the state itself.
    patients.splice(patients.indexOf(patient), 1);
    return new HttpReply(204);
  }),

  post('/local/pharmacist', { body: pharmacist }).answers<PharmacyPatient>(({ shop, body, headers }) => {
    // The customer is the one whose mobile number the body names, and the patient must belong to
    // them.
    const customer = customerWithMobile(shop, body.mobile);
    const patient = ownPatient(shop, customer, body.patientId);
    if (body.confirm) confirmPendingChanges(shop, customer, patient);
    // `??` keeps an explicit false: `blocked: false` unblocks the patient, while leaving the field
    // out changes nothing.
    patient.blocked = body.blocked ?? patient.blocked;
    patient.canDelete = body.canDelete ?? patient.canDelete;
    return asPatient(patient, originOf(headers));
  }),
];

export const patientsService = defineService({
  name: 'patients',
  routes,
  jobs: [pharmacistConfirms],
  seed: (shop) => ({ byOwner: seedPatients(shop), foundCpn: {} }),
  account: (shop, customer) => ({ patients: patientsOf(shop, customer) }),
});

/** A repeated request makes a second patient; only a second own profile is refused. */
function addPatient(shop: Shop, customer: Customer, details: Parameters<typeof newPatient>[0]) {
  if (details.relationship === 'self' && ownProfileOf(shop, customer)) refuse(409, 'There is an own profile already');
  const patient = newPatient(details);
  // The list must be the one in the state. For a customer without an entry `patientsOf` returns a
  // fresh array, and a patient pushed there would be lost.
  entryOf(shop.state.patients.byOwner, customer.uid, () => []).push(patient);
  handToPharmacist(shop, patient);
  return patient;
}

function setPicture(shop: Shop, customer: Customer, patient: Patient, documentId: string) {
  // The context only says what the upload was meant for. A PDF can be uploaded as a profile
  // picture too, so the type is checked as well.
  const { id, type } = ownDocument(shop, customer, documentId, 'profile-picture');
  if (!type.startsWith('image/')) refuse(400, 'body.profilePicture: This is no picture');
  patient.profilePictureURL = documentPath(id);
  patient.pendingChanges.profile = true;
}

/**
 * Depends on the customer alone, so the query and the link arrive at the same cpn: customer id 12
 * gives CPN12. The passport stands in when there is no South African id number.
 */
function inStoreRecordOf(customer: Customer) {
  const { customerId, firstName, lastName, saIdNumber, passportNumber = '' } = customer;
  return {
    cpn: `CPN${customerId}`,
    firstName,
    lastName,
    identity: { type: saIdNumber ? 'southafricanid' : 'passport', number: saIdNumber ?? passportNumber },
    medicalAid: medicalAidOf(customer, IN_STORE_MEDICAL_AID_NUMBER),
    allergiesAndConditions: { allergies: 'Sulphur', conditions: '', noAllergies: false, noConditions: false },
  } satisfies OrdwinUserDetails;
}
