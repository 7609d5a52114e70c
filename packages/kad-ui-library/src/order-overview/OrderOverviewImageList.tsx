/*
 * Lays out order pictures in a row that scrolls sideways, drawing each address through
 * `ProductImage`.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { ProductImage } from '../product-card/ProductImage';
import { theme } from '../theme';

/**
 * The key joins the address with its place, because the same address may occur twice and keys must
 * differ among siblings.
 */
export function OrderOverviewImageList({
  imageUris,
  testID = 'product-image-list',
}: {
  imageUris: string[];
  testID?: string;
}) {
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      testID={testID}
      contentContainerStyle={styles.pictures}
    >
      {imageUris.map((imageUri, place) => (
        <OrderOverviewImageListItem key={`${imageUri}-${place}`} imageUri={imageUri} size={48} />
      ))}
    </ScrollView>
  );
}

/**
 * A missing or empty address leaves no gap, since the margin belongs to the picture itself.
 */
export function OrderOverviewImageListItem({ imageUri, size = 48 }: { imageUri?: string; size?: number }) {
  if (!imageUri) return null;
  return <ProductImage source={{ uri: imageUri }} style={[styles.picture, { width: size, height: size }]} />;
}

const styles = StyleSheet.create({
  pictures: { paddingRight: theme.padding },
  picture: { marginRight: 16 },
});
