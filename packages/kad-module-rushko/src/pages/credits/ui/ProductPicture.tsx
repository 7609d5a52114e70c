import { Image } from 'expo-image';
import type { OrderItem } from 'kad-contracts/orders';
import { ScrollView, StyleSheet } from 'react-native';
import { getImageURIFromFileId } from '../../../shop/catalogue/images';

const MOST_PICTURES = 5;

/** Keeps its size when the product has no picture. Screen readers skip it, as the name stands beside it. */
export function ProductPicture({ imageId, size }: { imageId?: string | null; size: number }) {
  return (
    <Image
      accessibilityLabel=""
      source={imageId ? { uri: getImageURIFromFileId(imageId) } : undefined}
      contentFit="contain"
      style={{ width: size, height: size }}
    />
  );
}

/** The first few items of a claim or an order, in a row. */
export function ItemPictures({ items, size }: { items: OrderItem[]; size: number }) {
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {items.slice(0, MOST_PICTURES).map(({ id, requestCreditProductInfo }) => (
        <ProductPicture key={id} imageId={requestCreditProductInfo?.imageId} size={size} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { gap: 4 },
});
