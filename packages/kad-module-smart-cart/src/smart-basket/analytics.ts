/*
 * Reports the opening, the closing and the dismissed cards of the smart basket as analytics
 * events. The exported functions differ only in event name and details; track adds the customer's
 * two ids.
 */
import { trackAnalyticsEvent } from 'kad-engine';
import { AnalyticsEventTypes } from '../constants';
import { getNimbiState } from '../delivery/state';
import type { NimbiDeckCard } from './cards/mapping';

/** The marketing service gets none of these events. */
function track(name: string, details?: object) {
  // The ids are read on each call, so an event carries those held at that moment.
  const { userId, customerId } = getNimbiState();
  trackAnalyticsEvent(name, { uuid: userId, externalMemberId: customerId, ...details }, { excludeInsider: true });
}

export const trackStartNimbiEvent = () => track(AnalyticsEventTypes.START_NIMBI);

export const trackCloseNimbiEvent = (details: { cardsRemaining: number; position: number }) =>
  track(AnalyticsEventTypes.CLOSE_NIMBI, details);

/**
 * The position comes from the caller, because the card does not know its place in the deck.
 */
export const trackSwipeDismissNimbiEvent = (card: NimbiDeckCard, position: number) =>
  track(AnalyticsEventTypes.SWIPE_DISMISS_NIMBI, {
    service_option: card.serviceOptionId,
    product_id: card.id,
    product_name: card.name,
    price: card.price,
    currency: card.currency,
    position,
  });
