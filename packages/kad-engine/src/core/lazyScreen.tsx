import { type ComponentType, lazy, Suspense, useContext, useState } from 'react';
import { AttemptContext } from './ErrorBoundary';

/** What shows now goes first. Not every browser can tell when it has nothing to do. */
const whenIdle = globalThis.requestIdleCallback ?? setTimeout;

/**
 * A screen whose code loads when it is first opened, or earlier with `preload`. After a failed load the next attempt to
 * draw it loads again.
 */
export function lazyScreen<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  let loaded: ComponentType<Props> | undefined;
  let awaited: ComponentType<Props> | undefined;
  let failedAttempt: object | undefined;

  const keep = async () => {
    loaded = await load();
    return loaded;
  };

  const awaitedIn = (attempt: object) => {
    // The same one while it is one attempt: React draws again when the load has ended, and must then find its failure.
    if (awaited && (!failedAttempt || failedAttempt === attempt)) return awaited;
    failedAttempt = undefined;
    awaited = lazy(async () => {
      try {
        return { default: await keep() };
      } catch (error) {
        failedAttempt = attempt;
        throw error;
      }
    }) as unknown as ComponentType<Props>;
    return awaited;
  };

  function LazyScreen(props: Props) {
    const attempt = useContext(AttemptContext);
    // What React has to wait for it shows a third of a second later, even when it is there at once.
    const [Screen] = useState(() => loaded ?? awaitedIn(attempt));
    return <Screen {...props} />;
  }
  return Object.assign(LazyScreen, { preload: () => void whenIdle(() => keep().catch(() => {})) });
}

/** The same for a part of a screen: its place stays empty until the code has come. */
export function lazyView<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  const View = lazyScreen(load);
  return function LazyView(props: Props) {
    return (
      <Suspense fallback={null}>
        <View {...props} />
      </Suspense>
    );
  };
}
