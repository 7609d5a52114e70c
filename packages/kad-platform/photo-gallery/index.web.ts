import { download } from '../sharing/download.web';

/** A browser has no gallery: the picture goes to the customer's downloads. */
export async function saveToGallery(name: string, bytes: string, encoding: 'base64' | 'utf8'): Promise<void> {
  const type = name.endsWith('.png') ? 'image/png' : 'image/jpeg';
  const content = encoding === 'base64' ? `base64,${bytes}` : `,${encodeURIComponent(bytes)}`;
  download(`data:${type};${content}`, name);
}
