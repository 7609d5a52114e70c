/*
 * Gives a form one list of picked photos and PDFs and the functions that change it. Photos come
 * from the engine's camera hook and PDFs from its file hook; both kinds pass through add, which
 * applies the limit. Failures end in showPickFailure as a toast, except a blocked permission,
 * which sets the state for the overlay. Photo paths are also collected in a set, so that the files
 * can be removed on unmount.
 */
import { type CameraError, type FileError, FileTypes, showToast, ToastyType, useCamera, useFile } from 'kad-engine';
import { files } from 'kad-platform/files';
import { useEffect, useState } from 'react';
import { MAX_FILE_SIZE_MB } from '../constants';
import { cameraResultToPickedMedia, capNewItems, type PickedMedia } from './pickedMedia';

/** Pixels. At 800 the decimal point of "0.5 mg" on an A4 script can no longer be read. */
const DOCUMENT_SIDE = 2000;

export type MediaPicker = ReturnType<typeof usePharmacyMediaPicker>;

/** Holds picked photos and PDFs, and tells the customer of every failure. `replaces`: a pick drops what is held. */
export function usePharmacyMediaPicker(maxFiles = 1, replaces = false, longestSide = DOCUMENT_SIDE) {
  // With strict off, a pick that mixes good and refused files still yields the good ones.
  const limits = { maxFileSizeMB: MAX_FILE_SIZE_MB, multiple: maxFiles > 1, maxFiles, strict: false };
  const camera = useCamera({ ...limits, compressImageMaxWidth: longestSide, compressImageMaxHeight: longestSide });
  const documents = useFile({ ...limits, fileType: FileTypes.PDF });

  const [held, setHeld] = useState<PickedMedia[]>([]);
  const [showPermissionBlockedOverlay, setShowPermissionBlockedOverlay] = useState(false);
  const [permissionMessage, setPermissionMessage] = useState('');

  // No photo of a script or a patient stays in the phone's cache. The engine removes the PDFs' copies itself.
  const [photoPaths] = useState(() => new Set<string>());
  // The set is created once and stays the same object, so the cleanup runs on unmount and not
  // between renders. A file that cannot be removed is ignored.
  useEffect(
    () => () => {
      for (const path of photoPaths) files.remove(path).catch(() => {});
    },
    [photoPaths],
  );

  function add(items: PickedMedia[]) {
    // With one file held and a maximum of 2, a pick of two gives the message, and the update below
    // keeps only the first of them. A replacing pick starts from an empty list, so what is held
    // does not count against it.
    if (!replaces && held.length + items.length > maxFiles) showPickFailure('TOO_MANY_FILES', maxFiles);
    setHeld((current) => {
      const kept = replaces ? [] : current;
      return [...kept, ...capNewItems(kept.length, items, maxFiles)];
    });
  }

  async function onChoosePhoto(source: 'camera' | 'media') {
    const picked = await (source === 'camera' ? camera.takePhoto() : camera.selectFromLibrary());
    if (picked.ok) {
      // Paths are noted before the limit is applied, so a photo that add drops is removed from the
      // phone as well.
      for (const { path } of picked.value) photoPaths.add(path);
      return add(picked.value.map(cameraResultToPickedMedia));
    }
    // A blocked permission cannot be solved by trying again, so it opens the overlay instead of a
    // toast.
    if (picked.error.code !== 'PERMISSION_BLOCKED') return showPickFailure(picked.error.code, maxFiles);
    setPermissionMessage(picked.error.message);
    setShowPermissionBlockedOverlay(true);
  }

  async function onChooseFile() {
    const picked = await documents.pickFile();
    if (!picked.ok) return showPickFailure(picked.error.code, maxFiles);
    add(picked.value.results);
    // Comes after add, since a pick can succeed for some files and fail for others.
    if (picked.value.failures.length > 0) showPickFailure('FILE_TOO_LARGE', maxFiles);
  }

  function discardFile(index: number, item: PickedMedia) {
    // The index may come from an older list. Unless the same uri is still at that place, nothing
    // is removed and the customer sees the general error.
    if (held[index]?.uri !== item.uri) return showPickFailure('UNKNOWN', maxFiles);
    documents.removeFile(item.uri);
    setHeld(held.filter((_item, place) => place !== index));
  }

  function discardAllFiles() {
    for (const { uri } of held) documents.removeFile(uri);
    setHeld([]);
  }

  return {
    pickedFilesAndPhotos: held,
    onChoosePhoto,
    onChooseFile,
    discardFile,
    discardAllFiles,
    showPermissionBlockedOverlay,
    setShowPermissionBlockedOverlay,
    permissionBlockedContent: getImagePermissionBlockedContent(permissionMessage),
  };
}

/**
 * The word camera in the engine's message decides the text; any other message, including the
 * initial empty one, gives the gallery text.
 */
function getImagePermissionBlockedContent(message: string) {
  return message.includes('camera')
    ? {
        title: 'Camera Access Denied',
        body: 'In order to take a photo, please allow the Rushko app access to your camera.',
      }
    : {
        title: 'Gallery Access Denied',
        body: 'In order to choose a photo, please allow the Rushko app access to your gallery.',
      };
}

/**
 * Codes without a case of their own, such as the UNKNOWN from discardFile, get the general
 * message, which has a longer timer: 5000 instead of 3000.
 */
function showPickFailure(code: CameraError['code'] | FileError['code'], maxFiles: number) {
  const show = (type: ToastyType, message: string, toastyTimer = 3000) => {
    showToast({ type, message, toastyTimer });
  };
  switch (code) {
    case 'NO_RESULTS':
    case 'CANCELLED':
      return show(ToastyType.Warning, 'No files were selected.');
    case 'FILE_TOO_LARGE':
      return show(ToastyType.Info, `Please select files smaller than ${MAX_FILE_SIZE_MB}MB.`);
    case 'IN_PROGRESS':
      return show(ToastyType.Info, 'Please allow the current operation to complete.');
    case 'TOO_MANY_FILES':
      return show(ToastyType.Warning, `You can only upload a maximum of ${maxFiles} files.`);
    case 'UNSUPPORTED_FILE_TYPE':
      return show(ToastyType.Warning, 'We currently do not support the file you selected.');
    case 'PERMISSION_DENIED':
      return show(ToastyType.Info, 'We need access to complete this action. Please try again.');
    default:
      return show(ToastyType.Error, 'Something went wrong. We could not complete your request.', 5000);
  }
}
