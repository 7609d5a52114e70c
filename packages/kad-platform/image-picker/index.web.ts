import { files } from '../files';
import { chooseFiles } from '../files/chooseFiles.web';
import { frameOf } from './frame';
import { jpegName, prepareAll } from './prepareAll';
import type { ImagePicker, PickedImage, PickerOptions } from './types';

const written = new Set<string>();

/** The browser's file dialog asks for no permission, and opens the camera on a phone. */
export const imagePicker: ImagePicker = {
  checkCameraPermission: async () => 'granted',
  requestCameraPermission: async () => 'granted',
  openCamera: (options) => pick({ ...options, multiple: false }, options.useFrontCamera ? 'user' : 'environment'),
  openLibrary: (options) => pick(options),
  openCropper: async (path, options) => prepare(await (await fetch(path)).blob(), { ...options, cropping: true }),
  clean: async () => {
    for (const path of written) URL.revokeObjectURL(path);
    written.clear();
  },
};

async function pick(options: PickerOptions, capture?: 'user' | 'environment') {
  const chosen = await chooseFiles({ accept: 'image/*', multiple: options.multiple, capture });
  return prepareAll(chosen, options, (file) => prepare(file, options, file.name));
}

async function prepare(source: Blob, options: PickerOptions, filename?: string): Promise<PickedImage> {
  const picture = await createImageBitmap(source);
  const { crop, size } = frameOf(picture, options);
  const canvas = new OffscreenCanvas(size.width, size.height);
  const context = canvas.getContext('2d');
  if (!context) throw new Error('The picture could not be drawn');
  // A transparent picture would turn black.
  context.fillStyle = '#fff';
  context.fillRect(0, 0, size.width, size.height);
  context.drawImage(picture, crop.originX, crop.originY, crop.width, crop.height, 0, 0, size.width, size.height);
  picture.close();
  const blob = await canvas.convertToBlob({ type: 'image/jpeg', quality: options.compressImageQuality });
  const path = URL.createObjectURL(blob);
  written.add(path);
  const data = options.includeBase64 ? await files.readBase64(path) : null;
  return { path, data, mime: blob.type, size: blob.size, ...size, filename: jpegName(filename) };
}
