/*
 * Draws the card's frame: the pressable surface, its border, the chip on the top edge and the
 * layers inside. The card is built first, then wrapped in the animated border if there are
 * gradient colours, and then in a taller box if there is a label. Within it the action lies above
 * the dimming overlay, and the overlay above the content.
 */
import { theme } from 'kad-ui-library';
import { Platform, Pressable, StyleSheet, View } from 'react-native';
import type { BodyProps, CardLook } from '../cardBodyProps';
import { getCardMinHeight, getCardWidth, isLarge } from '../cardSizes';
import { AnimatedGradientBorders } from './AnimatedGradientBorders';
import { CardContent } from './CardContent';
import { CustomChip, SponsoredProductChip } from './chips';

const { colors } = theme;

/** The package's own card body. */
export function ProductCardLayout(props: BodyProps & CardLook) {
  const { product, accessibility, variant, width, label, borderColor, borderGradientColors } = props;
  const large = isLarge(variant);
  const height = getCardMinHeight(variant);
  // The gradient replaces the plain border, so the two are never drawn together.
  const plainBorder = borderGradientColors ? undefined : borderColor;

  // On a device the outer Pressable is the single stop for a screen reader, and the layers inside
  // are hidden from it. The border keeps its width when transparent, so a colour doesn't shift the
  // content. A sponsored product has its own border colour and chip, which take the place of the
  // given ones. The rail margins apply only to a regular card without a given width, since a grid
  // spaces its own cells.
  const card = (
    <Pressable
      // Browsers have no accessibility actions, so the card's buttons stay reachable.
      {...(Platform.OS === 'web' ? { accessible: false, tabIndex: -1 } : accessibility)}
      testID={`product-card-${product.id}`}
      onPress={props.onPress}
      onLongPress={props.onLongPress}
      // A finger that scrolls the list must not make cards flicker.
      unstable_pressDelay={60}
      style={({ pressed }) => [
        styles.card,
        {
          height,
          width: width ?? getCardWidth(variant),
          borderWidth: large ? 2 : 1,
          borderColor: product.isSponsored ? colors.brindleTeal : (plainBorder ?? 'transparent'),
          backgroundColor: props.backgroundColor ?? colors.white,
        },
        !large && width === undefined && styles.inRail,
        pressed && styles.pressed,
      ]}
    >
      {product.isSponsored && <SponsoredProductChip />}
      {!product.isSponsored && !!label && (
        <CustomChip
          label={label}
          labelColor={props.labelColor ?? borderColor}
          backgroundColor={props.chipBackgroundColor}
          gradientColors={props.chipGradientColors}
          gradientAngle={props.chipGradientAngle}
          icon={props.icon}
          variant={variant}
        />
      )}
      <View importantForAccessibility="no-hide-descendants" accessibilityElementsHidden style={styles.layers}>
        <View style={styles.action}>{props.action}</View>
        {props.showOverlay && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="Close"
            onPress={props.onPressOverlay}
            style={styles.overlay}
          />
        )}
        <CardContent {...props} />
      </View>
    </Pressable>
  );

  const bordered = borderGradientColors?.length ? (
    <AnimatedGradientBorders borderGradientColors={borderGradientColors} variant={variant}>
      {card}
    </AnimatedGradientBorders>
  ) : (
    card
  );
  // The box is 2.5 higher than the card and holds it at the bottom, which leaves room above for
  // the chip that sticks out: at least 262.5 for a regular card, 398.5 for a large one.
  return label ? <View style={[styles.underChip, { minHeight: height + 2.5 }]}>{bordered}</View> : bordered;
}

/**
 * The action's strip spans the card's width, but box-none lets touches beside the button through
 * to what lies below. Its zIndex of 15 against the overlay's 4 keeps the button bright and usable
 * while the rest is dimmed.
 */
const styles = StyleSheet.create({
  card: { borderRadius: theme.borderRadius },
  inRail: { marginBottom: 16, marginRight: 4 },
  pressed: { opacity: 0.8 },
  underChip: { alignItems: 'center', justifyContent: 'flex-end' },
  layers: { flex: 1 },
  action: {
    position: 'absolute',
    top: 10,
    left: 10,
    right: 10,
    zIndex: 15,
    alignItems: 'flex-end',
    pointerEvents: 'box-none',
  },
  overlay: {
    position: 'absolute',
    inset: 0,
    zIndex: 4,
    borderRadius: theme.borderRadius,
    backgroundColor: colors.white,
    opacity: 0.6,
  },
});
