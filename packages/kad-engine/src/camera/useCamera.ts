import { imagePicker } from 'kad-platform/image-picker';
import type { PickerOptions } from 'kad-platform/image-picker/types';
import { useEffect, useRef } from 'react';
import { err, type Outcome, ok } from '../outcome';
import { CameraError, isPermissionError, normalisePickerError } from './CameraError';
import {
  buildPickerOptions,
  type CameraConfig,
  type CropConfig,
  cropOptions,
  DEFAULT_CAMERA_CONFIG,
} from './pickerOptions';
import { type CameraResult, mapToResult, processPickerResponse, validateFileSize } from './pickerResponse';
import { checkAndRequestPermission, type PermissionKind } from './useCameraPermission';

export interface CameraCallbacks {
  onPermissionDenied?: (error: CameraError) => void;
  onError?: (error: CameraError) => void;
}

/** Photos from the camera or the library. Nothing here throws; one thing happens at a time. */
export function useCamera(options: CameraConfig = {}, callbacks: CameraCallbacks = {}) {
  const config = { ...DEFAULT_CAMERA_CONFIG, ...options };
  const maxFileSizeMB = options.maxFileSizeMB ?? DEFAULT_CAMERA_CONFIG.maxFileSizeMB;
  const isBusy = useRef(false);
  const latestCallbacks = useRef(callbacks);
  useEffect(() => {
    latestCallbacks.current = callbacks;
  });

  const report = (error: CameraError) => {
    const { onPermissionDenied, onError } = latestCallbacks.current;
    if (isPermissionError(error)) onPermissionDenied?.(error);
    else onError?.(error);
  };

  const runExclusively = async <Result>(operation: () => Promise<Result>): Promise<Outcome<Result, CameraError>> => {
    if (isBusy.current) return err(new CameraError('IN_PROGRESS', 'A camera operation is already in progress.'));
    isBusy.current = true;
    const outcome = await operation().then(ok, (thrown) => err(normalisePickerError(thrown)));
    isBusy.current = false;
    if (!outcome.ok) report(outcome.error);
    return outcome;
  };

  const pick = (kind: PermissionKind, forThisCall?: PickerOptions) =>
    runExclusively(async (): Promise<CameraResult[]> => {
      await ensurePermission(kind);
      const pickerOptions = buildPickerOptions(config, forThisCall);
      const checked = processPickerResponse({
        response: await (kind === 'camera'
          ? imagePicker.openCamera(pickerOptions)
          : imagePicker.openLibrary(pickerOptions)),
        maxFileSizeMB,
        strict: !config.multiple || config.strict,
        onFailures: (error) => latestCallbacks.current.onError?.(error),
      });
      if (!checked.ok) throw checked.error;
      return checked.value.results;
    });

  const cropImage = (path: string, crop?: Partial<CropConfig>) =>
    runExclusively(async (): Promise<CameraResult> => {
      const { includeBase64, compressImageMaxWidth, compressImageMaxHeight, compressImageQuality } = config;
      const image = await imagePicker.openCropper(path, {
        includeBase64,
        compressImageMaxWidth,
        compressImageMaxHeight,
        compressImageQuality,
        ...cropOptions({ ...config.cropConfig, ...crop }),
        mediaType: 'photo',
      });
      const error = validateFileSize(image, maxFileSizeMB);
      if (error) throw error;
      return mapToResult(image);
    });

  return {
    takePhoto: (forThisCall?: PickerOptions) => pick('camera', forThisCall),
    selectFromLibrary: (forThisCall?: PickerOptions) => pick('media', forThisCall),
    cropImage,
    cleanTempFiles: () => imagePicker.clean(),
  };
}

async function ensurePermission(kind: PermissionKind) {
  const permission = await checkAndRequestPermission(kind);
  if (permission === 'granted' || permission === 'limited') return;
  throw permission === 'blocked'
    ? new CameraError('PERMISSION_BLOCKED', `${kind} permission is blocked. Redirect the user to OS settings.`)
    : new CameraError('PERMISSION_DENIED', `${kind} permission was denied.`);
}
