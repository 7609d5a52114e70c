import type { PickerOptions } from 'kad-platform/image-picker/types';

export interface CropConfig {
  /** Pixels of the picture that is left. */
  width: number;
  height: number;
  /** Shows a round mask over the picture. */
  circleOverlay?: boolean;
  /** Lets the customer change the proportions. */
  freeStyleCropEnabled?: boolean;
}

export interface CameraConfig {
  includeBase64?: boolean;
  compressImageMaxWidth?: number;
  compressImageMaxHeight?: number;
  compressImageQuality?: number;
  /** Of each picture. */
  maxFileSizeMB?: number;
  cropping?: boolean;
  useFrontCamera?: boolean;
  multiple?: boolean;
  /** Off: of several pictures, only those that are too large are left out. */
  strict?: boolean;
  cropConfig?: CropConfig;
  minFiles?: number;
  maxFiles?: number;
}

export const DEFAULT_CAMERA_CONFIG = {
  includeBase64: true,
  compressImageMaxWidth: 800,
  compressImageMaxHeight: 800,
  compressImageQuality: 0.8,
  maxFileSizeMB: 5,
  cropping: false,
  useFrontCamera: false,
  multiple: false,
  strict: true,
} satisfies CameraConfig;

export function buildPickerOptions(config: CameraConfig, forThisCall?: PickerOptions): PickerOptions {
  const { cropConfig, multiple, minFiles, maxFiles, ...options } = config;
  return {
    ...options,
    ...(config.cropping && cropOptions(cropConfig)),
    ...(multiple && { multiple, minFiles, maxFiles }),
    ...forThisCall,
    mediaType: 'photo',
  };
}

export const cropOptions = (crop: Partial<CropConfig> = {}): PickerOptions => ({
  width: crop.width,
  height: crop.height,
  cropperCircleOverlay: crop.circleOverlay ?? false,
  freeStyleCropEnabled: crop.freeStyleCropEnabled ?? false,
});
