import { signOut } from 'kad-engine';
import { MODULE_ID } from '../constants';
import { getUserProfileState } from '../store/access';
import { reportException } from './log';
import { isOver, type Visit } from './visit';

/** Stands for the number of a ticket that could not be raised. */
export const ERROR_GENERATING_TICKET = 'ERROR_GENERATING_TICKET';

/** Hands the case to customer service and gives the ticket's number. */
export async function raiseMislinkTicket(visit: Visit): Promise<string> {
  try {
    // The ticket says who the customer is.
    await visit.identity;
    const ticket = isOver(visit)
      ? undefined
      : await visit.generateServiceTicket(MODULE_ID, aboutCustomer(), leaveIfItFails);
    return ticket?.referenceNumber ?? ERROR_GENERATING_TICKET;
  } catch (error) {
    reportException('raiseMislinkTicket', error);
    return ERROR_GENERATING_TICKET;
  }
}

const leaveIfItFails = { primaryAction: signOut, secondaryActionText: '' };

function aboutCustomer() {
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
