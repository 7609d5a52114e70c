import type { PickedImage, PickerOptions } from './types';

/** One picture after another: each takes some fifty megabytes of memory until it is scaled. */
export async function prepareAll<Source>(
  chosen: Source[],
  options: PickerOptions,
  prepare: (source: Source) => Promise<PickedImage>,
): Promise<PickedImage[]> {
  if (chosen.length === 0) throw new Error('The customer cancelled the choice');
  checkCount(chosen.length, options);
  const pictures: PickedImage[] = [];
  for (const source of chosen) pictures.push(await prepare(source));
  return pictures;
}

export function checkCount(
  count: number,
  { multiple, minFiles = 0, maxFiles = Number.POSITIVE_INFINITY }: PickerOptions,
) {
  if (!multiple) return;
  if (count < minFiles) throw new Error(`Choose at least ${minFiles} photos.`);
  if (count > maxFiles) throw new Error(`Choose at most ${maxFiles} photos.`);
}

/** "IMG_1.HEIC" and "list.png" are written as JPEG too, and services go by the file extension. */
export const jpegName = (name?: string | null) => name?.replace(/\.(?!jpe?g$)[^.]*$/i, '.jpg') || undefined;
