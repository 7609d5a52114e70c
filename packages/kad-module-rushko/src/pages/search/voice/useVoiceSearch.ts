import { listenForSpeech } from 'kad-platform/speech';
import { useEffect, useEffectEvent, useState } from 'react';
import { loadProductPage } from '../../../shop/catalogue/filters/loadProductPage';

export enum VoiceSearchState {
  Idle = 0,
  Listening = 1,
  NoResults = 2,
}

/** Long enough to read what was heard. */
const CHECK_DELAY_MS = 500;

interface VoiceSearchListener {
  onPhrase: (phrase: string) => void;
  onProductsFound: () => void;
}

/** Listens from mount on for one phrase, and checks that it finds products. */
export function useVoiceSearch({ onPhrase, onProductsFound }: VoiceSearchListener) {
  const [state, setState] = useState(VoiceSearchState.Idle);
  const [heardText, setHeardText] = useState('');
  const reportPhrase = useEffectEvent(onPhrase);
  const reportProducts = useEffectEvent(onProductsFound);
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
      const { result } = await loadProductPage({ searchTerm: phrase }, { signal: attempt.signal });
      if (attempt.signal.aborted) return;
      if (result?.products.length) reportProducts();
      else giveUp();
    };
    const stopListening = listenForSpeech('en-ZA', {
      onPartialResult: hear,
      onError: giveUp,
      onResult(phrase) {
        if (!phrase) return giveUp();
        hear(phrase);
        timer = setTimeout(() => check(phrase), CHECK_DELAY_MS);
        reportPhrase(phrase);
      },
    });
    return () => {
      stopListening();
      clearTimeout(timer);
      attempt.abort();
    };
  }, [hasGivenUp]);

  return { state, heardText, tryAgain: () => setState(VoiceSearchState.Idle) };
}
