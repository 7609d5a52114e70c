/*
 * Shows the customer's patient profiles as a screen, with a get-started modal on top. The hook
 * supplies the list's data and actions, which are passed on whole, while the load itself is
 * started from here when the screen has focus.
 */
import { useFocusEffect } from '@react-navigation/native';
import type { ScreenProps } from 'kad-engine';
import { PharmacyScreenContainer } from '../../ui/PharmacyScreenContainer';
import { PharmacyGetStartedModal } from '../PharmacyGetStartedModal';
import { usePharmacyProfileState } from '../usePharmacyProfileState';
import { PatientProfileList } from './PatientProfileList';
import { useMyCuravoProfiles } from './useMyCuravoProfiles';

export function CuravoProfiles({ route }: ScreenProps<'module-curavo-My Curavo Profiles'>) {
  // The route may be opened without params, hence the empty object before the defaults.
  const { previousPageName = 'Curavo', canDisplayGetStartedModal = true } = route.params ?? {};
  const { isGetStartedModalVisible, toggleGetStartedModal } = usePharmacyProfileState();
  const profiles = useMyCuravoProfiles();
  const { fetchProfiles } = profiles;

  // The braces keep the promise of fetchProfiles from being returned, since a focus effect may
  // return only a cleanup function.
  useFocusEffect(() => {
    fetchProfiles();
  });

  return (
    <PharmacyScreenContainer
      screenHeaderTitle={previousPageName}
      curvedHeaderTitle="My Curavo Profiles"
      disableContentScrollView
    >
      <PatientProfileList {...profiles} />
      <PharmacyGetStartedModal
        isVisible={canDisplayGetStartedModal && isGetStartedModalVisible}
        onDismissModal={toggleGetStartedModal}
        isOnCuravoProfilesPage
      />
    </PharmacyScreenContainer>
  );
}
