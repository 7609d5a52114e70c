import { safeNavigate } from 'kad-engine';
import { RUSHKO_MODULE_ID } from '../../constants';

export const linkNewBankCard = () =>
  safeNavigate(`${RUSHKO_MODULE_ID}-BankCards`, { paymentType: 'ksPlusSubscription' });
