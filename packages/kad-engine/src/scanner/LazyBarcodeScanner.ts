import { lazyView } from '../core/lazyScreen';

/** Camera and code reader are large, and few visits need them. */
export const LazyBarcodeScanner = lazyView(async () => (await import('./BarcodeScanner')).BarcodeScanner);
