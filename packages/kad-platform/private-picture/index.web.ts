import { useEffect, useState } from 'react';
import type { PictureSource } from './types';

const downloads = new Map<string, { copy: Promise<string | undefined>; viewers: number }>();

/**
 * A browser's image views each fetch a picture with headers anew. This fetches it once for all that show it, and keeps
 * the copy only while one does. Undefined until it is there, and when it cannot be had.
 */
export function usePrivatePicture(source: PictureSource | undefined): PictureSource | undefined {
  const [loaded, setLoaded] = useState<{ of: PictureSource; uri: string }>();

  useEffect(() => {
    if (!source?.headers) return;
    const download = downloads.get(source.uri) ?? { copy: fetchCopy(source), viewers: 0 };
    downloads.set(source.uri, download);
    download.viewers += 1;
    let isShown = true;
    download.copy.then((uri) => isShown && uri && setLoaded({ of: source, uri }));
    return () => {
      isShown = false;
      download.viewers -= 1;
      if (download.viewers > 0) return;
      downloads.delete(source.uri);
      download.copy.then((uri) => uri && URL.revokeObjectURL(uri));
    };
  }, [source]);

  if (!source?.headers) return source;
  return loaded?.of === source ? { uri: loaded.uri } : undefined;
}

const fetchCopy = ({ uri, headers }: PictureSource) =>
  fetch(uri, { headers })
    .then(async (answer) => (answer.ok ? URL.createObjectURL(await answer.blob()) : undefined))
    .catch(() => undefined);
