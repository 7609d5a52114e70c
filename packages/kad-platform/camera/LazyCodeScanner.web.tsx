import { lazy, Suspense } from 'react';
import type { CodeScannerProps } from './types';

const Scanner = lazy(async () => {
  const [{ CodeScanner }, { prepareZXingModule }] = await Promise.all([
    import('./CodeScanner'),
    import('barcode-detector'),
  ]);
  // Serve the reader's WebAssembly file ourselves; by default the library fetches it from a CDN.
  prepareZXingModule({ overrides: { locateFile: () => '/zxing/reader.wasm' } });
  return { default: CodeScanner };
});

/** Camera and code reader are large: they load when the scanner first opens. */
export function CodeScanner(props: CodeScannerProps) {
  return (
    <Suspense fallback={null}>
      <Scanner {...props} />
    </Suspense>
  );
}
