/**
 * Limits the pictures of an order card and words its count.
 */
export const MAX_PRODUCT_IMAGES = 5;

export function getImageUrisToShow(imageUris?: string[]): string[] {
  return imageUris?.slice(0, MAX_PRODUCT_IMAGES) ?? [];
}

/**
 * 1 gives "1 Item", 0 gives "0 Items".
 */
export function getItemLabel(count: number): string {
  return `${count} ${count === 1 ? 'Item' : 'Items'}`;
}
