import { ask, useStoreState, useWrite, withLoader } from 'kad-engine';
import { ConsentTitle } from '../constants';
import { submitUserConsent } from '../documents/api';
import { ConsentBody } from '../documents/ConsentBody';
import { termsConsents } from '../documents/consents';
import { slightIssue } from '../ui/slightIssue';

export function AcceptTerms({ onAccepted }: { onAccepted: () => void }) {
  const uuid = useStoreState((state) => state.auth.uid);

  const { send: accept } = useWrite(
    () => withLoader(() => submitUserConsent({ uuid, ...termsConsents }), { isHandshake: true }),
    {
      done() {
        onAccepted();
        return true;
      },
      failed: (failure, retry) => ask({ ...slightIssue(failure), primary: ['Retry', retry], secondary: ['Cancel'] }),
    },
  );

  return <ConsentBody title={ConsentTitle.TermsAndConditions} buttonTitle="Accept Terms" onPress={accept} />;
}
