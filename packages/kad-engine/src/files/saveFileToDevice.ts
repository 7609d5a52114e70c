import { getErrorMessage } from 'kad-platform/crash-reporting';
import { saveToGallery } from 'kad-platform/photo-gallery';
import { handleApiError, handleApiSuccess } from '../calls/results';
import { FileTypes } from '../constants';

export interface SaveFileToDeviceParams {
  /** A picture as a data address: "data:image/png;base64,…". */
  source: string;
  encoding: 'base64' | 'utf8';
  type: FileTypes;
}

/** Saves a picture among the phone's photos; other files are not saved. */
export async function saveFileToDevice({ source, encoding, type }: SaveFileToDeviceParams) {
  if (type !== FileTypes.Photo) return undefined;
  try {
    await saveToGallery(`${Date.now()}.png`, source.replace('data:image/png;base64,', ''), encoding);
    return handleApiSuccess('File has been saved successfully');
  } catch (error) {
    return handleApiError({ message: getErrorMessage(error) });
  }
}
