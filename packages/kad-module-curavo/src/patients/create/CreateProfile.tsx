import type { ScreenProps } from 'kad-engine';
import { CreateProfileType } from '../../constants';
import { UploadSheet } from '../../documents/UploadSheet';
import { cancelCreateProfileModal, confirmClearMedicalAidModal } from '../../ui/modals';
import { PharmacyDivider } from '../../ui/PharmacyDivider';
import { PharmacyFooterButtons } from '../../ui/PharmacyFooterButtons';
import { PharmacyScreenContainer } from '../../ui/PharmacyScreenContainer';
import { getPatientFullName } from '../displayName';
import { getIdentityDisplayDetails } from '../identity';
import { CustomerAvatar } from '../PatientAvatar';
import { ContactPharmacyBanner } from '../sections/ContactPharmacyBanner';
import { EditableAvatar } from '../sections/EditableAvatar';
import { MedicalAidSection } from '../sections/MedicalAidSection';
import { PatientDetailsSection } from '../sections/PatientDetailsSection';
import { ProfileDeclaration } from '../sections/ProfileDeclaration';
import { ctaTitleMap, getPatientDetailsSectionSubTitle, type Section, scrollSectionMap } from './createProfileRules';
import { EditablePatientDetails } from './EditablePatientDetails';
import { useCreateProfileForm } from './useCreateProfileForm';
import { useSectionScroller } from './useSectionScroller';

export function CreateProfile({ route, navigation }: ScreenProps<'module-curavo-Create Profile'>) {
  const { createProfileType, ordwinUserDetails } = route.params;
  const isSomeoneElse = createProfileType === CreateProfileType.SomeoneElse;
  const form = useCreateProfileForm(createProfileType, ordwinUserDetails);
  const { values, setValue, patient, medicalAidDetails, nextRequiredFormAction } = form;
  const { pickedProfilePicture, openPhotoModal, photoModalProps } = form.photoPicker;
  const { attachScrollView, sectionProps, scrollToSection } = useSectionScroller<Section>(
    isSomeoneElse || medicalAidDetails ? undefined : 'allergies',
  );
  const missingSection = scrollSectionMap[nextRequiredFormAction];
  const declaration = { screen: 'create-profile', values, setValue } as const;

  const avatar = isSomeoneElse ? (
    <EditableAvatar
      testID="create-profile-avatar"
      fullName={getPatientFullName(patient)}
      image={pickedProfilePicture && { uri: pickedProfilePicture.uri }}
      onPress={openPhotoModal}
    />
  ) : (
    <CustomerAvatar />
  );

  const footer = (
    <PharmacyFooterButtons
      addShadow
      primaryButton={{
        testID: 'create-profile-confirm-cta',
        title: ctaTitleMap[nextRequiredFormAction],
        onPress: () => (missingSection ? scrollToSection(missingSection) : form.submit()),
      }}
      secondaryButton={{
        testID: 'create-profile-cancel-cta',
        title: 'Cancel',
        onPress: () => cancelCreateProfileModal(() => navigation.goBack()),
      }}
    />
  );

  return (
    <PharmacyScreenContainer
      screenHeaderTitle="My curavo profiles"
      curvedHeaderTitle="Create Profile"
      curvedHeaderRightSlot={avatar}
      scrollViewRef={attachScrollView}
      footerComponent={footer}
    >
      <PharmacyDivider height={8} />
      {isSomeoneElse ? (
        <EditablePatientDetails {...sectionProps('patientDetails')} values={values} setValue={setValue} />
      ) : (
        <PatientDetailsSection
          subtitle={getPatientDetailsSectionSubTitle(createProfileType)}
          firstName={patient.firstName}
          lastName={patient.lastName}
          {...getIdentityDisplayDetails(patient.identity)}
        />
      )}
      <PharmacyDivider height={8} />
      <MedicalAidSection
        medicalAidDetails={medicalAidDetails}
        fileUploadProps={form.proofPicker}
        onDeleteMedicalAid={() => confirmClearMedicalAidModal(form.deleteMedicalAid)}
      />
      <PharmacyDivider height={8} />
      <ProfileDeclaration field="allergies" {...declaration} {...sectionProps('allergies')} />
      <PharmacyDivider height={8} />
      <ProfileDeclaration field="conditions" {...declaration} {...sectionProps('conditions')} />
      <PharmacyDivider height={8} />
      <ContactPharmacyBanner />
      <UploadSheet {...photoModalProps} />
    </PharmacyScreenContainer>
  );
}
