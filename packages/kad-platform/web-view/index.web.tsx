import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type FrameMessage, withBridge } from './bridge.web';
import { followLink, isWebAddress, maySendMessages, originOf } from './rules';
import type { WebViewError, WebViewProps, WebViewSource } from './types';

/** What the frame shows: a document that we hold, or an address that the frame loads by itself. */
interface Page {
  html?: string;
  url?: string;
  error?: WebViewError;
}

export function WebView(props: WebViewProps) {
  // A source is compared by content, so that a render does not load the page again.
  return <Frame key={JSON.stringify(props.source)} {...props} />;
}

function Frame(props: WebViewProps) {
  const { accessibilityLabel, injectedJavaScript, allowsFullscreenVideo, scrollEnabled, style, testID } = props;
  const [source] = useState(props.source);
  const [page, setPage] = useState<Page>();
  const frame = useRef<HTMLIFrameElement>(null);
  // Only a page of another site keeps its origin: with the app's own it could read the customer's tokens.
  const keepsOrigin = page?.html === undefined && originOf(page?.url ?? '') !== location.origin;

  const reportLoadStart = useEffectEvent(() => props.onLoadStart?.());
  const show = useEffectEvent((next: Page) => {
    setPage(next);
    if (next.url) props.onAddressChange?.(next.url);
    if (next.error) props.onError?.(next.error);
  });
  useEffect(() => {
    const load = new AbortController();
    reportLoadStart();
    pageOf(source, load.signal).then((next) => load.signal.aborted || show(next));
    return () => load.abort();
  }, [source]);

  const receive = useEffectEvent(({ source: sender, origin, data }: MessageEvent<FrameMessage>) => {
    if (!sender || sender !== frame.current?.contentWindow) return;
    // A frame without an origin of its own posts as "null".
    if (!maySendMessages(keepsOrigin ? origin : (page?.url ?? ''), props)) return;
    if (typeof data === 'string') props.onMessage?.(data);
    else if (typeof data?.address === 'string') props.onAddressChange?.(data.address);
    else if (typeof data?.unanswered === 'string') props.onError?.({ url: data.unanswered, description: 'No answer' });
    else if (typeof data?.link === 'string' && followLink(data.link, props)) {
      props.onLoadStart?.();
      show({ url: data.link });
    }
  });
  useEffect(() => {
    const listener = (event: MessageEvent) => receive(event);
    addEventListener('message', listener);
    return () => removeEventListener('message', listener);
  }, []);

  const features = [
    allowsFullscreenVideo && 'fullscreen',
    props.mediaPlaybackRequiresUserAction === false && 'autoplay',
  ];
  return (
    <View style={[styles.holder, style]} testID={testID}>
      {page && (
        <iframe
          // A new frame for each page: a changed address would add an entry to the browser's history.
          key={page.url}
          ref={frame}
          title={accessibilityLabel}
          sandbox={`allow-scripts allow-forms${keepsOrigin ? ' allow-same-origin' : ''}`}
          allow={features.filter(Boolean).join('; ')}
          scrolling={scrollEnabled === false ? 'no' : undefined}
          src={page.html === undefined ? page.url : undefined}
          srcDoc={page.html === undefined ? undefined : withBridge(page.html, page.url, injectedJavaScript)}
          onLoad={() => props.onLoadEnd?.()}
          style={{ position: 'absolute', width: '100%', height: '100%', border: 0 }}
        />
      )}
    </View>
  );
}

/** A frame cannot send request headers, so a page that needs them is fetched first. */
async function pageOf(source: WebViewSource, signal: AbortSignal): Promise<Page> {
  if ('html' in source) return source;
  const url = source.uri;
  if (!isWebAddress(url)) return { html: '', error: { url, description: 'Not a web address' } };
  // The browser sets the referrer by itself, and lets nobody else.
  const headers = Object.entries(source.headers ?? {}).filter(([name]) => name.toLowerCase() !== 'referer');
  if (headers.length === 0) return { url };
  try {
    const response = await fetch(url, { headers, signal, cache: 'no-store' });
    const error = response.ok ? undefined : { url, description: response.statusText, statusCode: response.status };
    return { html: await response.text(), url: response.url, error };
  } catch (error) {
    return { html: '', error: { url, description: String(error) } };
  }
}

const styles = StyleSheet.create({
  holder: { flex: 1 },
});
