import { FileUploadModal, type FileUploadModalProps, PermissionsBlockedOverlay } from 'kad-ui-library';
import type { MediaPicker } from './usePharmacyMediaPicker';

export interface UploadSheetProps
  extends Pick<FileUploadModalProps, 'isVisible' | 'title' | 'subTitle' | 'onClose' | 'onRemovePhoto' | 'testID'> {
  picker: MediaPicker;
  photosOnly?: boolean;
}

/** The ways to add to a picker, and the overlay for a permission that the customer has refused for good. */
export function UploadSheet({ picker, photosOnly = false, ...sheet }: UploadSheetProps) {
  // The sheet stays until the pick is over: an iPhone opens no camera over a sheet that is sliding away.
  const closingAfter = (pick: () => Promise<void>) => () => pick().then(sheet.onClose);
  return (
    <>
      <FileUploadModal
        {...sheet}
        onTakePhoto={closingAfter(() => picker.onChoosePhoto('camera'))}
        onChoosePhoto={closingAfter(() => picker.onChoosePhoto('media'))}
        onChooseFile={photosOnly ? undefined : closingAfter(picker.onChooseFile)}
      />
      <PermissionsBlockedOverlay
        {...picker.permissionBlockedContent}
        isVisible={picker.showPermissionBlockedOverlay && !sheet.isVisible}
        closeOverlay={() => picker.setShowPermissionBlockedOverlay(false)}
      />
    </>
  );
}
