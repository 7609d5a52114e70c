/*
 * Draws pictures of products as a horizontal row of square thumbnails, asking for each file with
 * `?thumbnail`.
 */
import { Image } from 'expo-image';
import { theme } from 'kad-ui-library';
import { ScrollView, StyleSheet } from 'react-native';
import { getImageURIFromFileId } from './images';

interface PicturedProduct {
  imageId?: string | null;
}

/** A strip of thumbnails for a few products of an order. */
export function ProductImageList({ products = [] }: { products?: (PicturedProduct | null | undefined)[] }) {
  // Entries may be null or repeated, so the position is the key, not an id.
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
      {products.map((product, position) => (
        <ProductImageListItem key={position} product={product} />
      ))}
    </ScrollView>
  );
}

export function ProductImageListItem({ product, size = 50 }: { product?: PicturedProduct | null; size?: number }) {
  // Draws nothing at all, not even a blank square, so the other thumbnails close up.
  if (!product?.imageId) return null;
  // With `contain` the whole picture fits inside the square instead of being cropped.
  return (
    <Image
      accessibilityLabel=""
      source={{ uri: `${getImageURIFromFileId(product.imageId)}?thumbnail` }}
      contentFit="contain"
      style={[styles.thumbnail, { width: size, height: size }]}
    />
  );
}

const styles = StyleSheet.create({
  strip: { paddingRight: theme.padding },
  thumbnail: { marginRight: 10 },
});
