import type { PermissionState } from '../permission';

export interface PickerOptions {
  includeBase64?: boolean;
  compressImageMaxWidth?: number;
  compressImageMaxHeight?: number;
  /** From 0 to 1. */
  compressImageQuality?: number;
  useFrontCamera?: boolean;
  multiple?: boolean;
  minFiles?: number;
  maxFiles?: number;
  /** Lets the customer cut the picture, where the phone can; the result has the proportions of `width` and `height`. */
  cropping?: boolean;
  width?: number;
  height?: number;
  cropperCircleOverlay?: boolean;
  freeStyleCropEnabled?: boolean;
  mediaType?: 'photo';
}

export interface PickedImage {
  path: string;
  /** Base64 text, when it was asked for. */
  data?: string | null;
  mime: string;
  /** Bytes. */
  size: number;
  width: number;
  height: number;
  filename?: string;
}

/** Rejects with a message that holds "cancelled" when the customer chooses nothing. */
export interface ImagePicker {
  checkCameraPermission(): Promise<PermissionState>;
  requestCameraPermission(): Promise<PermissionState>;
  openCamera(options: PickerOptions): Promise<PickedImage[]>;
  openLibrary(options: PickerOptions): Promise<PickedImage[]>;
  openCropper(path: string, options: PickerOptions): Promise<PickedImage>;
  /** Deletes the pictures that this picker has written. */
  clean(): Promise<void>;
}
