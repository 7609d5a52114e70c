import { useEffect, useEffectEvent } from 'react';
import { startUp } from './startUp';
import { type StartUpRun, useStartUpLoads } from './startUpRun';

/** The first screen of every signed-in period. It renders nothing: the loader covers it until the shop is ready. */
export function SplashScreen({ navigation }: Pick<StartUpRun, 'navigation'>) {
  const loads = useStartUpLoads();

  const begin = useEffectEvent((signal: AbortSignal) => startUp({ ...loads, navigation, signal }));
  useEffect(() => {
    const run = new AbortController();
    begin(run.signal);
    return () => run.abort();
  }, []);

  return null;
}
