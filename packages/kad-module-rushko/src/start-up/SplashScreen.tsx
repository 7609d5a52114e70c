import { useEffect, useEffectEvent } from 'react';
import { useOrderEventsWebSocket } from '../tracking/useOrderEventsWebSocket';
import { startUp } from './startUp';
import { useLoads, type Visit } from './visit';

/** The first screen of every signed-in period. It draws nothing: the loader covers it until the shop is ready. */
export function SplashScreen({ navigation }: Pick<Visit, 'navigation'>) {
  const loads = useLoads();
  useOrderEventsWebSocket();

  const begin = useEffectEvent((signal: AbortSignal) => startUp({ ...loads, navigation, signal }));
  useEffect(() => {
    const visit = new AbortController();
    begin(visit.signal);
    return () => visit.abort();
  }, []);

  return null;
}
