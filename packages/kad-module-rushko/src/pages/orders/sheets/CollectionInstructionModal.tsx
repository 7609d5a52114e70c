import { useState } from 'react';
import { NoteSheet, type SheetProps } from './NoteSheet';

interface CollectionInstructionModalProps extends SheetProps {
  collectionNote?: string | null;
  /** The caller saves the note, and closes the sheet when that has worked. */
  onUpdateComplete?: (note: string) => void;
}

export function CollectionInstructionModal({
  collectionNote,
  onUpdateComplete,
  ...sheet
}: CollectionInstructionModalProps) {
  const [note, setNote] = useState(collectionNote ?? '');
  return (
    <NoteSheet
      {...sheet}
      heading={note ? 'UPDATE COLLECTION NOTE' : 'ADD COLLECTION NOTE'}
      label="Collection Note"
      text={note}
      onChangeText={setNote}
      onUpdate={() => onUpdateComplete?.(note)}
    />
  );
}
