import type { OrdwinUserDetails } from 'kad-contracts/pharmacy';
import { getStore } from 'kad-engine';
import { IdentityType } from '../constants';
import { buildIdentity } from './identity';

/** The signed-in customer as a patient whom the back office does not know yet. */
export function mapRushkoUserToOrdwinUser(): OrdwinUserDetails {
  const { firstName, lastName, saIdNumber, passportNumber } = getStore()?.getState().auth.userProfile ?? {};
  const identity = buildIdentity(saIdNumber, passportNumber) ?? { type: IdentityType.Unknown, number: '' };
  return { cpn: '', firstName, lastName, identity };
}
