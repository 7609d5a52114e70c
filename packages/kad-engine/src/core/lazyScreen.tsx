import { type ComponentType, type ReactNode, useEffect, useState } from 'react';
import { DelayedSpinner } from '../ui/DelayedSpinner';

type Load<Props> = () => Promise<ComponentType<Props>>;

/** Preloading must not delay what is on screen. Not every browser has `requestIdleCallback`. */
const whenIdle = (task: () => void, timeout?: number) =>
  'requestIdleCallback' in globalThis ? requestIdleCallback(task, { timeout }) : setTimeout(task);

/**
 * A screen whose code loads when it is first opened, or earlier with `preload`. A failed load is thrown to the error
 * boundary around the screen, which offers another try.
 */
export const lazyScreen = <Props extends object>(load: Load<Props>) => lazyComponent(load, <DelayedSpinner />);

/** The same for a part of a screen: its place stays empty until the code has come. A screen can wait for its `load`. */
export const lazyView = <Props extends object>(load: Load<Props>) => lazyComponent(load, null);

/** Not React's `lazy`: once a fallback shows, Suspense keeps it for 300 ms, even when the code is there at once. */
function lazyComponent<Props extends object>(load: Load<Props>, placeholder: ReactNode) {
  let loaded: ComponentType<Props> | undefined;
  const loadAndCache = async () => {
    loaded = await load();
    return loaded;
  };

  function Lazy(props: Props) {
    const [Component, setComponent] = useState(() => loaded);
    const [failure, setFailure] = useState<Error>();
    useEffect(() => {
      if (!Component) loadAndCache().then((component) => setComponent(() => component), setFailure);
    }, [Component]);
    if (failure) throw failure;
    return Component ? <Component {...props} /> : placeholder;
  }
  return Object.assign(Lazy, {
    load: loadAndCache,
    /** At the latest after `maxWaitMs`, for what opens next: a slow phone is never idle while it starts. */
    preload: (maxWaitMs?: number) => void whenIdle(() => loadAndCache().catch(() => {}), maxWaitMs),
  });
}
