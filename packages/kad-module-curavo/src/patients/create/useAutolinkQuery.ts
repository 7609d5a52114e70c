import { useNavigation } from '@react-navigation/native';
import type { OrdwinUserDetails } from 'kad-contracts/pharmacy';
import { type AppNavigation, useSendOnce, useStoreState } from 'kad-engine';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { CreateProfileType } from '../../constants';
import { handleApiCall } from '../../handleApiCall';
import { autolinkQueryFailedModal, autolinkQueryPassedModal } from '../../ui/modals';
import { PharmacyProfileApi } from '../api';
import { buildIdentity } from '../identity';
import { activeCardNumber } from './activeCardNumber';

export function useAutolinkQuery() {
  const navigation = useNavigation<AppNavigation>();
  const customer = useStoreState(({ auth }) => auth.userProfile);
  const identity = buildIdentity(customer.saIdNumber, customer.passportNumber);
  const [hasMedicalAid, setHasMedicalAid] = useState<boolean>();
  const [medicalAidNumber, setMedicalAidNumber] = useState('');

  function answer(isYes: boolean) {
    setHasMedicalAid(isYes);
    if (!isYes) setMedicalAidNumber('');
  }

  function handOver(ordwinUserDetails?: OrdwinUserDetails) {
    const createProfileType = ordwinUserDetails ? CreateProfileType.SelfAutolink : CreateProfileType.SelfManual;
    navigation.replace('module-curavo-Create Profile', { createProfileType, ordwinUserDetails });
    return true;
  }

  function handOverUnknown() {
    autolinkQueryFailedModal();
    return handOver();
  }

  const { send: goOn } = useSendOnce(async () => {
    Keyboard.dismiss();
    if (!hasMedicalAid) return handOver();
    const kudoSavingsNumber = activeCardNumber(customer);
    if (kudoSavingsNumber === undefined || !identity) return handOverUnknown();

    const { result, error } = await handleApiCall({
      apiCall: () => PharmacyProfileApi.autolinkQuery({ identity, medicalAidNumber, kudoSavingsNumber }),
      errorMessage: "We couldn't look up your Curavo profile right now. Please try again in a few moments.",
      ignoredStatuses: [404],
      loaderType: 'curavoCreateProfile',
    });
    if (error?.status === 404) return handOverUnknown();
    // An answer without a body arrives as an empty object.
    if (!result?.cpn) return false;
    autolinkQueryPassedModal();
    return handOver(result);
  });

  return { customer, identity, hasMedicalAid, answer, medicalAidNumber, setMedicalAidNumber, goOn };
}
