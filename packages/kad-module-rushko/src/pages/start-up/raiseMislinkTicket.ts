import { signOut } from 'kad-engine';
import { MODULE_ID } from '../../constants';
import { getUserProfileState } from '../../session/signedIn';
import { reportException } from './log';
import { isAbandoned, type StartUpRun } from './startUpRun';

/** Stands for the number of a ticket that could not be raised. */
export const ERROR_GENERATING_TICKET = 'ERROR_GENERATING_TICKET';

/** Hands the case to customer service and returns the ticket's number. */
export async function raiseMislinkTicket(run: StartUpRun): Promise<string> {
  try {
    // The ticket takes the customer's name and contact details from the identity profile.
    await run.identity;
    const ticket = isAbandoned(run)
      ? undefined
      : await run.generateServiceTicket(MODULE_ID, ticketDetails(), signOutOnFailure);
    return ticket?.referenceNumber ?? ERROR_GENERATING_TICKET;
  } catch (error) {
    reportException('raiseMislinkTicket', error);
    return ERROR_GENERATING_TICKET;
  }
}

const signOutOnFailure = { primaryAction: signOut, secondaryActionText: '' };

function ticketDetails() {
  const { firstName = '', lastName = '', mobileNumber = '', email = '', loyaltyCards } = getUserProfileState() ?? {};
  return {
    firstName,
    lastName,
    mobileNumber,
    emailAddress: email,
    cardNumber: loyaltyCards?.cards?.[0]?.cardNumber ?? '',
    subject: 'Rushko App Issue 3: CIAM memberID not found in RaDerizu (mis-linked customer)',
    content:
      'We are unable to match the customer CIAM member ID with an RaDerizu profile due to some customer profile data being found when attempting the match.',
  };
}
