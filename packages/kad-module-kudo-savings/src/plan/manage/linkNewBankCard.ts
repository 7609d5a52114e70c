/*
 * Opens the bank card screen with the payment type for the KS+ subscription.
 */
import { safeNavigate } from 'kad-engine';

export const linkNewBankCard = () => safeNavigate('kad-module-rushko-BankCards', { paymentType: 'ksPlusSubscription' });
