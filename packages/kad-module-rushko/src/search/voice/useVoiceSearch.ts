/*
 * Runs one attempt at a time: speech is shown as it comes in, the final phrase is looked up after
 * a short delay, and the outcome is either products reported to the caller or the `NoResults`
 * state. One effect owns the listener, the timer and the abort signal of an attempt and clears all
 * three together. Giving up ends the attempt, and `tryAgain` starts a new one by leaving
 * `NoResults`.
 */
import { listenForSpeech } from 'kad-platform/speech';
import { useEffect, useEffectEvent, useState } from 'react';
import { catalogueApi } from '../../catalogue/api';
import { mapProducts } from '../../catalogue/mapping';
import type { Product } from '../../catalogue/product';
import { getPersonalOfferIds } from '../../catalogue/promotionProducts';
import { DEFAULT_PRODUCTS_LIST_COUNT } from '../../constants';
import { VoiceSearchState } from '../../home/constants';
import { deliveryState } from '../../store';

/** Long enough to read what was heard. */
const CHECK_DELAY_MS = 500;

interface VoiceSearchListener {
  onPhrase?: (phrase: string) => void;
  onProductsFound: (phrase: string, products: Product[]) => void;
}

/** Listens from mount on for one phrase, and checks that it finds products. */
export function useVoiceSearch({ onPhrase, onProductsFound }: VoiceSearchListener) {
  const [state, setState] = useState(VoiceSearchState.Idle);
  const [heardText, setHeardText] = useState('');
  // Effect events see the latest callbacks without being dependencies, so a caller that passes new
  // functions at each render does not restart the listening.
  const reportPhrase = useEffectEvent((phrase: string) => onPhrase?.(phrase));
  const reportProducts = useEffectEvent(onProductsFound);
  // The effect depends on this flag rather than on `state`; otherwise the step from `Idle` to
  // `Listening` would stop the listener in mid-phrase.
  const hasGivenUp = state === VoiceSearchState.NoResults;

  useEffect(() => {
    if (hasGivenUp) return;
    const attempt = new AbortController();
    let timer: ReturnType<typeof setTimeout> | undefined;
    const giveUp = () => setState(VoiceSearchState.NoResults);
    const hear = (text: string) => {
      setState(VoiceSearchState.Listening);
      setHeardText(text);
    };
    const check = async (phrase: string) => {
      const products = await findProducts(phrase, attempt.signal);
      // An answer that arrives after unmounting or giving up must neither report products nor
      // change the state.
      if (attempt.signal.aborted) return;
      if (products.length > 0) reportProducts(phrase, products);
      else giveUp();
    };
    const stopListening = listenForSpeech('en-ZA', {
      onPartialResult: hear,
      onError: giveUp,
      onResult(phrase) {
        // An empty result counts as a failed attempt and reaches neither the search nor
        // `onPhrase`.
        if (!phrase) return giveUp();
        hear(phrase);
        timer = setTimeout(() => check(phrase), CHECK_DELAY_MS);
        reportPhrase(phrase);
      },
    });
    // Also runs when the attempt gives up, since the flag changes then; a check still waiting on
    // its timer is cancelled.
    return () => {
      stopListening();
      clearTimeout(timer);
      attempt.abort();
    };
  }, [hasGivenUp]);

  return { state, heardText, tryAgain: () => setState(VoiceSearchState.Idle) };
}

/**
 * Reads the store at the time of the call, so the search uses the store contexts, user and offers
 * current after the delay. Only the first page is asked for.
 */
async function findProducts(search: string, signal: AbortSignal) {
  const { catalogue, user } = deliveryState();
  const { result } = await catalogueApi.getProductsFilter(
    {
      filter: { productListSource: { search }, paginationOptions: { page: 0, pageSize: DEFAULT_PRODUCTS_LIST_COUNT } },
      userContext: { storeContexts: catalogue.storeContexts, userId: user.user?.identifier },
    },
    !!user.user?.externalMemberId,
    getPersonalOfferIds(catalogue.offersForYou),
    signal,
  );
  return mapProducts(result?.products, catalogue.storeContexts, result?.bonusBuys);
}
