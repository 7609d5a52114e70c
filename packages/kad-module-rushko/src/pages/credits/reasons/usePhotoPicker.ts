/*
 * Opens the camera or the photo library and hands a usable photo to the owner. A requested source
 * waits in state until the screen is free, and then an effect starts the pick. The outcome is a
 * photo, an offer to try again or a way to the app settings. Trying again sets the same state, so
 * it waits for its own dialog to go in the same way.
 */
import type { ProductPhoto } from 'kad-contracts/claims';
import { ask, isPermissionError, useCamera, useSettings, whenScreenIsFree } from 'kad-engine';
import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { getPermissionBlockedContent } from '../../lists/getPermissionBlockedContent';

/**
 * In megabytes. The message for a file that is too large spells out the 5 as well, so the two must
 * change together.
 */
const MAXIMUM_IMAGE_FILE_UPLOAD_SIZE = 5;

type Source = 'camera' | 'library';

const CAMERA_SETTINGS = {
  includeBase64: true,
  compressImageMaxWidth: 800,
  compressImageMaxHeight: 800,
  maxFileSizeMB: MAXIMUM_IMAGE_FILE_UPLOAD_SIZE,
};

/**
 * Returns the function that opens a source, once the sheet or dialog that asked for it has gone: a phone loses a picker
 * that opens while a window slides away.
 */
export function usePhotoPicker(onPhoto: (photo: ProductPhoto) => void) {
  const { takePhoto, selectFromLibrary } = useCamera(CAMERA_SETTINGS);
  const { openAppSettings } = useSettings();
  const [pendingSource, setPendingSource] = useState<Source>();

  // The owner's photos may change while the picker is open.
  const latestOnPhoto = useRef(onPhoto);
  useLayoutEffect(() => {
    latestOnPhoto.current = onPhoto;
  });

  const pick = useEffectEvent(async (source: Source) => {
    // Cleared before the picker opens, so that asking for the same source again is a change of
    // state; otherwise the effect would not run a second time.
    setPendingSource(undefined);
    const outcome = await (source === 'camera' ? takePhoto() : selectFromLibrary());
    const offerAgain = (title: string, message: string, button: string) =>
      ask({ title, message, primary: [button, () => setPendingSource(source)], secondary: ['Cancel'] });

    // A failure that is neither about size nor permission, such as a cancelled choice, matches no
    // branch and ends silently.
    if (outcome.ok) {
      const [file] = outcome.value;
      if (file?.base64 && file.mime) latestOnPhoto.current({ image: file.base64, fileType: file.mime });
      else offerAgain('Something Went Wrong', 'We could not process the file you selected.', 'Try Again');
    } else if (outcome.error.code === 'FILE_TOO_LARGE') {
      offerAgain('File Too Large', 'Your file size exceeds the 5 MB limit.', 'Retake');
    } else if (isPermissionError(outcome.error)) {
      const texts = getPermissionBlockedContent(outcome.error);
      openAppSettings({ ...texts, primaryActionText: 'Open Settings', secondaryActionText: 'Cancel' });
    }
  });

  useEffect(() => {
    if (!pendingSource) return;
    // The returned value serves as the effect's cleanup, which React runs when the source changes
    // or the owner unmounts.
    return whenScreenIsFree(() => pick(pendingSource));
  }, [pendingSource]);

  return setPendingSource;
}
