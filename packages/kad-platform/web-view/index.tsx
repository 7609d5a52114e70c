import { Platform, StyleSheet } from 'react-native';
import { WebView as PhoneWebView } from 'react-native-webview';
import { followLink, maySendMessages } from './rules';
import type { WebViewProps } from './types';

export function WebView({
  source,
  onMessage,
  isTrusted,
  onShouldStartLoad,
  onAddressChange,
  onError,
  style,
  ...rest
}: WebViewProps) {
  // iOS asks about our own document, and about the empty frames inside a page, too.
  const isEmptyOrOwn = (url: string) =>
    url === 'about:blank' || url === 'about:srcdoc' || ('html' in source && url.startsWith('data:text/html'));

  return (
    <PhoneWebView
      {...rest}
      source={source}
      // The library hands every address outside this list to other apps without asking, so followLink decides alone.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url }) => isEmptyOrOwn(url) || followLink(url, { source, onShouldStartLoad })}
      onMessage={({ nativeEvent: { url, data } }) => {
        if (maySendMessages(url, { source, isTrusted })) onMessage?.(data);
      }}
      onNavigationStateChange={({ url }) => onAddressChange?.(url)}
      onError={({ nativeEvent: { url, description, code, domain } }) => onError?.({ url, description, code, domain })}
      onHttpError={({ nativeEvent: { url, description, statusCode } }) => onError?.({ url, description, statusCode })}
      bounces={rest.scrollEnabled !== false}
      setSupportMultipleWindows={false}
      javaScriptCanOpenWindowsAutomatically={false}
      allowFileAccess={false}
      allowUniversalAccessFromFileURLs={false}
      mixedContentMode="never"
      containerStyle={style}
      style={styles.page}
    />
  );
}

const styles = StyleSheet.create({
  page: {
    backgroundColor: 'transparent',
    // Some Android phones end the app when an opaque web view slides away.
    opacity: Platform.OS === 'android' ? 0.99 : 1,
  },
});
