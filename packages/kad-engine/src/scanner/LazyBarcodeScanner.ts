import { lazyView } from '../core/lazyScreen';

/** Camera and code reader are large, and so loaded on first use. */
export const LazyBarcodeScanner = lazyView(async () => (await import('./BarcodeScanner')).BarcodeScanner);
