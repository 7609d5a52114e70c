import { useState } from 'react';
import type { UploadSheetProps } from '../../documents/UploadSheet';
import { usePharmacyMediaPicker } from '../../documents/usePharmacyMediaPicker';

/** Pixels. */
const PORTRAIT_SIDE = 800;

/** `photoModalProps` are for an `UploadSheet`. */
export function useProfilePhotoPicker() {
  const picker = usePharmacyMediaPicker(1, true, PORTRAIT_SIDE);
  const [isVisible, setIsVisible] = useState(false);
  const [pickedProfilePicture] = picker.pickedFilesAndPhotos;

  const onClose = () => setIsVisible(false);
  const removePhoto = () => {
    picker.discardAllFiles();
    onClose();
  };

  const photoModalProps: UploadSheetProps = {
    isVisible,
    title: 'Profile photo',
    picker,
    photosOnly: true,
    onClose,
    onRemovePhoto: pickedProfilePicture && removePhoto,
  };
  return { pickedProfilePicture, openPhotoModal: () => setIsVisible(true), photoModalProps };
}
