import { lazyView } from '../core/lazyScreen';

/** The one renderer of markdown. Its parser is large, and few visits need it. */
export const Markdown = lazyView(async () => (await import('./MarkdownView')).MarkdownView);
