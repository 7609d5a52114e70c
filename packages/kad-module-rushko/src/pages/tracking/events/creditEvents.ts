import type { OrderEventMessage } from 'kad-contracts/orderEvents';
import { areTabsInFront, safeNavigate } from 'kad-engine';
import { retrieveUserAccount } from '../../../customer/payments/account';

export function handleCreditUpdatedEvent({ transactionType }: OrderEventMessage) {
  retrieveUserAccount();
  if (transactionType === 'CREDIT' && areTabsInFront())
    safeNavigate('kad-module-rushko-Home', { showCreditUpdatedToasty: true });
}
