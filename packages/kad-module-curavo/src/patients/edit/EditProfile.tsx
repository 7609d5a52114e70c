import type { PharmacyPatient } from 'kad-contracts/pharmacy';
import { callPharmacy, type ScreenProps, useLoad } from 'kad-engine';
import { StyleSheet, View } from 'react-native';
import { PendingStripMessage, Relationship } from '../../constants';
import { resolveSubmittedDocuments } from '../../documents/submittedDocuments';
import { UploadSheet } from '../../documents/UploadSheet';
import { ErrorAlertBanner } from '../../ui/ErrorAlertBanner';
import { confirmClearMedicalAidModal, confirmRemoveProfileModal } from '../../ui/modals';
import { PharmacyDivider } from '../../ui/PharmacyDivider';
import { PharmacyFooterButtons } from '../../ui/PharmacyFooterButtons';
import { PharmacyScreenContainer } from '../../ui/PharmacyScreenContainer';
import { getPatientFullName } from '../displayName';
import { getIdentityDisplayDetails } from '../identity';
import { PatientAvatar, useAvatarImage } from '../PatientAvatar';
import { PendingStrip } from '../PendingStrip';
import { ContactPharmacyBanner } from '../sections/ContactPharmacyBanner';
import { EditableAvatar } from '../sections/EditableAvatar';
import { MedicalAidSection } from '../sections/MedicalAidSection';
import { PatientDetailsSection } from '../sections/PatientDetailsSection';
import { ProfileDeclaration } from '../sections/ProfileDeclaration';
import { fetchPatient } from './patientCalls';
import { useEditProfile } from './useEditProfile';

export function EditProfile({ route }: ScreenProps<'module-curavo-Edit Profile'>) {
  const { patientId } = route.params;
  const { data: patient } = useLoad(['patient', patientId], ({ signal }) => fetchPatient(patientId, signal));
  // The key starts the form anew from the loaded patient.
  return <ProfileForm key={patient?.id} patient={patient} />;
}

function ProfileForm({ patient }: { patient: PharmacyPatient | undefined }) {
  const form = useEditProfile(patient);
  const { values, setValue, isReadOnly, isMedicalAidPending, hasUnsavedChanges } = form;
  const { pickedProfilePicture, openPhotoModal, photoModalProps } = form.photoPicker;
  const storedImage = useAvatarImage(patient);
  const declaration = { screen: 'edit-profile', values, setValue, isReadOnly } as const;

  const avatar =
    patient?.relationship === Relationship.Other && !isReadOnly ? (
      <EditableAvatar
        testID="edit-profile-avatar"
        fullName={getPatientFullName(patient)}
        image={pickedProfilePicture ? { uri: pickedProfilePicture.uri } : storedImage}
        onPress={openPhotoModal}
      />
    ) : (
      <PatientAvatar patient={patient} />
    );

  const footer = (
    <PharmacyFooterButtons
      addShadow
      primaryButton={{
        testID: 'edit-profile-save-cta',
        title: 'Save Changes',
        disabled: isReadOnly || !hasUnsavedChanges,
        onPress: () => form.saveChanges(),
      }}
      secondaryButton={
        patient?.canDelete && !hasUnsavedChanges
          ? {
              testID: 'edit-profile-remove-cta',
              title: 'Remove Profile',
              onPress: () => confirmRemoveProfileModal(form.removeProfile),
            }
          : { testID: 'edit-profile-cancel-cta', title: 'Cancel', onPress: form.cancel }
      }
    />
  );

  return (
    <PharmacyScreenContainer
      screenHeaderTitle="My Curavo Profiles"
      curvedHeaderTitle="Edit Profile"
      curvedHeaderRightSlot={avatar}
      footerComponent={footer}
    >
      {patient?.blocked && <BlockedBanner />}
      {form.isProfileLocked && !isMedicalAidPending && (
        <PendingStrip testID="edit-profile-pending-strip" message={PendingStripMessage.profile} style={styles.strip} />
      )}
      <PatientDetailsSection
        subtitle=""
        firstName={patient?.firstName}
        lastName={patient?.lastName}
        mobile={patient?.mobile}
        {...getIdentityDisplayDetails(patient?.identity)}
      />
      <PharmacyDivider height={8} />
      <MedicalAidSection
        medicalAidDetails={form.medicalAidDetails}
        fileUploadProps={form.proofPicker}
        onDeleteMedicalAid={() => confirmClearMedicalAidModal(form.removeMedicalAid)}
        readOnly={isReadOnly}
        submittedDocuments={resolveSubmittedDocuments(patient?.pendingChanges?.documents)}
        belowHeaderSlot={
          isMedicalAidPending && (
            <PendingStrip testID="medical-aid-pending-strip" message={PendingStripMessage.medicalAid} />
          )
        }
      />
      <PharmacyDivider height={8} />
      <ProfileDeclaration field="allergies" {...declaration} />
      <PharmacyDivider height={8} />
      <ProfileDeclaration field="conditions" {...declaration} />
      <PharmacyDivider height={8} />
      <ContactPharmacyBanner />
      <UploadSheet {...photoModalProps} />
    </PharmacyScreenContainer>
  );
}

function BlockedBanner() {
  return (
    <View style={styles.strip}>
      <ErrorAlertBanner
        testID="blocked-profile-banner"
        primaryText="Profile blocked"
        secondaryText="This patient has been disabled from purchasing medicine. Contact our pharmacy support to request assistance."
        onPress={() => callPharmacy()}
      />
    </View>
  );
}

const styles = StyleSheet.create({ strip: { marginHorizontal: 17, marginTop: 15 } });
