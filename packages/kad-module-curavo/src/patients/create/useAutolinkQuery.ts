import { useNavigation } from '@react-navigation/native';
import type { OrdwinUserDetails } from 'kad-contracts/pharmacy';
import {
  type AppNavigation,
  getStore,
  loadIdentityProfile,
  type UserProfile,
  useSendOnce,
  useStoreState,
} from 'kad-engine';
import { useEffect, useState } from 'react';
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
  const identity = identityOf(customer);
  const [hasMedicalAid, setHasMedicalAid] = useState<boolean>();
  const [medicalAidNumber, setMedicalAidNumber] = useState('');

  useEffect(() => {
    loadIdentityProfile.ifMissing();
  }, []);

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
    const known = await loadCustomer();
    if (!known) return false;
    if (!hasMedicalAid) return handOver();
    const kudoSavingsNumber = activeCardNumber(known.customer);
    if (kudoSavingsNumber === undefined || !known.identity) return handOverUnknown();

    const request = { identity: known.identity, medicalAidNumber, kudoSavingsNumber };
    const { result, error } = await handleApiCall({
      apiCall: () => PharmacyProfileApi.autolinkQuery(request),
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

const identityOf = ({ saIdNumber, passportNumber }: UserProfile) => buildIdentity(saIdNumber, passportNumber);

/** A profile without the customer's ID could not be saved. Undefined when it did not load: the customer has been told. */
async function loadCustomer() {
  const read = () => {
    const customer = getStore()?.getState().auth.userProfile ?? {};
    return { customer, identity: identityOf(customer) };
  };
  if (read().identity) return read();
  const { ok } = await handleApiCall({
    apiCall: () => loadIdentityProfile.join(),
    errorMessage: "We couldn't load your details right now. Please try again in a few moments.",
    loaderType: 'curavoCreateProfile',
  });
  return ok ? read() : undefined;
}
