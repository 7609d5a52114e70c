/*
 * Shows the picture of a purchase in a square of the given size, or a biller icon on a coloured
 * square when the image id gives no address.
 */
import { Image } from 'expo-image';
import { theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { getImageURIFromFileId } from '../../../shop/catalogue/images';
import { BillerIcon } from '../icons';

/** A bill has no picture. */
export function PurchasePicture({ imageId, size }: { imageId?: string; size: number }) {
  const uri = getImageURIFromFileId(imageId);
  const frame = [styles.frame, { width: size, height: size }];
  // The recycling key lets expo-image clear the old picture when a list reuses this view for
  // another address.
  if (uri) {
    return (
      <Image testID="digital-delivery-image" accessibilityLabel="" source={{ uri }} recyclingKey={uri} style={frame} />
    );
  }
  return (
    <View testID="digital-delivery-fallback" style={[frame, styles.fallback]}>
      <BillerIcon color={theme.colors.charcoalbase} />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { borderRadius: theme.borderRadius / 2 },
  fallback: { alignItems: 'center', justifyContent: 'center', backgroundColor: theme.colors.skyLight },
});
