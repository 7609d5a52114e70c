/*
 * Shows one document at full size in a sheet, with the footer buttons that the caller passes in.
 * FullDocument chooses between the PDF and the picture view, and swaps either for a retry message
 * when loading fails.
 */
import { AuthenticatedImage, PdfView } from 'kad-engine';
import { theme } from 'kad-ui-library';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { PharmacyCouldNotLoad } from '../ui/PharmacyCouldNotLoad';
import { type FooterButtons, PharmacyFooterButtons } from '../ui/PharmacyFooterButtons';
import { PharmacySheet } from '../ui/PharmacySheet';
import type { ShownDocument } from './DocumentTileStrip';

interface UploadedDocumentModalProps extends FooterButtons {
  /** The sheet is open while there is one. */
  document: ShownDocument | undefined;
  onClose: () => void;
}

export function UploadedDocumentModal({ document, onClose, ...buttons }: UploadedDocumentModalProps) {
  // The body takes three quarters of the window's height, such as 600 of 800, and follows a
  // rotation because the hook renders again.
  const { height } = useWindowDimensions();
  return (
    <PharmacySheet isVisible={Boolean(document)} title="Uploaded document" onClose={onClose}>
      <View style={[styles.body, { height: height * 0.75 }]}>
        <View style={styles.document}>{document && <FullDocument {...document} />}</View>
        <PharmacyFooterButtons {...buttons} addShadow removeBottomPadding />
      </View>
    </PharmacySheet>
  );
}

function FullDocument({ source, isPdf, label }: ShownDocument) {
  // Closing the sheet clears the document and unmounts this component, so a failure is not carried
  // over to the next document opened.
  const [hasFailed, setHasFailed] = useState(false);
  // The message replaces the view, so a retry mounts a new view, which starts loading afresh.
  if (hasFailed) return <PharmacyCouldNotLoad onRetry={() => setHasFailed(false)} />;
  const view = {
    source,
    accessibilityLabel: label || 'Uploaded document',
    style: styles.document,
    onError: () => setHasFailed(true),
  };
  // A file on the phone has no headers, so the PDF view is told not to authenticate.
  return isPdf ? (
    <PdfView {...view} testID="uploaded-document-pdf" authenticated={Boolean(source.headers)} />
  ) : (
    <AuthenticatedImage {...view} testID="uploaded-document-image" contentFit="contain" />
  );
}

const styles = StyleSheet.create({
  body: { flexShrink: 1, backgroundColor: theme.colors.white },
  document: { flex: 1 },
});
