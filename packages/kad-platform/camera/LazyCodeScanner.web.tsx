import { lazy, Suspense } from 'react';
import type { CodeScannerProps } from './types';

const Scanner = lazy(async () => {
  const [{ CodeScanner }, { prepareZXingModule }] = await Promise.all([
    import('./CodeScanner'),
    import('barcode-detector'),
  ]);
  // Unless told where the reader's program lies, it comes from a server of its makers.
  prepareZXingModule({ overrides: { locateFile: () => '/zxing/reader.wasm' } });
  return { default: CodeScanner };
});

/** Camera and code reader are large: they arrive when the first customer scans. */
export function CodeScanner(props: CodeScannerProps) {
  return (
    <Suspense fallback={null}>
      <Scanner {...props} />
    </Suspense>
  );
}
