/*
 * Fetches an image from the camera or the photo library and holds the chosen one in state, next to
 * the flag that shows the modal. Both sources run through `pick`, which waits for the outcome,
 * closes the modal, and then either stores the image or offers the app settings.
 */
import { isPermissionError, useCamera, useSettings } from 'kad-engine';
import { useState } from 'react';

const PICKER_SETTINGS = {
  includeBase64: true,
  compressImageMaxWidth: 1024,
  compressImageMaxHeight: 1024,
  compressImageQuality: 0.7,
  maxFileSizeMB: 5,
  cropping: false,
};

export interface NimbiChatImage {
  base64: string;
  mime: string;
  uri: string;
}

/** The one photo that goes with the next question. Of all failures only a refused permission is told. */
export function useNimbiChatImagePicker() {
  const camera = useCamera(PICKER_SETTINGS);
  const { openAppSettings } = useSettings();
  const [selectedImage, setSelectedImage] = useState<NimbiChatImage>();
  const [isModalVisible, setIsModalVisible] = useState(false);

  async function pick(open: typeof camera.takePhoto, title: string, source: string) {
    const outcome = await open();
    // Closes on success and failure alike, but not before the picker has returned.
    setIsModalVisible(false);
    if (outcome.ok) {
      const [image] = outcome.value;
      // An empty list or an image without base64 leaves the earlier selection as it was; a usable
      // one replaces it.
      if (image?.base64) setSelectedImage({ base64: image.base64, mime: image.mime, uri: image.path });
    } else if (isPermissionError(outcome.error)) {
      openAppSettings({
        title,
        message: `Nimbi needs access to your ${source} to attach images. Please enable it in Settings.`,
        primaryActionText: 'Open Settings',
        secondaryActionText: 'Cancel',
      });
    }
  }

  return {
    selectedImage,
    isModalVisible,
    showModal: () => setIsModalVisible(true),
    hideModal: () => setIsModalVisible(false),
    takePhoto: () => pick(camera.takePhoto, 'Camera Access', 'camera'),
    selectFromLibrary: () => pick(camera.selectFromLibrary, 'Photo Library Access', 'photo library'),
    clearImage: () => setSelectedImage(undefined),
  };
}
