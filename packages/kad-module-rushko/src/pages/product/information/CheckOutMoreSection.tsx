import { generateTestId, handleApiSuccess, logger, openExternalUrl, PdfView, useLoad } from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { PdfFileIcon } from '../icons';
import { SectionHeading } from '../SectionHeading';

const { colors } = theme;

/** The first page of a product's leaflet, which opens outside the app. It goes when the document proves missing. */
export function CheckOutMoreSection({ pdfUrl, fileName }: { pdfUrl: string; fileName?: string }) {
  const isPdf = pdfUrl.includes('.pdf');
  const { data: exists } = useLoad(['document', pdfUrl], async () => handleApiSuccess(await isServed(pdfUrl)), {
    enabled: isPdf,
  });

  async function open() {
    const outcome = await openExternalUrl(pdfUrl);
    if (!outcome.success) logger.error("Couldn't load page", { errorMessage: outcome.reason });
  }

  return (
    <View>
      <SectionHeading value="Check Out More" style={styles.heading} />
      {isPdf && exists !== false && (
        <TouchableOpacity
          accessibilityRole="link"
          accessibilityLabel={fileName || 'Product leaflet'}
          testID={generateTestId('check-out-more-pdf')}
          onPress={open}
          style={styles.card}
        >
          <PdfView
            accessibilityLabel="First page of the leaflet"
            source={{ uri: pdfUrl }}
            firstPageOnly
            style={styles.page}
          />
          {!!fileName && (
            <View style={styles.label}>
              <PdfFileIcon size={24} />
              <CustomText value={fileName} numberOfLines={2} style={styles.fileName} />
            </View>
          )}
        </TouchableOpacity>
      )}
    </View>
  );
}

/** A plain request, without the app's headers, which ends as soon as the status is known. */
async function isServed(url: string): Promise<boolean> {
  const request = new AbortController();
  const response = await fetch(url, { signal: request.signal }).catch(() => undefined);
  request.abort();
  return response?.status === 200;
}

const styles = StyleSheet.create({
  heading: { marginTop: theme.margin, marginBottom: theme.padding },
  card: {
    width: 210,
    height: 210,
    marginBottom: theme.padding,
    paddingTop: 8,
    paddingHorizontal: 8,
    overflow: 'hidden',
    borderRadius: 15,
    borderWidth: 1,
    borderColor: colors.skyBase,
    backgroundColor: colors.white,
  },
  page: { flex: 1 },
  label: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 14,
    paddingHorizontal: 12,
    backgroundColor: colors.white,
    boxShadow: '0 -2px 4px rgba(0, 0, 0, 0.06)',
  },
  fileName: { flex: 1, fontSize: 14, lineHeight: 16, fontFamily: Fonts.OpenSansSemiBold600, color: colors.greyLighter },
});
