import { lazy, Suspense } from 'react';
import { recordCallsWith } from '../calls/inspector';
import { shouldEnableDebugFeatures } from './shouldEnableDebugFeatures';

const FloatingButton = shouldEnableDebugFeatures() ? loadDebugTools() : () => null;

/** The developers' way to the recorded service calls. Its code is no part of the first load, and never runs in the customers' build. */
export function DebugFloatingButton() {
  return (
    <Suspense fallback={null}>
      <FloatingButton />
    </Suspense>
  );
}

function loadDebugTools() {
  // The button and the recorder load as one chunk.
  const tools = import('./FloatingButton').catch(() => undefined);
  // The first calls wait for the recorder, so that none is missed.
  recordCallsWith((send) => async (request) => {
    const loaded = await tools;
    return loaded ? loaded.apiInterceptor.wrapMakeApiCall(send)(request) : send(request);
  });
  return lazy(async () => ({ default: (await tools)?.default ?? (() => null) }));
}
