import { WebView } from 'kad-platform/web-view';
import type { WebViewProps } from 'kad-platform/web-view/types';
import { theme } from 'kad-ui-library';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { isConfiguredOrigin } from '../calls/authHeaders';
import { useAuthenticatedSource } from './useAuthenticatedSource';

export interface EngineWebViewProps extends Omit<WebViewProps, 'isTrusted'> {
  /** Sends the customer's live token with the source's headers, to a configured origin only. */
  authenticated?: boolean;
  /** Shows an indicator until the first page has loaded. */
  startInLoadingState?: boolean;
}

export function EngineWebView({ authenticated, startInLoadingState, onLoadEnd, style, ...page }: EngineWebViewProps) {
  const [hasLoaded, setHasLoaded] = useState(false);
  const privateSource = authenticated && 'uri' in page.source ? page.source : undefined;
  const withToken = useAuthenticatedSource(privateSource);
  const source = privateSource ? withToken : page.source;

  const endLoad = () => {
    setHasLoaded(true);
    onLoadEnd?.();
  };

  return (
    <View style={[styles.holder, style]}>
      {source && <WebView {...page} source={source} isTrusted={isConfiguredOrigin} onLoadEnd={endLoad} />}
      {startInLoadingState && !hasLoaded && (
        <ActivityIndicator aria-label="Loading" color={theme.colors.brindleDark} style={StyleSheet.absoluteFill} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  holder: { flex: 1, overflow: 'hidden' },
});
