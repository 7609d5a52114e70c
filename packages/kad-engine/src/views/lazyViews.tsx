import { Suspense } from 'react';
import { lazyScreen } from '../core/lazyScreen';
import type { BarcodeScannerProps } from './BarcodeScanner';
import type { EngineMapProps } from './EngineMap';

// The libraries behind these are large, and few visits need them.
const LoadedMap = lazyScreen(async () => (await import('./EngineMap')).EngineMap);
const LoadedScanner = lazyScreen(async () => (await import('./BarcodeScanner')).BarcodeScanner);

export function LazyMap(props: EngineMapProps) {
  return (
    <Suspense fallback={null}>
      <LoadedMap {...props} />
    </Suspense>
  );
}

export function BarcodeScanner(props: BarcodeScannerProps) {
  return (
    <Suspense fallback={null}>
      <LoadedScanner {...props} />
    </Suspense>
  );
}
