import type { ClaimReason, ProductPhoto } from 'kad-contracts/claims';
import type { SelectedReturnItem } from '../selection';

/** The form's values for one product. */
export interface Answer {
  reason?: ClaimReason;
  photos: ProductPhoto[];
  note: string;
}

/** A reason that requires a picture requires a note too. */
export const isComplete = ({ reason, photos, note }: Answer) =>
  !!reason && (!reason.pictureRequired || (photos.length > 0 && note.trim() !== ''));

export const withAnswer = (item: SelectedReturnItem, { reason, photos, note }: Answer): SelectedReturnItem => ({
  ...item,
  selectedReason: reason,
  damagedProductImages: reason?.pictureRequired ? photos : [],
  additionalNotes: note,
  skip: false,
});

/** A reason and photos that were saved earlier stay on the item. */
export const skipped = (item: SelectedReturnItem, { note }: Answer): SelectedReturnItem => ({
  ...item,
  additionalNotes: note,
  skip: true,
});
