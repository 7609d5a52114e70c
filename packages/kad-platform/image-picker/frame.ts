import type { PickerOptions } from './types';

interface Size {
  width: number;
  height: number;
}

export interface Frame {
  /** The part of the picture that is kept. */
  crop: Size & { originX: number; originY: number };
  /** What it is scaled to; never larger than it was. */
  size: Size;
}

/** What is kept of a picture and how large it gets. */
export function frameOf(picture: Size, options: PickerOptions): Frame {
  const kept = options.cropping && !options.freeStyleCropEnabled ? proportioned(picture, options) : picture;
  const scale = Math.min(
    1,
    (options.compressImageMaxWidth || kept.width) / kept.width,
    (options.compressImageMaxHeight || kept.height) / kept.height,
  );
  return {
    crop: {
      // A browser's bitmap inherits its size: spreading it would copy nothing.
      width: kept.width,
      height: kept.height,
      originX: Math.round((picture.width - kept.width) / 2),
      originY: Math.round((picture.height - kept.height) / 2),
    },
    size: { width: Math.round(kept.width * scale), height: Math.round(kept.height * scale) },
  };
}

/** The largest part with the wanted proportions. */
function proportioned({ width, height }: Size, wanted: PickerOptions): Size {
  if (!wanted.width || !wanted.height) return { width, height };
  const proportion = wanted.width / wanted.height;
  return width / height > proportion
    ? { width: Math.round(height * proportion), height }
    : { width, height: Math.round(width / proportion) };
}
