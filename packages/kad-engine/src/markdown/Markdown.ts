import { lazyView } from '../core/lazyScreen';

/** The one renderer of markdown. Its parser is large, and so loaded on first use. */
export const Markdown = lazyView(async () => (await import('./MarkdownView')).MarkdownView);
