import { typeOf } from '../core/fileTypes';
import { newObjectId } from '../core/objectId';
import { refuse } from '../core/reply';
import type { Shop } from '../core/shop';

export interface ListPhoto {
  imageId: string;
  uploadId: string;
  type: string;
}

/** Gives the photo's `ImageId`. */
export function saveListPhoto({ state, uploads }: Shop, base64: string): string {
  const bytes = Buffer.from(base64, 'base64');
  const type = typeOf(bytes);
  if (!type?.startsWith('image/')) refuse(400, 'body.image: This is no picture');
  const imageId = newObjectId();
  state.lists.photos.push({ imageId, uploadId: uploads.save(bytes), type });
  return imageId;
}

/** The catalogue serves these to anyone, so no other upload may be found this way. */
export function readListPhoto({ state, uploads }: Shop, id: string) {
  const photo = state.lists.photos.find(({ imageId }) => imageId === id);
  const bytes = photo && uploads.read(photo.uploadId);
  return bytes && { type: photo.type, bytes };
}
