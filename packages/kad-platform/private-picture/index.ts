import type { PictureSource } from './types';

/** The source for an image view. A phone's image views share one request for a picture by themselves. */
export const usePrivatePicture = (source: PictureSource | undefined) => source;
