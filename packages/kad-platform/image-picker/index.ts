import { deleteAsync, getInfoAsync } from 'expo-file-system/legacy';
import type { ImageManipulator as Manipulator } from 'expo-image-manipulator/build/ImageManipulator.types';
import * as Picker from 'expo-image-picker';
import { permissionState } from '../permission';
import { frameOf } from './frame';
import { jpegName, prepareAll } from './prepareAll';
import type { ImagePicker, PickedImage, PickerOptions } from './types';

const written = new Set<string>();

export const imagePicker: ImagePicker = {
  checkCameraPermission: async () => permissionState(await Picker.getCameraPermissionsAsync()),
  requestCameraPermission: async () => permissionState(await Picker.requestCameraPermissionsAsync()),
  openCamera: (options) => pick(Picker.launchCameraAsync, { ...options, multiple: false }),
  openLibrary: (options) => pick(Picker.launchImageLibraryAsync, options),
  openCropper: (path, options) => prepare(path, { ...options, cropping: true }),
  clean: async () => {
    const paths = [...written];
    written.clear();
    await Promise.all(paths.map((path) => deleteAsync(path, { idempotent: true })));
  },
};

function pickerOptions(options: PickerOptions): Picker.ImagePickerOptions {
  const { cropping, width, height, freeStyleCropEnabled } = options;
  return {
    mediaTypes: ['images'],
    cameraType: options.useFrontCamera ? Picker.CameraType.front : Picker.CameraType.back,
    allowsEditing: cropping && !options.multiple,
    aspect: width && height && !freeStyleCropEnabled ? [width, height] : undefined,
    shape: options.cropperCircleOverlay ? 'oval' : 'rectangle',
    allowsMultipleSelection: options.multiple,
    selectionLimit: options.maxFiles ?? 0,
    // Compressed once, when it is scaled.
    quality: 1,
  };
}

async function pick(launch: typeof Picker.launchCameraAsync, options: PickerOptions) {
  const { assets } = await launch(pickerOptions(options));
  return prepareAll(assets ?? [], options, async ({ uri, fileName }) => {
    const picture = await prepare(uri, options, fileName);
    // The picker's full-size copy is no longer needed.
    await deleteAsync(uri, { idempotent: true });
    return picture;
  });
}

async function prepare(uri: string, options: PickerOptions, fileName?: string | null): Promise<PickedImage> {
  const { ImageManipulator, SaveFormat } = await import('expo-image-manipulator');
  // The library's browser types, which check this file too, declare the instance as its class.
  const manipulator = ImageManipulator as unknown as Manipulator;
  // Turned upright first: the picker gives the size of the picture as it was stored.
  const picture = await manipulator.manipulate(uri).renderAsync();
  const { crop, size } = frameOf(picture, options);
  const framed = await manipulator.manipulate(picture).crop(crop).resize(size).renderAsync();
  const saved = await framed.saveAsync({
    format: SaveFormat.JPEG,
    compress: options.compressImageQuality,
    base64: options.includeBase64,
  });
  written.add(saved.uri);
  const info = await getInfoAsync(saved.uri);
  return {
    path: saved.uri,
    data: saved.base64 ?? null,
    mime: 'image/jpeg',
    size: info.exists ? info.size : 0,
    width: saved.width,
    height: saved.height,
    filename: jpegName(fileName),
  };
}
