import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type FrameMessage, type KeyedMessage, withBridge } from './bridge.web';
import { followLink, isWebAddress, maySendMessages, originOf } from './rules';
import type { WebViewError, WebViewProps } from './types';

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
  const [page, setPage] = useState<Page>();
  const [key] = useState(() => crypto.getRandomValues(new Uint32Array(4)).join('-'));
  const frame = useRef<HTMLIFrameElement>(null);
  // Only a page of another site keeps its origin: with the app's own it could read the customer's tokens.
  const keepsOrigin = page?.html === undefined && originOf(page?.url ?? '') !== location.origin;

  const show = useEffectEvent((next: Page) => {
    setPage(next);
    if (next.url) props.onAddressChange?.(next.url);
    if (next.error) props.onError?.(next.error);
  });
  const open = useEffectEvent(async (signal: AbortSignal) => {
    props.onLoadStart?.();
    const next = await pageOf(props, signal);
    if (!signal.aborted) show(next);
  });
  useEffect(() => {
    const load = new AbortController();
    open(load.signal);
    return () => load.abort();
  }, []);

  const receive = useEffectEvent((event: MessageEvent) => {
    if (!event.source || event.source !== frame.current?.contentWindow) return;
    // A frame without an origin of its own posts as "null".
    if (!maySendMessages(keepsOrigin ? event.origin : (page?.url ?? ''), props)) return;
    const data: FrameMessage | undefined = keepsOrigin ? event.data : messageWith(key, event.data);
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
          srcDoc={page.html === undefined ? undefined : withBridge(page.html, key, page.url, injectedJavaScript)}
          onLoad={() => props.onLoadEnd?.()}
          style={{ position: 'absolute', width: '100%', height: '100%', border: 0 }}
        />
      )}
    </View>
  );
}

const messageWith = (key: string, data: KeyedMessage | null) => (data?.key === key ? data.message : undefined);

/** A frame cannot send request headers, so a page that needs them is fetched first. */
async function pageOf({ source, onMessage }: WebViewProps, signal: AbortSignal): Promise<Page> {
  if ('html' in source) return source;
  const url = source.uri;
  if (!isWebAddress(url)) return { html: '', error: { url, description: 'Not a web address' } };
  // The browser sets the referrer by itself, and lets nobody else.
  const headers = Object.entries(source.headers ?? {}).filter(([name]) => name.toLowerCase() !== 'referer');
  // On the app's own origin, only a document that we hold can be told from the pages that it goes on to.
  const isHeld = headers.length > 0 || (onMessage && originOf(url) === location.origin);
  if (!isHeld) return { url };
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
