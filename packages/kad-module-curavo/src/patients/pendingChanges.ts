/*
 * Derives from a patient's pending changes whether the profile is locked and which message
 * explains it. The message builds on the flags, so both follow the same rule.
 */
import type { PharmacyPatient } from 'kad-contracts/pharmacy';
import { PendingStripMessage } from '../constants';

type PendingChanges = PharmacyPatient['pendingChanges'];

/** One change that waits for the pharmacist locks the whole profile. */
export function getProfilePendingFlags(pending: PendingChanges) {
  // Compared with true, so null, undefined and a string such as 'true' all count as not pending.
  const isMedicalAidPending = pending?.medicalAid === true;
  const isAllergiesPending = pending?.allergiesAndConditions === true;
  const isProfileLocked = pending?.profile === true || isMedicalAidPending || isAllergiesPending;
  return { isMedicalAidPending, isAllergiesPending, isProfileLocked };
}

export function getPendingStripMessage(pending: PendingChanges) {
  const { isMedicalAidPending, isProfileLocked } = getProfilePendingFlags(pending);
  if (!isProfileLocked) return undefined;
  // A pending profile outranks the medical aid, but pending allergies do not: medicalAid with
  // allergiesAndConditions gives the medical aid message.
  return isMedicalAidPending && pending?.profile !== true
    ? PendingStripMessage.medicalAid
    : PendingStripMessage.profile;
}
