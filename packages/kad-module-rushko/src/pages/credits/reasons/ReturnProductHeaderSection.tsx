/*
 * Draws the head of a page about one product: its picture beside its name and delivered quantity,
 * closed off by a line below. Everything comes in through the props, and it keeps no state.
 */
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { SCREEN_WIDTH } from '../../../ui/screenSize';
import { ProductPicture } from '../ui/ProductPicture';

const { colors } = theme;

interface ReturnProductHeaderSectionProps {
  /** `quantity` is what was delivered, not what goes back. */
  product: { imageId?: string | null; name?: string; quantity?: number };
}

/**
 * A screen narrower than 360 gets a picture of 72 instead of 120, which leaves more room for the
 * texts. A missing quantity shows as "Qty: 0", while a missing name is passed on as undefined.
 */
export function ReturnProductHeaderSection({ product: { imageId, name, quantity } }: ReturnProductHeaderSectionProps) {
  return (
    <View style={styles.header}>
      <ProductPicture imageId={imageId} size={SCREEN_WIDTH < 360 ? 72 : 120} />
      <View style={styles.texts}>
        <CustomText value={name} style={styles.name} />
        <CustomText value={`Qty: ${quantity ?? 0}`} style={styles.quantity} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    borderBottomWidth: 1,
    borderColor: colors.skyBase,
  },
  texts: { flex: 1, gap: 4 },
  name: { fontFamily: Fonts.OpenSansBold700, fontSize: 18, color: colors.charcoalbase },
  quantity: { fontFamily: Fonts.OpenSansRegular400, fontSize: 14, color: colors.greyLight },
});
