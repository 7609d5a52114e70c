import { signOut } from 'kad-engine';
import { MODULE_ID } from '../constants';
import { getUserProfileState } from '../store/access';
import { isOver, type Visit } from './visit';

/** Hands the case to customer service. The start-up screen shows what comes of it. */
export async function raiseMislinkTicket(visit: Visit): Promise<void> {
  // The ticket says who the customer is.
  await visit.identity;
  if (isOver(visit)) return;
  const { firstName = '', lastName = '', mobileNumber = '', email = '', loyaltyCards } = getUserProfileState() ?? {};
  await visit.generateServiceTicket(
    MODULE_ID,
    {
      firstName,
      lastName,
      mobileNumber,
      emailAddress: email,
      cardNumber: loyaltyCards?.cards?.[0]?.cardNumber ?? '',
      subject: 'Rushko App Issue 3: CIAM memberID not found in RaDerizu (mis-linked customer)',
      content:
        'We are unable to match the customer CIAM member ID with an RaDerizu profile due to some customer profile data being found when attempting the match.',
    },
    { primaryAction: signOut, secondaryActionText: '' },
  );
}
