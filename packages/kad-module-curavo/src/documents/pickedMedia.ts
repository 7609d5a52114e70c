/** A photo or PDF on the phone that has not been uploaded yet. */
export interface PickedMedia {
  uri: string;
  name: string | null;
  mimeType: string | null;
  /** Bytes. */
  size: number | null;
  /** Photos only, as are `width` and `height`. */
  base64?: string | null;
  width?: number;
  height?: number;
}

interface Photo extends Pick<PickedMedia, 'size' | 'base64' | 'width' | 'height'> {
  path: string;
  filename?: string;
  mime: string;
}

export const cameraResultToPickedMedia = ({ path, filename, mime, ...photo }: Photo): PickedMedia => ({
  uri: path,
  name: filename ?? null,
  mimeType: mime,
  ...photo,
});

export const isPhoto = ({ mimeType }: PickedMedia) => mimeType?.includes('image') ?? false;

/** As many of the new items as there is room for, the earliest first. Without `maxFiles` there is no limit. */
export function capNewItems<Item>(heldCount: number, newItems: Item[], maxFiles?: number): Item[] {
  return maxFiles ? newItems.slice(0, Math.max(maxFiles - heldCount, 0)) : newItems;
}
