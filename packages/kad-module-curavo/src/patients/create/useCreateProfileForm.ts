import type { OrdwinUserDetails } from 'kad-contracts/pharmacy';
import { navigationRef, showToast, ToastyType, useSendOnce, useStoreState } from 'kad-engine';
import { useRef, useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { Keyboard } from 'react-native';
import { CreateProfileType, IdentityType, MAX_MEDICAL_AID_DOCUMENTS } from '../../constants';
import { usePharmacyMediaPicker } from '../../documents/usePharmacyMediaPicker';
import { withPharmacyLoader } from '../../handleApiCall';
import { navigateToCuravoHome } from '../../home/navigateToCuravoHome';
import { pharmacyActions, pharmacyState } from '../../store';
import { refreshProfileState } from '../../tracking/refresh';
import { profileConfirmedModal } from '../../ui/modals';
import { toAllergiesAndConditions } from '../declarations';
import { mapRushkoUserToOrdwinUser } from '../mapRushkoUserToOrdwinUser';
import { useProfilePhotoPicker } from '../sections/useProfilePhotoPicker';
import { activeCardNumber } from './activeCardNumber';
import { getCreateProfileDefaultValues, getCreateProfileNextRequiredAction } from './createProfileRules';
import { type SentForm, submitProfile } from './submitProfile';

export function useCreateProfileForm(type: CreateProfileType, inStoreRecord?: OrdwinUserDetails) {
  const customer = useStoreState(({ auth }) => auth.userProfile);
  const [record] = useState(() => getCreateProfileInitialValues(type, inStoreRecord));
  const defaultValues = getCreateProfileDefaultValues(record);
  const { control, setValue } = useForm({ defaultValues });
  const values = { ...defaultValues, ...useWatch({ control }) };
  const [isMedicalAidRemoved, setIsMedicalAidRemoved] = useState(false);
  const proofPicker = usePharmacyMediaPicker(MAX_MEDICAL_AID_DOCUMENTS);
  const photoPicker = useProfilePhotoPicker();
  const sentForm = useRef<SentForm>({});

  const patient =
    type === CreateProfileType.SomeoneElse
      ? {
          firstName: values.firstName,
          lastName: values.lastName,
          identity: { type: values.idType, number: values.identityNumber },
          mobile: values.mobileCallingCode + values.mobile,
        }
      : {
          firstName: record?.firstName ?? customer.firstName ?? '',
          lastName: record?.lastName ?? customer.lastName ?? '',
          identity: record?.identity ?? { type: IdentityType.Unknown, number: '' },
          mobile: customer.mobileNumber ?? '',
        };

  const { send: submit } = useSendOnce(async () => {
    Keyboard.dismiss();
    const details = {
      ...patient,
      cpn: record?.cpn,
      loyaltyCardNumber: activeCardNumber(customer) ?? '',
      allergiesAndConditions: toAllergiesAndConditions(values),
    };
    const profile = {
      type,
      details,
      proofs: proofPicker.pickedFilesAndPhotos,
      picture: photoPicker.pickedProfilePicture,
      isMedicalAidRemoved,
    };
    const isCreated = await withPharmacyLoader('curavoCreateProfile', () => submitProfile(profile, sentForm.current));
    if (isCreated) leaveWithProfile(type);
    return isCreated;
  });

  return {
    values,
    setValue,
    patient,
    medicalAidDetails: isMedicalAidRemoved ? undefined : record?.medicalAid,
    deleteMedicalAid: () => setIsMedicalAidRemoved(true),
    proofPicker,
    photoPicker,
    nextRequiredFormAction: getCreateProfileNextRequiredAction(type, values),
    submit,
  };
}

function getCreateProfileInitialValues(type: CreateProfileType, inStoreRecord?: OrdwinUserDetails) {
  if (type === CreateProfileType.SelfAutolink) return inStoreRecord;
  return type === CreateProfileType.SelfManual ? mapRushkoUserToOrdwinUser() : undefined;
}

function leaveWithProfile(type: CreateProfileType) {
  refreshProfileState();
  const isForScript = pharmacyState().embeddedJourneys.addNewScript.embeddedJourneyStarted;
  if (!isForScript && type !== CreateProfileType.SomeoneElse) {
    navigateToCuravoHome();
    profileConfirmedModal();
    return;
  }
  if (isForScript) {
    pharmacyActions().embeddedJourneys.setEmbeddedJourneyCompleted({ journey: 'addNewScript', success: true });
  }
  const message = type === CreateProfileType.SelfAutolink ? 'Profile created' : 'Profile submitted';
  showToast({ type: ToastyType.Success, message });
  navigationRef.goBack();
}
