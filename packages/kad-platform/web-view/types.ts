import type { StyleProp, ViewStyle } from 'react-native';

/** A page from an address, or a document of our own. Such a document never navigates. */
type WebViewSource = { uri: string; headers?: Record<string, string> } | { html: string };

export interface WebViewError {
  url: string;
  description: string;
  /** The platform's own number and domain of a failed load. */
  code?: number;
  domain?: string;
  /** Set when the server answered with an error. */
  statusCode?: number;
}

export interface WebViewProps {
  source: WebViewSource;
  accessibilityLabel: string;
  /** Runs when the page has loaded. It answers with `window.ReactNativeWebView.postMessage(text)`. */
  injectedJavaScript?: string;
  /** Hears only pages of the source's origin, and those for which `isTrusted` says so. */
  onMessage?: (text: string) => void;
  isTrusted?: (url: string) => boolean;
  /** False keeps the web view on its page. */
  onShouldStartLoad?: (url: string) => boolean;
  onAddressChange?: (url: string) => void;
  onLoadStart?: () => void;
  /** Called after a failed load too. */
  onLoadEnd?: () => void;
  onError?: (error: WebViewError) => void;
  allowsFullscreenVideo?: boolean;
  /** Phones only. */
  allowsInlineMediaPlayback?: boolean;
  mediaPlaybackRequiresUserAction?: boolean;
  scrollEnabled?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}
