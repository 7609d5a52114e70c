import { useLoad, usePageLoader } from 'kad-engine';
import { useState } from 'react';
import { ProfileStateType } from '../constants';
import { PharmacyProfileApi } from './api';

/** Asks once whether the customer has a pharmacy profile. Without an answer nobody is invited to create one. */
export function usePharmacyProfileState() {
  const { data, isLoading } = useLoad(['pharmacy profile state'], (request) =>
    PharmacyProfileApi.getProfileState(request),
  );
  usePageLoader(isLoading);
  const [isClosed, setIsClosed] = useState(false);
  return {
    isGetStartedModalVisible: !!data && data.state !== ProfileStateType.EXISTS && !isClosed,
    toggleGetStartedModal: () => setIsClosed(!isClosed),
  };
}
