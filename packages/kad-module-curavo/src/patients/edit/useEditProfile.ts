/*
 * Holds the state of the edit form for one patient and the actions that end it. Declarations live
 * in a form, the removal of the medical aid in a flag, and files in two pickers; together they
 * decide whether there is anything unsaved. Saving hands all four to savePatient, and a successful
 * save or removal leaves the screen with a toast. Nothing is sent to the server before one of
 * those two actions runs.
 */
import type { PharmacyPatient } from 'kad-contracts/pharmacy';
import { useSendOnce } from 'kad-engine';
import { useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { Keyboard } from 'react-native';
import { MAX_MEDICAL_AID_DOCUMENTS } from '../../constants';
import { usePharmacyMediaPicker } from '../../documents/usePharmacyMediaPicker';
import { withPharmacyLoader } from '../../handleApiCall';
import { editSavedToast, profileRemovedToast, unsavedChangesModal } from '../../ui/modals';
import { useLeaveGuard } from '../../ui/useLeaveGuard';
import { getAllergiesAndConditionsDefaults, hasAllergiesAndConditionsChanged } from '../declarations';
import { getProfilePendingFlags } from '../pendingChanges';
import { useProfilePhotoPicker } from '../sections/useProfilePhotoPicker';
import { removePatient, savePatient } from './patientCalls';

/** Starts from the patient that it is first given. */
export function useEditProfile(patient: PharmacyPatient | undefined) {
  const defaultValues = getAllergiesAndConditionsDefaults(patient?.allergiesAndConditions);
  const { control, setValue } = useForm({ defaultValues });
  // The defaults lie underneath because watched values may be partial; a field that the watch does
  // not give keeps its default.
  const values = { ...defaultValues, ...useWatch({ control }) };
  const [isMedicalAidRemoved, setIsMedicalAidRemoved] = useState(false);
  const proofPicker = usePharmacyMediaPicker(MAX_MEDICAL_AID_DOCUMENTS);
  const photoPicker = useProfilePhotoPicker();
  const proofs = proofPicker.pickedFilesAndPhotos;
  const picture = photoPicker.pickedProfilePicture;

  const { isProfileLocked, isMedicalAidPending } = getProfilePendingFlags(patient?.pendingChanges);
  // Any one source is enough: a changed declaration, a removed medical aid, a picked proof or a
  // picked picture.
  const hasUnsavedChanges =
    hasAllergiesAndConditionsChanged(values, patient) || isMedicalAidRemoved || proofs.length > 0 || Boolean(picture);
  const { navigation, markAsSaved } = useLeaveGuard(hasUnsavedChanges, unsavedChangesModal);

  // The edits are still in state after a save, so the guard is told before goBack; otherwise it
  // would still count them as unsaved. The true result becomes the result of the && chains below.
  function leaveWith(showToast: () => void) {
    markAsSaved();
    navigation.goBack();
    showToast();
    return true;
  }

  // A failed save stays on the screen with the edits kept, so the customer can send them again.
  const { send: saveChanges } = useSendOnce(async () => {
    if (!patient) return false;
    Keyboard.dismiss();
    const changes = { declarations: values, isMedicalAidRemoved, proofs, picture };
    const isSaved = await withPharmacyLoader('curavoCreateProfile', () => savePatient(patient, changes));
    return isSaved && leaveWith(editSavedToast);
  });

  // Each step runs only if the one before it gave a truthy value: without a patient nothing is
  // removed, and after a failed removal the screen stays open.
  const { send: removeProfile } = useSendOnce(
    async () => patient && (await removePatient(patient.id)) && leaveWith(profileRemovedToast),
  );

  return {
    values,
    setValue,
    isProfileLocked,
    isMedicalAidPending,
    /** Also without a patient: all four declarations are sent together, and empty ones would wipe the stored ones. */
    isReadOnly: isProfileLocked || !patient,
    hasUnsavedChanges,
    medicalAidDetails: isMedicalAidRemoved ? undefined : patient?.medicalAid,
    // Only sets the flag, which hides the details; the server learns of it with saveChanges.
    removeMedicalAid: () => setIsMedicalAidRemoved(true),
    proofPicker,
    photoPicker,
    saveChanges,
    removeProfile,
    // Does not call markAsSaved, so unsaved edits still count for the leave guard.
    cancel: () => navigation.goBack(),
  };
}
