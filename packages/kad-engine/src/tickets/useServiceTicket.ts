import { useState } from 'react';
import { ask } from '../dialogs/ask';
import { withLoader } from '../loader/withLoader';
import type { UserProfile } from '../store/auth';
import { getStore } from '../store/holder';
import { useStoreActions } from '../store/hooks';
import type { StoredServiceTicket } from '../store/serviceTicket';
import type { ModalConfig } from '../store/ui';
import { writeFailureText } from '../writes/writeFailureText';
import { raiseTicket } from './raiseTicket';
import type { ServiceTicketInput } from './ticketBodies';

type IssuedTicket = Pick<StoredServiceTicket, 'referenceNumber' | 'hours'>;
type FailureActions = Pick<
  ModalConfig,
  'primaryActionText' | 'primaryAction' | 'secondaryActionText' | 'secondaryAction'
>;

/** Hands a case over to customer service, once a day for each customer and subject. */
export function useServiceTicket() {
  const [serviceTicket, setServiceTicket] = useState<IssuedTicket | null>(null);
  const [serviceTicketFailed, setServiceTicketFailed] = useState(false);
  const { setServiceTicketReference } = useStoreActions((actions) => actions.serviceTicket);

  /** Also sets `serviceTicket`, for callers that render it. */
  const generateServiceTicket = async (
    moduleId: string,
    input: ServiceTicketInput,
    overrides: FailureActions = {},
  ): Promise<IssuedTicket | undefined> => {
    const profile = getStore()?.getState().auth.userProfile ?? {};
    const earlier = findEarlierTicket(input, profile);
    if (earlier) {
      setServiceTicket({ referenceNumber: earlier.referenceNumber, hours: earlier.hours });
      return earlier;
    }
    const outcome = await withLoader(() => raiseTicket({ moduleId, input }));
    if (outcome === 'signed out') return undefined;
    if (outcome.state === 'done') {
      const { referenceNumber = '', hours } = outcome.result.response ?? {};
      const { subject, mobileNumber } = input;
      setServiceTicketReference({ referenceNumber, hours, uid: profile.uuid, subject, mobileNumber });
      setServiceTicket({ referenceNumber, hours });
      return { referenceNumber, hours };
    }
    setServiceTicketFailed(true);
    const retry = () => generateServiceTicket(moduleId, input);
    const ourFault = 'It’s not you, it’s us. If the problem persists, please give it 30 minutes and try again.';
    ask({
      title: 'Something’s gone wrong',
      message: writeFailureText(outcome, ourFault),
      primary: [overrides.primaryActionText ?? 'Retry', overrides.primaryAction ?? retry],
      secondary: [overrides.secondaryActionText ?? 'Cancel', overrides.secondaryAction],
    });
    return undefined;
  };

  return { serviceTicket, serviceTicketFailed, generateServiceTicket };
}

function findEarlierTicket(input: ServiceTicketInput, profile: UserProfile): StoredServiceTicket | undefined {
  const { ticket, isServiceTicketValid } = getStore()?.getState().serviceTicket ?? {};
  if (!ticket || !isServiceTicketValid) return undefined;
  if (ticket.subject !== input.subject || ticket.uid !== profile.uuid) return undefined;
  // Before the sign-in nobody has an id: two people may register on one phone.
  return profile.uuid || ticket.mobileNumber === input.mobileNumber ? ticket : undefined;
}
