import { useLayoutEffect, useState } from 'react';
import { endsAtSignOut, type Step } from '../customer/endsAtSignOut';
import { rememberCustomer } from '../customer/rememberCustomer';

interface Attempt {
  /** Sends the same arguments through the same guard, unless the customer has signed out since. */
  retry: () => Promise<void>;
  /** For a sender of several steps: a sign-out ends it at the next one. */
  step: Step;
}

type Stage = 'idle' | 'sending' | 'sent';
type Sender<Args extends unknown[]> = (attempt: Attempt, ...args: Args) => Promise<unknown>;

/**
 * For what must not be sent twice: a press while it is under way does nothing. When the sender resolves to true, no
 * later press sends again.
 */
export function useSendOnce<Args extends unknown[]>(sender: Sender<Args>) {
  const [stage, setStage] = useState<Stage>('idle');
  const [guard] = useState(() => createGuard(sender, setStage));
  useLayoutEffect(() => guard.setSender(sender));
  return { send: guard.send, isSending: stage === 'sending', isSent: stage === 'sent' };
}

/** Outside the hook, because the React Compiler skips a function with `finally` or a function that names itself. */
function createGuard<Args extends unknown[]>(firstSender: Sender<Args>, onStage: (stage: Stage) => void) {
  let sender = firstSender;
  let stage: Stage = 'idle';

  function enter(next: Stage) {
    stage = next;
    onStage(next);
  }

  const send: (...args: Args) => Promise<void> = endsAtSignOut(async (step, ...args: Args) => {
    if (stage !== 'idle') return;
    enter('sending');
    const isSameCustomer = rememberCustomer();
    const retry = async () => {
      if (isSameCustomer()) await send(...args);
    };
    let isSent = false;
    try {
      isSent = (await sender({ retry, step }, ...args)) === true;
    } finally {
      enter(isSent ? 'sent' : 'idle');
    }
  });

  function setSender(latest: Sender<Args>) {
    sender = latest;
  }

  return { send, setSender };
}
