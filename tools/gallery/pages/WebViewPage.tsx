import { WebView } from 'kad-engine';
import { CustomText } from 'kad-ui-library';
import { useState } from 'react';
import { View } from 'react-native';
import { Group } from '../Group';

const samplePage = new URL('../samples/page.html', import.meta.url).href;

const table = `<html><head><meta http-equiv="Content-Security-Policy" content="default-src 'none'; style-src 'unsafe-inline'">
</head><body style="margin: 0; font: 14px sans-serif"><table width="100%" cellpadding="8">
<tr><th align="left">Per 100 g</th><th></th></tr><tr><td>Energy</td><td>270 kJ</td></tr>
<tr><td>Protein</td><td>3.3 g</td></tr><tr><td><a href="https://example.com">This link leads nowhere</a></td></tr>
</table></body></html>`;

const reportHeight = `new ResizeObserver(() => ReactNativeWebView.postMessage(document.body.offsetHeight)).observe(document.body)`;

export function WebViewPage() {
  const [height, setHeight] = useState(240);
  const [events, setEvents] = useState<string[]>([]);
  const note = (event: string) => setEvents((former) => [...former, event]);

  return (
    <>
      <Group title={`A document of our own, which has reported its height: ${height}`}>
        <View style={{ height }}>
          <WebView
            accessibilityLabel="Nutrition"
            source={{ html: table }}
            scrollEnabled={false}
            injectedJavaScript={reportHeight}
            onMessage={(text) => setHeight(Number(text))}
          />
        </View>
      </Group>
      <Group title="A page with request headers; its link to the terms is refused">
        <View style={{ height: 160 }}>
          <WebView
            accessibilityLabel="Sample page"
            source={{ uri: samplePage, headers: { userId: 'gallery' } }}
            startInLoadingState
            onMessage={(text) => note(`Message: ${text}`)}
            onAddressChange={(url) => note(`Address: ${url}`)}
            onError={({ description }) => note(`Error: ${description}`)}
            onShouldStartLoad={(url) => {
              note(`Link: ${url}`);
              return !url.includes('terms');
            }}
          />
        </View>
        <CustomText value={events.join('\n')} fontSize={12} />
      </Group>
    </>
  );
}
