import { ask, useSendOnce, useStoreState, withLoader } from 'kad-engine';
import { getUserConsent, submitUserConsent } from '../api/consents';
import { ConsentTitle, slightIssue } from '../constants';
import { ConsentBody } from '../documents/ConsentBody';
import { termsConsents, userHasAcceptedTermsAndConditions } from '../documents/consents';

export function AcceptTerms({ onAccepted }: { onAccepted: () => void }) {
  const uuid = useStoreState((state) => state.auth.uid);

  const { send: accept } = useSendOnce(async () => {
    const answer = await withLoader(() => submitUserConsent({ uuid, ...termsConsents }), { isHandshake: true });
    if (answer.ok) onAccepted();
    else ask({ ...slightIssue, primary: ['Retry', retry], secondary: ['Cancel'] });
    return answer.ok;
  });

  // What looked like a failure may have arrived.
  const retry = async () => {
    const answered = await withLoader(() => getUserConsent(uuid));
    if (userHasAcceptedTermsAndConditions(answered)) onAccepted();
    else accept();
  };

  return <ConsentBody title={ConsentTitle.TermsAndConditions} buttonTitle="Accept Terms" onPress={accept} />;
}
