import { useRef, useState } from 'react';

type Stage = 'idle' | 'sending' | 'sent';

/**
 * For what must not be sent twice: a press while it is under way does nothing. A sender that gives back true has done
 * its work for good, and no later press sends it again; otherwise it may be tried once more.
 */
export function useSendOnce<Args extends unknown[]>(sender: (...args: Args) => Promise<unknown>) {
  const [stage, setStage] = useState<Stage>('idle');
  const stageNow = useRef<Stage>('idle');

  const enter = (next: Stage) => {
    stageNow.current = next;
    setStage(next);
  };

  const send = async (...args: Args) => {
    if (stageNow.current !== 'idle') return;
    enter('sending');
    let isSent = false;
    try {
      isSent = (await sender(...args)) === true;
    } finally {
      enter(isSent ? 'sent' : 'idle');
    }
  };

  return { send, isSending: stage === 'sending', isSent: stage === 'sent' };
}
