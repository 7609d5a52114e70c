/*
 * Wraps navigation targets in functions without parameters, so each can be used directly as a
 * press handler and the press event is ignored.
 */
import { safeNavigate } from 'kad-engine';
import { MODULE_ID, PERSONALISED_OFFERS_ID, RUSHKO_MODULE_ID } from '../constants';

const PARTNER_BENEFITS_ID = '69a7f2b5ef143bc5ac20a6af';

/**
 * Pages share one route and differ by `screenId` alone.
 */
const openPage = (screenId: string) => safeNavigate(`${RUSHKO_MODULE_ID}-PagesScreen`, { screenId });

export const openCard = () => safeNavigate(`${MODULE_ID}-StopLinkedCard`);
export const openSlips = () => safeNavigate(`${MODULE_ID}-SlipsAndSavings`);
export const openPersonalisedOffers = () => openPage(PERSONALISED_OFFERS_ID);
export const openPartnerBenefits = () => openPage(PARTNER_BENEFITS_ID);
