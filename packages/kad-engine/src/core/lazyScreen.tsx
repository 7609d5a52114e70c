import { type ComponentType, type ReactNode, useEffect, useState } from 'react';
import { Opening } from '../ui/Opening';

/** What shows now goes first. Not every browser can tell when it has nothing to do. */
const whenIdle = globalThis.requestIdleCallback ?? setTimeout;

/**
 * A screen whose code loads when it is first opened, or earlier with `preload`. A failed load is a fault of the screen:
 * the boundary around it offers another try.
 */
export const lazyScreen = <Props extends object>(load: () => Promise<ComponentType<Props>>) =>
  loadedLater(load, <Opening />);

/** The same for a part of a screen: its place stays empty until the code has come. */
export const lazyView = <Props extends object>(load: () => Promise<ComponentType<Props>>) => loadedLater(load, null);

/** React's own `lazy` would show what it had to wait for a third of a second later, even when it is there at once. */
function loadedLater<Props extends object>(load: () => Promise<ComponentType<Props>>, placeholder: ReactNode) {
  let loaded: ComponentType<Props> | undefined;
  const keep = async () => {
    loaded = await load();
    return loaded;
  };

  function Later(props: Props) {
    const [View, setView] = useState(() => loaded);
    const [failure, setFailure] = useState<Error>();
    useEffect(() => {
      if (!View) keep().then((view) => setView(() => view), setFailure);
    }, [View]);
    if (failure) throw failure;
    return View ? <View {...props} /> : placeholder;
  }
  return Object.assign(Later, { preload: () => void whenIdle(() => keep().catch(() => {})) });
}
