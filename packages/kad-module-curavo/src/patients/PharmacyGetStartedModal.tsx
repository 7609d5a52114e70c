import { useIsFocused } from '@react-navigation/native';
import { safeNavigate, whenScreenIsFree } from 'kad-engine';
import { useEffect } from 'react';
import { ProfilePromptMessage, ProfilePromptTitle } from '../scripts/basket/profilePrompt';
import { askInPharmacy } from '../ui/askInPharmacy';

interface PharmacyGetStartedModalProps {
  isVisible: boolean;
  /** Called as the dialog opens: from then on it is the engine's, and closes by itself. */
  onDismissModal: () => void;
  isOnCuravoProfilesPage?: boolean;
  currentPageName?: string;
}

/** Invites a customer without a profile to create one, once the loader has gone. */
export function PharmacyGetStartedModal({
  isVisible,
  onDismissModal,
  isOnCuravoProfilesPage = false,
  currentPageName,
}: PharmacyGetStartedModalProps) {
  const isDue = useIsFocused() && isVisible;

  useEffect(() => {
    if (!isDue) return;
    const openProfiles = () =>
      safeNavigate('module-curavo-My Curavo Profiles', {
        previousPageName: currentPageName,
        canDisplayGetStartedModal: false,
      });
    return whenScreenIsFree(() => {
      askInPharmacy({
        title: <ProfilePromptTitle />,
        message: <ProfilePromptMessage />,
        primary: ['Create Curavo Profile', isOnCuravoProfilesPage ? undefined : openProfiles],
        secondary: ['Skip For Now'],
      });
      onDismissModal();
    });
  }, [isDue, onDismissModal, isOnCuravoProfilesPage, currentPageName]);

  return null;
}
