/*
 * Lays out up to five product pictures in a row of fixed height. Tiles that are too many for the
 * width wrap to a second line, which the height and the hidden overflow cut off.
 */
import { StyleSheet, View } from 'react-native';
import { ProductPicture } from '../../credits/ui/ProductPicture';

const MOST_IMAGES = 5;

interface ReturnOrderItemsProps {
  /** Image ids. */
  orderItems?: (string | undefined)[];
  compact?: boolean;
  testID?: string;
}

/** A strip of the first products' pictures. One that does not fit is left out. */
export function ReturnOrderItems({ orderItems, compact, testID }: ReturnOrderItemsProps) {
  // Strip and tiles share this height, so a wrapped tile starts at the lower edge and no part of
  // it shows.
  const height = compact ? 50 : 80;
  return (
    <View style={[styles.strip, { height }]}>
      {orderItems?.slice(0, MOST_IMAGES).map((imageId, position) => (
        <View key={position} testID={testID} style={[{ height }, !compact && styles.centred]}>
          <ProductPicture imageId={imageId} size={30} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 14, overflow: 'hidden' },
  centred: { justifyContent: 'center' },
});
