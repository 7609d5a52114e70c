import { generateTestId, useCamera, useSettings, whenScreenIsFree } from 'kad-engine';
import { FileUploadModal } from 'kad-ui-library';

interface PhotoSheetProps {
  isVisible: boolean;
  onClose: () => void;
  onPick: (base64: string, contentType: string) => void;
}

const PORTRAIT = {
  includeBase64: true,
  cropping: true,
  cropConfig: { width: 300, height: 400, circleOverlay: true },
  compressImageMaxWidth: 300,
  compressImageMaxHeight: 400,
};

export function PhotoSheet({ isVisible, onClose, onPick }: PhotoSheetProps) {
  const { openAppSettings } = useSettings();
  const { takePhoto, selectFromLibrary } = useCamera(PORTRAIT, {
    onPermissionDenied: () =>
      openAppSettings({
        title: 'Camera Access Denied',
        message: 'In order to take a photo, please allow the Rushko app access to your camera.',
        primaryActionText: 'Open Settings',
        secondaryActionText: 'Cancel',
      }),
  });

  async function pickWith(picker: typeof takePhoto) {
    const outcome = await picker();
    const photo = outcome.ok ? outcome.value[0] : undefined;
    if (photo?.base64) onPick(photo.base64, photo.mime);
  }

  // A phone loses a picker or a permission dialog that opens while the sheet slides away.
  function closeThenPick(picker: typeof takePhoto) {
    onClose();
    whenScreenIsFree(() => pickWith(picker));
  }

  return (
    <FileUploadModal
      isVisible={isVisible}
      title="Upload Profile Photo"
      testID={generateTestId('profile-photo-file-upload-modal')}
      onClose={onClose}
      onTakePhoto={() => closeThenPick(takePhoto)}
      onChoosePhoto={() => closeThenPick(selectFromLibrary)}
    />
  );
}
