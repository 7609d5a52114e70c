import { withLoader } from 'kad-engine';
import { useEffect, useState } from 'react';
import { ProfileStateType } from '../constants';
import { PharmacyProfileApi } from './api';

/** Asks once whether the customer has a pharmacy profile. Without an answer nobody is invited to create one. */
export function usePharmacyProfileState() {
  const [isGetStartedModalVisible, setIsVisible] = useState(false);

  useEffect(() => {
    withLoader(() => PharmacyProfileApi.getProfileState()).then(({ ok, result }) => {
      if (ok && result.state !== ProfileStateType.EXISTS) setIsVisible(true);
    });
  }, []);

  return { isGetStartedModalVisible, toggleGetStartedModal: () => setIsVisible((isVisible) => !isVisible) };
}
