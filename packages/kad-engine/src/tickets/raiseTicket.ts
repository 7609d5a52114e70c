import { lastKnownFlag } from '../calls/config/featureFlags';
import { FeatureFlags } from '../constants';
import { getStore } from '../store/holder';
import { defineWrite } from '../writes/defineWrite';
import { BffAPI, ServiceTicketAPI } from './ticketApi';
import { bffTicket, legacyTicket, type ServiceTicketInput } from './ticketBodies';

/** Sends a case to customer service, with what the app knows of the customer. */
export const raiseTicket = defineWrite({
  subject: ({ input }: { moduleId: string; input: ServiceTicketInput }) => `${input.subject} ${input.mobileNumber}`,
  send({ moduleId, input }) {
    const state = getStore()?.getState();
    const appInfo = { version: '', buildNumber: '', ...state?.appInfo };
    const context = { profile: state?.auth.userProfile ?? {}, appInfo };
    return lastKnownFlag(FeatureFlags.EnableBFFServiceTickets)
      ? BffAPI.generateServiceTicket(bffTicket(input, context), state?.tokens.accessToken ?? '')
      : ServiceTicketAPI.generateServiceTicket(moduleId, legacyTicket(input, context));
  },
  isComplete: ({ response }) => response?.referenceNumber,
  noLook: 'Nobody can read which tickets were filed. A consultant who gets two answers one.',
});
