import { lazyView } from '../core/lazyScreen';

// Each brings a large library that few screens need.
export const WebView = lazyView(async () => (await import('./EngineWebView')).EngineWebView);
export const AddCardPage = lazyView(async () => (await import('./AddCardPage')).AddCardPage);
export const PdfView = lazyView(async () => (await import('./EnginePdfView')).EnginePdfView);
export const HtmlText = lazyView(async () => (await import('./HtmlTextView')).HtmlTextView);
