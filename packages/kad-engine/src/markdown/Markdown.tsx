import { Suspense } from 'react';
import { lazyScreen } from '../core/lazyScreen';
import type { MarkdownViewProps } from './MarkdownView';

const MarkdownView = lazyScreen(async () => (await import('./MarkdownView')).MarkdownView);

/** The one renderer of markdown. Its parser is large, and few visits need it. */
export function Markdown(props: MarkdownViewProps) {
  return (
    <Suspense fallback={null}>
      <MarkdownView {...props} />
    </Suspense>
  );
}
