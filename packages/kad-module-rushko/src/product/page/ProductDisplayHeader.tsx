/*
 * Draws the bar on top of a product's page, with buttons to save, share and close. It comes in two
 * forms, a sheet and a plain page, which share the same save and share buttons and the same
 * `onClose`. Whether the product is saved is read from the store, while saving is left to the
 * caller.
 */
import { shareText } from 'kad-engine';
import { theme } from 'kad-ui-library';
import { Pressable, StyleSheet, TouchableOpacity, type TouchableOpacityProps, View } from 'react-native';
import type { Product } from '../../catalogue/product';
import { LoveIconOutlineAndFilled } from '../../icons/cardIcons';
import { BackArrowIcon, ModalCloseIcon } from '../../icons/kitIcons';
import { useDelivery } from '../../store';
import { ShareIcon } from '../icons';
import { getShareMessage } from './shareMessage';

const { colors } = theme;

interface ProductDisplayHeaderProps {
  product: Product;
  onClose: () => void;
  onFavourite: () => void;
  /** "ios" is the form of a sheet, with a grab bar and a cross in place of the arrow. */
  platform?: 'ios' | 'android';
}

export function ProductDisplayHeader({ product, onClose, onFavourite, platform }: ProductDisplayHeaderProps) {
  // The header keeps no copy of this, so the heart changes only once `onFavourite` has led to a
  // change in the store.
  const isFavourite = useDelivery(({ user }) => user.userFavourites.includes(product.id));
  const heartColor = isFavourite ? colors.brindlTeal : undefined;
  // Both forms use these, on the same side: in the sheet the cross pushes itself to the right with
  // an auto margin, on the page the arrow pushes these there.
  const actions = (
    <>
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
        <ShareIcon size={50} color={colors.charcoalBaseGrey} />
      </Action>
    </>
  );

  // The prop decides, not the device: without it the page form is drawn, also on an iPhone.
  if (platform === 'ios') {
    // The height of 64 less the padding of 16 leaves exactly 48 for the buttons. The grab area
    // lies over that padding and closes on `onPressOut`, which also fires when the finger slides
    // off, as in a pull. Screen readers pass it by and have the cross instead.
    return (
      <View testID="pdp-modal-header" style={[styles.header, styles.sheet]}>
        {actions}
        <Action accessibilityLabel="Close" testID="pdp-close-button" onPress={onClose} style={styles.close}>
          <ModalCloseIcon color={colors.charcoalbase} />
        </Action>
        <Pressable accessible={false} testID="pdp-drag-indicator" onPressOut={onClose} style={styles.grabArea}>
          <View style={styles.grabBar} />
        </Pressable>
      </View>
    );
  }
  return (
    <View testID="pdp-modal-header" style={styles.header}>
      <Action accessibilityLabel="Back" testID="pdp-back-button" onPress={onClose} style={styles.back}>
        <BackArrowIcon />
      </Action>
      {actions}
    </View>
  );
}

/**
 * The role comes after the spread, so a caller can't replace it. The caller's style comes last and
 * wins, which is how the back arrow gets its left alignment.
 */
function Action({ style, ...button }: TouchableOpacityProps) {
  return <TouchableOpacity {...button} accessibilityRole="button" style={[styles.action, style]} />;
}

const styles = StyleSheet.create({
  header: { height: 65, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  action: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  back: { alignItems: 'flex-start', marginRight: 'auto' },
  sheet: {
    height: 64,
    paddingTop: 16,
    borderTopLeftRadius: 30,
    borderTopRightRadius: 30,
    backgroundColor: colors.coreWhite,
  },
  close: { marginLeft: 'auto' },
  grabArea: { position: 'absolute', top: 0, left: 0, right: 0, height: 16, paddingTop: 8, alignItems: 'center' },
  grabBar: { width: 24, height: 3, borderRadius: 10, backgroundColor: colors.skyBase },
});
