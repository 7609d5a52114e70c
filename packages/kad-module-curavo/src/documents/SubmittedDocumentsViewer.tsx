/*
 * Shows documents that have already been submitted and opens the pressed one in a modal, with a
 * Share button if the caller asks for it. The modal is open while a document is selected, so
 * closing it means clearing the selection.
 */
import { useState } from 'react';
import { DocumentTileStrip, type ShownDocument } from './DocumentTileStrip';
import { shareDocument } from './shareDocument';
import type { ViewableDocument } from './submittedDocuments';
import { UploadedDocumentModal } from './UploadedDocumentModal';

interface SubmittedDocumentsViewerProps {
  documents: ViewableDocument[];
  showShareCta?: boolean;
  testID?: string;
}

export function SubmittedDocumentsViewer({
  documents,
  showShareCta = false,
  testID = 'submitted-documents-viewer',
}: SubmittedDocumentsViewerProps) {
  // Holds the document itself and not its index, so a new documents list does not change what is
  // being viewed.
  const [selected, setSelected] = useState<ViewableDocument>();
  const close = () => setSelected(undefined);
  // The viewer stays open while the share runs. It closes once the share is over or, after a
  // failure, when the error dialog is dismissed. A second press during a share has no effect,
  // because shareDocument returns at once.
  const share = () => {
    if (!selected) return;
    const { source, fileName, mimeType } = selected;
    shareDocument(source, { fileName, mimeType, onShareResult: close, onErrorModalDismiss: close });
  };

  const tiles = documents.map((document, index) => ({
    ...toShownDocument(document),
    key: `${document.id}-${index}`,
    testID: `submitted-doc-tile-${index}`,
    accessibilityLabel: 'View submitted document',
    onPress: () => setSelected(document),
  }));

  return (
    <>
      <DocumentTileStrip tiles={tiles} variant="submitted" testID={testID} />
      <UploadedDocumentModal
        document={selected && toShownDocument(selected)}
        onClose={close}
        primaryButton={{ title: 'Done', onPress: close }}
        secondaryButton={showShareCta ? { title: 'Share', testID: 'share-document-cta', onPress: share } : undefined}
      />
    </>
  );
}

/**
 * Unlike a freshly picked file, the source here carries headers, which make the modal load it with
 * authentication.
 */
const toShownDocument = ({ source, kind, fileName }: ViewableDocument): ShownDocument => ({
  source,
  isPdf: kind === 'pdf',
  label: fileName,
});
