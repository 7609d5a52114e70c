/*
 * Shows the files picked so far, lets the customer open one at full size and remove it, and offers
 * a tile for adding more. The list belongs to the parent; the only state here is the index of the
 * opened file. A press on a tile sets that index, the viewer shows the file found there, and both
 * of its buttons end by clearing it.
 */
import { AddPhotoCameraIcon, theme } from 'kad-ui-library';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { DocumentTileStrip, type ShownDocument, tileStyle } from './DocumentTileStrip';
import { isPhoto, type PickedMedia } from './pickedMedia';
import { UploadedDocumentModal } from './UploadedDocumentModal';

interface PickedFilesTilesProps {
  pickedFilesAndPhotos: PickedMedia[];
  maximumUploads: number;
  onAddMore: () => void;
  onRemoveFile: (index: number, file: PickedMedia) => void;
}

export function PickedFilesTiles({
  pickedFilesAndPhotos: files,
  maximumUploads,
  onAddMore,
  onRemoveFile,
}: PickedFilesTilesProps) {
  const [viewedIndex, setViewedIndex] = useState<number>();
  // Also undefined when the list has become too short for the index, which closes the viewer.
  const viewed = viewedIndex === undefined ? undefined : files[viewedIndex];
  const close = () => setViewedIndex(undefined);
  // The index is cleared along with the removal. If it stayed at 0 after the first of two files
  // was removed, the viewer would show the second file, which has moved into that place.
  const remove = () => {
    if (viewed && viewedIndex !== undefined) onRemoveFile(viewedIndex, viewed);
    close();
  };

  // The index in the key keeps two picks of the same uri apart.
  const tiles = files.map((file, index) => ({
    ...toShownDocument(file),
    key: `${file.uri}-${index}`,
    testID: `${isPhoto(file) ? 'image' : 'pdf'}-tile-${index}`,
    accessibilityLabel: `View ${file.name || 'document'}`,
    onPress: () => setViewedIndex(index),
  }));

  // With a maximum of 2, one file still leaves the add tile in place; at two files the footer is
  // false and nothing is drawn.
  return (
    <>
      <DocumentTileStrip tiles={tiles} footer={files.length < maximumUploads && <AddMoreTile onPress={onAddMore} />} />
      <PickedFileViewer file={viewed} onClose={close} onRemove={remove} />
    </>
  );
}

/**
 * Whatever is not a photo counts as a PDF, including a file whose mimeType is null.
 */
const toShownDocument = (file: PickedMedia): ShownDocument => ({
  source: { uri: file.uri },
  isPdf: !isPhoto(file),
  label: file.name,
});

function AddMoreTile({ onPress }: { onPress: () => void }) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel="Add another document"
      testID="add-more-tile"
      onPress={onPress}
      style={[tileStyle, styles.addMore]}
    >
      <AddPhotoCameraIcon size={32} color={theme.colors.curavoTeal} />
    </TouchableOpacity>
  );
}

interface PickedFileViewerProps {
  file: PickedMedia | undefined;
  onClose: () => void;
  onRemove: () => void;
}

/**
 * Without a file the document is undefined, and that keeps the sheet closed.
 */
function PickedFileViewer({ file, onClose, onRemove }: PickedFileViewerProps) {
  return (
    <UploadedDocumentModal
      document={file && toShownDocument(file)}
      onClose={onClose}
      primaryButton={{ title: 'Done', onPress: onClose }}
      secondaryButton={{ title: 'Remove', onPress: onRemove }}
    />
  );
}

const styles = StyleSheet.create({ addMore: { alignItems: 'center', justifyContent: 'center' } });
