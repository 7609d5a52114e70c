import { useLayoutEffect, useState } from 'react';
import { rememberCustomer } from '../customer/rememberCustomer';

type Stage = 'idle' | 'sending' | 'sent';
type Sender<Args extends unknown[]> = (attempt: { retry: () => Promise<void> }, ...args: Args) => Promise<unknown>;

/**
 * For what must not be sent twice: a press while it is under way does nothing. When the sender resolves to true, no
 * later press sends again. Its `retry` sends the same arguments through the same guard, unless the customer has signed
 * out since.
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

  async function send(...args: Args) {
    if (stage !== 'idle') return;
    enter('sending');
    const isSameCustomer = rememberCustomer();
    const retry = async () => {
      if (isSameCustomer()) await send(...args);
    };
    let isSent = false;
    try {
      isSent = (await sender({ retry }, ...args)) === true;
    } finally {
      enter(isSent ? 'sent' : 'idle');
    }
  }

  function setSender(latest: Sender<Args>) {
    sender = latest;
  }

  return { send, setSender };
}
