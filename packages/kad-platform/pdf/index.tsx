import { StyleSheet, View } from 'react-native';
import Pdf from 'react-native-pdf';
import type { PdfViewProps } from './types';

const FIT_WIDTH = 0;
const firstPage = { singlePage: true, scrollEnabled: false, spacing: 0, maxScale: 1 };

export function PdfView({ source, firstPageOnly, onLoad, onError, style, ...holder }: PdfViewProps) {
  return (
    <View {...holder} style={[style, firstPageOnly && styles.untouchable]}>
      <Pdf
        {...(firstPageOnly && firstPage)}
        // A document behind request headers is personal, and must not stay in the cache for the next customer.
        source={{ ...source, cache: !source.headers }}
        fitPolicy={FIT_WIDTH}
        trustAllCerts={false}
        onLoadComplete={() => onLoad?.()}
        onError={onError}
        style={styles.document}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  untouchable: { pointerEvents: 'none' },
  document: { flex: 1, backgroundColor: 'transparent' },
});
