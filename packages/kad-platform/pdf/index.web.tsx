import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PdfViewProps } from './types';

export function PdfView(props: PdfViewProps) {
  // A source is compared by content, so that a render does not load the document again.
  return <Frame key={JSON.stringify(props.source)} {...props} />;
}

/** The browser's own viewer. Phones' browsers have none, and get a link. */
function Frame({ accessibilityLabel, firstPageOnly, onLoad, onError, style, testID, ...props }: PdfViewProps) {
  const [source] = useState(props.source);
  const [url, setUrl] = useState<string>();
  const report = useEffectEvent((error?: Error) => (error ? onError?.(error) : onLoad?.()));

  useEffect(() => {
    const load = new AbortController();
    fetchPdf(source, load.signal).then(
      (pdf) => {
        if (load.signal.aborted) return;
        const objectUrl = URL.createObjectURL(pdf);
        load.signal.addEventListener('abort', () => URL.revokeObjectURL(objectUrl));
        setUrl(objectUrl);
        report();
      },
      (error: Error) => load.signal.aborted || report(error),
    );
    return () => load.abort();
  }, [source]);

  return (
    <View style={[styles.holder, style, firstPageOnly && styles.untouchable]} testID={testID}>
      {url && navigator.pdfViewerEnabled && (
        <iframe
          title={accessibilityLabel}
          src={`${url}#toolbar=0&navpanes=0&view=FitH`}
          inert={firstPageOnly}
          style={firstPageOnly ? previewFrame : fullFrame}
        />
      )}
      {url && !navigator.pdfViewerEnabled && !firstPageOnly && (
        <a
          href={url}
          download={`${accessibilityLabel}.pdf`}
          style={{ padding: 16, font: '16px OpenSans-SemiBold', color: 'inherit' }}
        >
          Download PDF
        </a>
      )}
    </View>
  );
}

async function fetchPdf({ uri, headers }: PdfViewProps['source'], signal: AbortSignal) {
  const response = await fetch(uri, { headers, signal, cache: headers ? 'no-store' : 'default' });
  if (!response.ok) throw new Error(`The document answered with status ${response.status}`);
  const body = await response.blob();
  if (!(await body.slice(0, 1024).text()).includes('%PDF-')) throw new Error('The document is not a PDF');
  // The viewer does not run in a sandbox, so the type is ours to set: a page of HTML would run with the app's origin.
  return new Blob([body], { type: 'application/pdf' });
}

const fullFrame = { position: 'absolute', width: '100%', height: '100%', border: 0 } as const;
// The viewer's dark edge and scroll bar cannot be switched off, so a preview pushes them out of sight.
const previewFrame = { ...fullFrame, top: -4, left: -4, width: 'calc(100% + 22px)', height: 'calc(100% + 4px)' };

const styles = StyleSheet.create({
  holder: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  untouchable: { pointerEvents: 'none' },
});
