import { generateTestId, WebView } from 'kad-engine';
import { useState } from 'react';
import { View } from 'react-native';
import {
  buildTableDocument,
  extractTableHtml,
  FALLBACK_CONTENT_HEIGHT,
  HEIGHT_SCRIPT,
  readReportedHeight,
} from './htmlTable';

/** The tables of a piece of HTML, in a web view that takes their height. */
export function HtmlTableWebView({ html, title }: { html: string; title: string }) {
  const [height, setHeight] = useState(FALLBACK_CONTENT_HEIGHT);
  return (
    <View testID={generateTestId('html-table-container')} style={{ width: '100%', height }}>
      <WebView
        accessibilityLabel={title}
        testID={generateTestId('html-table-webview')}
        source={{ html: buildTableDocument(extractTableHtml(html)) }}
        injectedJavaScript={HEIGHT_SCRIPT}
        onMessage={(message) => setHeight((former) => readReportedHeight(message) ?? former)}
        scrollEnabled={false}
      />
    </View>
  );
}
