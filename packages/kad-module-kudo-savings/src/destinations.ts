import { safeNavigate } from 'kad-engine';

/** Merchandised pages. */
const PERSONALISED_OFFERS_ID = '651a89c5e13a643c96cdfe94';
const PARTNER_BENEFITS_ID = '69a7f2b5ef143bc5ac20a6af';

const openPage = (screenId: string) =>
  safeNavigate('kad-module-rushko-PagesStandaloneScreen', { screenId, previousPageName: 'Kudo Savings' });

export const openCard = () => safeNavigate('module-kudo-savings-StopLinkedCard');
export const openSlips = () => safeNavigate('module-kudo-savings-SlipsAndSavings');
export const openPersonalisedOffers = () => openPage(PERSONALISED_OFFERS_ID);
export const openPartnerBenefits = () => openPage(PARTNER_BENEFITS_ID);
export const linkNewBankCard = () => safeNavigate('kad-module-rushko-BankCards', { paymentType: 'ksPlusSubscription' });
