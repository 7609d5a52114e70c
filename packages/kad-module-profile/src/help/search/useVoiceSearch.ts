/*
 * Runs speech recognition while the dialog is active and reduces its callbacks to a status and a
 * phrase.
 */
import { listenForSpeech } from 'kad-platform/speech';
import { useEffect, useEffectEvent, useState } from 'react';
import { VoiceSearchStatus } from './voiceStatus';

const IDLE = { status: VoiceSearchStatus.Idle, phrase: '' };

/** Listens for one phrase while `activated`. A start that fails counts as nothing heard. */
export function useVoiceSearch(activated: boolean, onPhrase: (phrase: string) => void) {
  const [{ status, phrase }, setHeard] = useState(IDLE);
  // Stays true from Idle to Listening, so partial results do not restart recognition. Retrying
  // turns NoResults into Idle, which flips this to true and starts a new session.
  const isListening = activated && status !== VoiceSearchStatus.NoResults;
  if (!activated && status !== VoiceSearchStatus.Idle) setHeard(IDLE);

  // Lets the effect call the latest callback without depending on it.
  const handOver = useEffectEvent(onPhrase);
  useEffect(() => {
    if (!isListening) return;
    const heardNothing = () => setHeard({ status: VoiceSearchStatus.NoResults, phrase: '' });
    return listenForSpeech('en-ZA', {
      onPartialResult: (text) => setHeard({ status: VoiceSearchStatus.Listening, phrase: text }),
      onResult: (text) => (text ? handOver(text) : heardNothing()),
      onError: heardNothing,
    });
  }, [isListening]);

  return { voiceSearchStatus: status, phrase, retryVoiceSearch: () => setHeard(IDLE) };
}
