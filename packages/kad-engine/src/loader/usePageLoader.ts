import { useEffect } from 'react';
import { type LoaderLook, startLoaderTask } from './withLoader';

/** Covers the app while a page gets what it shows. Unlike under `withLoader`, "back" leaves the page. */
export function usePageLoader(isLoading: boolean, isHandshake?: boolean) {
  useEffect(() => {
    if (!isLoading) return undefined;
    const look: LoaderLook = { isHandshake, allowsBack: true };
    return startLoaderTask(look);
  }, [isLoading, isHandshake]);
}
