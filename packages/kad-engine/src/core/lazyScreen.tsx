import { type ComponentType, lazy, useContext } from 'react';
import { AttemptContext } from './ErrorBoundary';

/** A screen whose code loads when it is first opened. After a failed load the next attempt to draw it loads again. */
export function lazyScreen<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  let screen: ComponentType<Props> | undefined;
  let failedAttempt: object | undefined;

  const screenFor = (attempt: object) => {
    // The same one while it is one attempt: React draws again when the load has ended, and must then find its failure.
    if (screen && (!failedAttempt || failedAttempt === attempt)) return screen;
    failedAttempt = undefined;
    screen = lazy(async () => {
      try {
        return { default: await load() };
      } catch (error) {
        failedAttempt = attempt;
        throw error;
      }
    }) as unknown as ComponentType<Props>;
    return screen;
  };

  return function LazyScreen(props: Props) {
    'use no memo';
    const Screen = screenFor(useContext(AttemptContext));
    return <Screen {...props} />;
  };
}
