import { useState } from 'react';
import { lastKnownFlag } from '../calls/config/featureFlags';
import { isRequestCanceled } from '../calls/results';
import { FeatureFlags } from '../constants';
import { ask } from '../dialogs/ask';
import { withLoader } from '../loader/withLoader';
import type { UserProfile } from '../store/auth';
import { getStore } from '../store/holder';
import { useStoreActions } from '../store/hooks';
import type { StoredServiceTicket } from '../store/serviceTicket';
import type { ModalConfig } from '../store/ui';
import { BffAPI, ServiceTicketAPI } from './ticketApi';
import { bffTicket, legacyTicket, type ServiceTicketInput } from './ticketBodies';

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
    const response = await withLoader(() => sendTicket(moduleId, input, profile));
    if (isRequestCanceled(response.error)) return undefined;
    const issued = response.result?.response;
    if (issued?.referenceNumber) {
      const { referenceNumber, hours } = issued;
      const { subject, mobileNumber } = input;
      setServiceTicketReference({ referenceNumber, hours, uid: profile.uuid, subject, mobileNumber });
      setServiceTicket(issued);
      return issued;
    }
    setServiceTicketFailed(true);
    const retry = () => generateServiceTicket(moduleId, input);
    ask({
      title: 'Something’s gone wrong',
      message: 'It’s not you, it’s us. If the problem persists, please give it 30 minutes and try again.',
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

function sendTicket(moduleId: string, input: ServiceTicketInput, profile: UserProfile) {
  const state = getStore()?.getState();
  const context = { profile, appInfo: { version: '', buildNumber: '', ...state?.appInfo } };
  return lastKnownFlag(FeatureFlags.EnableBFFServiceTickets)
    ? BffAPI.generateServiceTicket(bffTicket(input, context), state?.tokens.accessToken ?? '')
    : ServiceTicketAPI.generateServiceTicket(moduleId, legacyTicket(input, context));
}
