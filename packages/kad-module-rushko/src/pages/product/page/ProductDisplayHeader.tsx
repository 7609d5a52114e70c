/*
 * Draws the top bar of the product page, with buttons to go back, to favourite and to share.
 * Closing and the favourite press are left to the parent through callbacks, while sharing is
 * handled here by building a text from the product. The heart takes its state from the store and
 * not from props, so it follows a change of the favourites while the page is open.
 */
import { shareText } from 'kad-engine';
import { theme } from 'kad-ui-library';
import { StyleSheet, TouchableOpacity, type TouchableOpacityProps, View } from 'react-native';
import { LoveIconOutlineAndFilled } from '../../../icons/cardIcons';
import { BackArrowIcon } from '../../../icons/kitIcons';
import type { Product } from '../../../shop/catalogue/product';
import { useDelivery } from '../../../store';
import { ShareIcon } from '../icons';
import { getShareMessage } from './shareMessage';

const { colors } = theme;

interface ProductDisplayHeaderProps {
  product: Product;
  onClose: () => void;
  onFavourite: () => void;
}

export function ProductDisplayHeader({ product, onClose, onFavourite }: ProductDisplayHeaderProps) {
  // Without a list of favourites this is undefined, which counts as not saved.
  const isFavourite = useDelivery(({ user }) => user.userFavourites?.includes(product.id));
  const heartColor = isFavourite ? colors.brindleTeal : undefined;
  return (
    <View testID="pdp-modal-header" style={styles.header}>
      <Action accessibilityLabel="Back" testID="pdp-back-button" onPress={onClose} style={styles.back}>
        <BackArrowIcon />
      </Action>
      <Action
        accessibilityLabel={isFavourite ? 'Saved for later, change' : 'Save for later or add to a list'}
        testID="pdp-favourite-button"
        onPress={onFavourite}
      >
        <LoveIconOutlineAndFilled strokeColor={heartColor} fillColor={heartColor} />
      </Action>
      <Action
        accessibilityLabel="Share"
        testID="pdp-share-button"
        onPress={() => shareText({ message: getShareMessage(product) })}
      >
        <ShareIcon size={50} color={colors.charcoalbase} />
      </Action>
    </View>
  );
}

/**
 * `style` is taken out so that it can be laid over the shared one: the back button moves its icon
 * to the left edge but keeps the 48 by 48 touch area.
 */
function Action({ style, ...button }: TouchableOpacityProps) {
  return <TouchableOpacity {...button} accessibilityRole="button" style={[styles.action, style]} />;
}

const styles = StyleSheet.create({
  header: { height: 65, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  action: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  back: { alignItems: 'flex-start', marginRight: 'auto' },
});
