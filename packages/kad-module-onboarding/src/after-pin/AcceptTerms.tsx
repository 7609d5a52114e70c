import { ask, userHasAcceptedTermsAndConditions, useSendOnce, useStoreState, withLoader } from 'kad-engine';
import { useRef } from 'react';
import { ConsentTitle, slightIssue } from '../constants';
import { getUserConsent, submitUserConsent } from '../documents/api';
import { ConsentBody } from '../documents/ConsentBody';
import { termsConsents } from '../documents/consents';

export function AcceptTerms({ onAccepted }: { onAccepted: () => void }) {
  const uuid = useStoreState((state) => state.auth.uid);
  const hasFailed = useRef(false);

  const saveConsents = async () => {
    // A failed call may have been carried out: read the consents before sending them again.
    if (hasFailed.current && userHasAcceptedTermsAndConditions(await getUserConsent(uuid))) return true;
    return (await submitUserConsent({ uuid, ...termsConsents })).ok;
  };

  const { send: accept } = useSendOnce(async ({ retry }) => {
    const isSaved = await withLoader(saveConsents, { isHandshake: true });
    hasFailed.current = !isSaved;
    if (isSaved) onAccepted();
    else ask({ ...slightIssue, primary: ['Retry', retry], secondary: ['Cancel'] });
    return isSaved;
  });

  return <ConsentBody title={ConsentTitle.TermsAndConditions} buttonTitle="Accept Terms" onPress={accept} />;
}
