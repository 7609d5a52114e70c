import { ScrollView, StyleSheet } from 'react-native';
import { toPixels } from '../length';
import { ProductImage } from '../product-card/ProductImage';
import { theme } from '../theme';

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
        <OrderOverviewImageListItem key={`${imageUri}-${place}`} imageUri={imageUri} size="48px" />
      ))}
    </ScrollView>
  );
}

export function OrderOverviewImageListItem({ imageUri, size = '48px' }: { imageUri?: string; size?: string }) {
  if (!imageUri) return null;
  const side = toPixels(size);
  return <ProductImage source={{ uri: imageUri }} style={[styles.picture, { width: side, height: side }]} />;
}

const styles = StyleSheet.create({
  pictures: { paddingRight: Number(theme.padding) },
  picture: { marginRight: 16 },
});
