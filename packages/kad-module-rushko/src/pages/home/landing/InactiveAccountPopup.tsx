import { useState } from 'react';
import { deliveryState } from '../../../store';
import { callHelpCentre } from '../../../ui/callHelpCentre';
import { GenericPopup } from '../../../ui/modals/GenericPopup';

export function InactiveAccountPopup({ onLogout }: { onLogout: () => void }) {
  const [isVisible, setIsVisible] = useState(() => deliveryState().user.user?.active === false);
  const leave = () => {
    setIsVisible(false);
    // The pop-up must have closed before the sign-out takes its screen away.
    setTimeout(onLogout, 0);
  };
  return (
    <GenericPopup
      visible={isVisible}
      heading="Your Rushko account is inactive"
      body="Please contact us to re-activate your account to continue using Rushko."
      primaryButtonText="Contact us"
      primaryButtonOnSelected={callHelpCentre}
      secondaryButtonText="Close App"
      secondaryButtonOnSelected={leave}
    />
  );
}
