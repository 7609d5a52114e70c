/*
 * Stateless blocks that lay out a line from texts, colours and handlers the caller has already
 * worked out. BasketSummaryProductItemLayout is the pressable frame, and the name, price, quantity
 * buttons and warnings go into it as children. In the browser the frame drops its accessibility
 * props and leaves the label to a CardLink over the picture. WaitingLine stands in for a whole
 * line and needs no data.
 */
import { Image } from 'expo-image';
import { CardLink, CustomText, Fonts, Skeleton, SkeletonBlock, TouchRoom, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { Platform, Pressable, type PressableProps, StyleSheet, View } from 'react-native';
import { RemoveIcon, SaveBadgeIcon, WarningSignIcon } from '../../../icons/basketIcons';
import { getImageURIUsingDimensions } from '../../../shop/catalogue/images';
import type { Product } from '../../../shop/catalogue/product';
import { CART_PRODUCT_HEIGHT, CART_PRODUCT_WIDTH } from '../../../shop/catalogue/sizes';

// The pieces of a cart's line. They know nothing of the basket, so the lines of an order can be made of them too.

const { colors } = theme;
const isBrowser = Platform.OS === 'web';

/**
 * Without an id the picture gets no source at all, rather than an address that lacks its id. The
 * helper takes the height before the width.
 */
export const getThumbnailURI = (imageId?: string | null) =>
  imageId ? `${getImageURIUsingDimensions(CART_PRODUCT_HEIGHT, CART_PRODUCT_WIDTH, imageId)}?thumbnail` : undefined;

/**
 * Built on the Pressable's own props, so a caller can hand over accessibility actions and their
 * handler unchanged. Children and style are left out because the frame sets them itself.
 */
interface LayoutProps extends Omit<PressableProps, 'children' | 'style'> {
  product: Pick<Product, 'imageId' | 'isOnPromotion'>;
  /**
   * Fades the picture alone; name and price are greyed through their own `isDisabled`.
   */
  inactive?: boolean;
  /** Beside the picture, one below the other. */
  children: ReactNode;
}

export function BasketSummaryProductItemLayout(props: LayoutProps) {
  // What is left in `accessibility` reaches the Pressable on native platforms only. `testID` and
  // `onPress` are taken out by name so that they work in the browser too, and any other prop that
  // must do so has to be named here as well.
  const { product, inactive, children, testID, onPress, ...accessibility } = props;
  return (
    <Pressable
      // Browsers have no actions for screen readers, so the line's buttons stay reachable.
      {...(isBrowser ? { accessible: false, tabIndex: -1 } : accessibility)}
      testID={testID}
      onPress={onPress}
      style={({ pressed }) => [styles.line, pressed && styles.pressed]}
    >
      <View style={inactive && styles.faded}>
        <LinePicture imageId={product.imageId} />
        {isBrowser && <CardLink label={accessibility.accessibilityLabel} />}
      </View>
      {!!product.isOnPromotion && (
        <View style={styles.saveBadge}>
          <SaveBadgeIcon size={25} />
        </View>
      )}
      <View style={styles.details}>{children}</View>
    </Pressable>
  );
}

/**
 * "contain" fits the whole picture into its box of 61 by 61, whatever its proportions.
 */
export const LinePicture = ({ imageId }: Pick<Product, 'imageId'>) => (
  <Image
    testID="basket-item-image"
    source={getThumbnailURI(imageId)}
    contentFit="contain"
    accessibilityLabel=""
    style={styles.image}
  />
);

interface NamePriceProps {
  displayName: string;
  /**
   * Left undefined or empty, no price is drawn, which is how a line of a bundle goes without one.
   */
  priceText?: string;
  priceColor: string;
  isDisabled?: boolean;
}

/**
 * `disabled` comes after `name` in the style list, and the later style wins, so its grey replaces
 * the name's own colour.
 */
export function BasketItemNamePrice({ displayName, priceText, priceColor, isDisabled }: NamePriceProps) {
  return (
    <View style={styles.namePrice}>
      <CustomText value={displayName} style={[styles.name, isDisabled && styles.disabled]} />
      {!!priceText && (
        <CustomText value={priceText} fontColor={priceColor} style={[styles.price, isDisabled && styles.disabled]} />
      )}
    </View>
  );
}

/**
 * The width of 117 matches the lower block of WaitingLine, so the buttons take the place of the
 * skeleton without a shift.
 */
export function BasketItemQuantitySetter({ children }: { children: ReactNode }) {
  return <View style={styles.setter}>{children}</View>;
}

interface WarningProps {
  text: string;
  color?: string;
  /**
   * Handed to the icon as it is, even when undefined: it does not follow `color`.
   */
  iconColor?: string;
  iconSize?: number;
  isAtEnd?: boolean;
}

/**
 * The text may shrink, so a long warning wraps beside the icon instead of pushing out of the row.
 */
export function BasketItemWarning({ text, color = colors.errorBase, iconColor, iconSize = 22, isAtEnd }: WarningProps) {
  return (
    <View style={[styles.warning, isAtEnd && styles.atEnd]}>
      <WarningSignIcon size={iconSize} color={iconColor} />
      <CustomText value={text} fontColor={color} style={styles.warningText} />
    </View>
  );
}

/** Why the line cannot be bought, beside the button that takes it out. */
export function BasketItemRemovalRow({ children, onRemove }: { children: ReactNode; onRemove: () => void }) {
  // The button keeps its 40 by 40, and the reason takes the width that remains.
  return (
    <View style={styles.removalRow}>
      <View style={styles.reason}>{children}</View>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Remove item from basket"
        onPress={onRemove}
        style={({ pressed }) => [styles.removeButton, pressed && styles.pressed]}
      >
        <TouchRoom />
        <RemoveIcon />
      </Pressable>
    </View>
  );
}

/**
 * The right column is 20 + 28 + 42 = 90 high. A name of two lines (40), the gap of 8 and a 42 high
 * quantity block come to the same, so such a line does not jump when it replaces the skeleton.
 */
export function WaitingLine() {
  return (
    <Skeleton style={styles.waiting}>
      <SkeletonBlock width={61} height={61} />
      <View style={styles.waitingDetails}>
        <SkeletonBlock height={20} />
        <SkeletonBlock width={117} height={42} radius={theme.borderRadius} />
      </View>
    </Skeleton>
  );
}

const styles = StyleSheet.create({
  waiting: { flexDirection: 'row', gap: 12, paddingVertical: 12 },
  waitingDetails: { flex: 1, alignItems: 'flex-end', gap: 28 },
  line: { flexDirection: 'row', gap: 12, paddingVertical: 12 },
  pressed: { opacity: 0.6 },
  image: { width: 61, height: 61 },
  faded: { opacity: 0.3 },
  saveBadge: { position: 'absolute', top: 6, left: -4 },
  details: { flex: 1, gap: 8 },
  namePrice: { flexDirection: 'row', alignItems: 'flex-start', gap: 16 },
  name: { flex: 1, fontSize: 14, lineHeight: 20, fontFamily: Fonts.OpenSansSemiBold600, color: colors.greyLight },
  price: { fontSize: 16, lineHeight: 20, fontFamily: Fonts.OpenSansBold700 },
  disabled: { color: colors.greyLightest },
  setter: { width: 117, alignSelf: 'flex-end' },
  warning: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  atEnd: { justifyContent: 'flex-end' },
  warningText: { flexShrink: 1, fontSize: 14, lineHeight: 18, fontFamily: Fonts.OpenSansSemiBold600 },
  removalRow: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  reason: { flex: 1 },
  removeButton: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: colors.skyLight,
  },
});
