import { useEffect } from 'react';
import type { AppEffectConfiguration } from '../contract';
import { ErrorBoundary } from './ErrorBoundary';

let isDebugOn = false;

/** Nothing uses it yet. */
export function setAppEffectDebug(on: boolean) {
  isDebugOn = on;
}

/** Nothing uses it yet. */
export const isAppEffectDebugEnabled = () => isDebugOn;

export function logAppEffect(message: string) {
  if (isDebugOn) console.log(`[AppEffect] ${message}`);
}

interface AppEffectProps {
  id: string;
  useModuleHook: AppEffectConfiguration['hook'];
}

/** Runs a package's own background work for as long as the app runs; an error in it leaves the other effects running. */
export function AppEffect({ id, useModuleHook }: AppEffectProps) {
  return (
    <ErrorBoundary key={id}>
      <EffectHost id={id} useModuleHook={useModuleHook} />
    </ErrorBoundary>
  );
}

function EffectHost({ id, useModuleHook }: AppEffectProps) {
  // The compiler refuses a hook that is a prop. It never changes, since each effect has a host of its own.
  'use no memo';
  const result: unknown = useModuleHook();
  useEffect(() => {
    if (result !== undefined && process.env.NODE_ENV !== 'production') {
      console.warn(`The app effect "${id}" returns a value; nobody reads it.`);
    }
  }, [id, result]);

  useEffect(() => {
    logAppEffect(`Hook "${id}" mounted.`);
    return () => logAppEffect(`Hook "${id}" unmounted.`);
  }, [id]);
  return null;
}
