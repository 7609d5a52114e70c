// No screen uses this yet.

import { GenericPopup } from './GenericPopup';

/** Shown while the basket reports that the deals engine has failed. */
export function ClpeErrorPopup({ dismissCLPEError }: { dismissCLPEError: () => void }) {
  return (
    <GenericPopup
      visible
      heading="Sorry, we're having an issue with showing promotions right now"
      body="This product has been added to your basket at its normal selling price"
      primaryButtonText="Close"
      primaryButtonOnSelected={dismissCLPEError}
    />
  );
}
