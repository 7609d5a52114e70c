/*
 * Turns the outcome of `authorizePayment` into what a payment page can act on: the bank's answer,
 * or a word for why there is none.
 */
import type { AuthorizePaymentResponse } from 'kad-contracts/payments';
import { reportFailedWrite } from '../../api/reportFailure';
import { authorizePayment } from './api';

/** Charges the card. The bank's "no" is an answer, unlike a call that was refused. */
export async function authorise(
  payment: Parameters<typeof authorizePayment>[0],
): Promise<AuthorizePaymentResponse | 'refused' | 'unknown' | 'signed out'> {
  const outcome = await authorizePayment(payment);
  if (outcome === 'signed out') return outcome;
  if (outcome.state === 'done') return outcome.result;
  // A refusal with status 200 is the bank's answer, so it is returned without being reported.
  if (outcome.state === 'refused' && outcome.error.status === 200) {
    return { success: false, isExternal: outcome.error.response?.data?.isExternal === true };
  }
  reportFailedWrite(outcome, 'Failed to authorise a payment');
  return outcome.state;
}
