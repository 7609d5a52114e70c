import type { NimbiRecommendation } from 'kad-contracts/suggestions';
import { type APIResponse, captureException } from 'kad-engine';
import { subscribeToAppStatus } from 'kad-platform/app-state';
import { useEffect, useEffectEvent, useReducer, useRef, useState } from 'react';
import { useDelivery } from '../../delivery/state';
import { assistantActions, assistantState } from '../../store';
import { fetchNimbiRecommendations } from '../api';
import { updateCardStylesCache } from '../cards/cardStyles';
import { mapNimbiRecommendationToCard } from '../cards/mapping';
import { today } from '../opening';
import { deckAfter, hiddenIn, NEW_DECK, needsNewDeal, needsNextPage, type Page } from './deck';
import { positionOf } from './rules';

/** The day's suggestions. The first page loads ahead; further pages only while the smart basket `isOpen`. */
export function useDeck(isOpen: boolean) {
  const [deck, dispatch] = useReducer(deckAfter, NEW_DECK);
  // Aborting it drops the pages that a former deal asked for.
  const deal = useRef<AbortController>(undefined);

  // The ids are joined into strings, so that reloading the same stores and offers does not empty the deck mid-swipe.
  const storeIds = useDelivery(({ catalogue }) => idsOf(catalogue.storeContexts?.map(({ storeId }) => storeId)));
  const offerIds = useDelivery(({ catalogue }) =>
    idsOf(Object.values(catalogue.offersForYou?.promotions ?? {}).flat()),
  );
  // The suggestions name the offers, so a deal before these are known would be dealt again.
  const areOffersKnown = useDelivery(({ catalogue }) => !!catalogue.promotions);
  // The app may stay open for longer than the day that a deal is for.
  const [day, setDay] = useState(today);
  useEffect(() => {
    if (!isOpen) return;
    setDay(today());
    return subscribeToAppStatus((status) => status === 'active' && setDay(today()));
  }, [isOpen]);
  const dealKey = areOffersKnown && storeIds && `${day} ${storeIds} ${offerIds}`;

  const loadPage = useEffectEvent(async (pageNumber: number, lastCardPos?: number) => {
    const signal = deal.current?.signal;
    const response = await fetchNimbiRecommendations(pageNumber, lastCardPos, signal);
    if (!signal?.aborted) dispatch({ type: 'page came', page: readPage(response) });
  });

  const dealAnew = useEffectEvent(() => {
    deal.current?.abort();
    deal.current = new AbortController();
    dispatch({ type: 'dealt anew' });
    loadPage(1, takeResumePosition());
  });

  useEffect(() => {
    if (!dealKey) return;
    dealAnew();
    return () => deal.current?.abort();
  }, [dealKey]);

  useEffect(() => {
    if (!isOpen) return;
    if (needsNewDeal(deck)) dealAnew();
    else if (needsNextPage(deck)) {
      dispatch({ type: 'next page asked' });
      loadPage(deck.pageNumber + 1);
    }
  }, [isOpen, deck]);

  useEffect(() => {
    if (!isOpen) return;
    return () => dispatch({ type: 'closed' });
  }, [isOpen]);

  // An answer that comes while the smart basket is closed must not stop the next opening from asking again.
  const hasStoppedAsking = deck.nextPage === 'failed' || deck.nextPage === 'ended';
  useEffect(() => {
    if (!isOpen && hasStoppedAsking) dispatch({ type: 'closed' });
  }, [isOpen, hasStoppedAsking]);

  const position = isOpen && deck.products.length > 0 ? positionOf(deck.index, hiddenIn(deck)) : undefined;
  useEffect(() => {
    if (position) storePosition(position);
  }, [position]);

  return { deck, dispatch };
}

const idsOf = (ids: string[] = []) => [...ids].sort().join();

const storePosition = (position: number) =>
  assistantActions().smartCartConfigs.setSmartBasketCarouselPosition({ position, date: today() });

/** A position counts only on the day on which it was stored. */
function takeResumePosition() {
  const { smartBasketCarouselPosition, smartBasketCarouselPositionDate } = assistantState().smartCartConfigs;
  if (smartBasketCarouselPositionDate === today()) return smartBasketCarouselPosition;
  if (smartBasketCarouselPositionDate) storePosition(0);
  return 0;
}

function readPage({ result }: APIResponse<NimbiRecommendation>): Page | 'failed' {
  if (!result) return 'failed';
  try {
    updateCardStylesCache(result.cardStyles, result.cardIcons);
    const cards = (result.recommendations ?? []).map((each) => mapNimbiRecommendationToCard(each, result.bonusBuys));
    if (cards.length > 0 && !result.session) throw new Error('A page of suggestions came without its session');
    return { cards, cardsRemaining: result.session?.cardsRemaining ?? 0 };
  } catch (error) {
    captureException(error);
    return 'failed';
  }
}
