/*
 * Draws the chips that sit centred on a card's top edge: a fixed one for sponsored products and
 * one that the caller can style. The second layers an optional gradient over its background
 * colour, with the icon and label on top.
 */
import { LinearGradient } from 'kad-platform/linear-gradient';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { isLarge } from '../cardSizes';

const { colors } = theme;

export function SponsoredProductChip() {
  return (
    <View style={[styles.topEdge, { top: -1 }]}>
      <View testID="sponsored-product-chip-wrapper" style={styles.sponsored}>
        <CustomText value="SPONSORED" style={styles.sponsoredText} />
      </View>
    </View>
  );
}

interface CustomChipProps {
  label: string;
  labelColor?: string;
  backgroundColor?: string;
  gradientColors?: string[];
  /** Degrees, clockwise from "upwards". */
  gradientAngle?: number;
  icon?: ReactNode;
  variant?: string;
}

export function CustomChip({
  label,
  labelColor,
  backgroundColor,
  gradientColors,
  gradientAngle,
  icon,
  variant,
}: CustomChipProps) {
  const large = isLarge(variant);
  // No colours means no gradient, and the background colour shows. A single colour is used twice,
  // since a gradient needs two.
  const [first, second = first, ...others] = gradientColors ?? [];
  const radians = ((gradientAngle ?? 90) * Math.PI) / 180;
  // Half a step from the centre in the gradient's direction; y grows downwards, hence the minus.
  // At the default 90 degrees this is 0.5 and 0, so it runs from the middle of the left edge to
  // the middle of the right. At 0 degrees it runs from the bottom to the top.
  const [dx, dy] = [Math.sin(radians) / 2, -Math.cos(radians) / 2];
  // The offset counts from inside the card's border, which is 2 wide on a large card and 1 on a
  // regular one. The chip therefore rises 2 or 1 above the outer edge.
  return (
    <View style={[styles.topEdge, { top: large ? -4 : -2 }]}>
      <View
        testID="custom-chip-wrapper"
        style={[styles.chip, { backgroundColor: backgroundColor ?? colors.brindleTeal }]}
      >
        {first && second ? (
          <LinearGradient
            colors={[first, second, ...others]}
            start={[0.5 - dx, 0.5 - dy]}
            end={[0.5 + dx, 0.5 + dy]}
            style={StyleSheet.absoluteFill}
          />
        ) : null}
        {icon ? (
          <View testID="custom-chip-icon" style={[styles.icon, large && styles.largeIcon]}>
            {icon}
          </View>
        ) : null}
        <CustomText
          value={label}
          fontColor={labelColor ?? colors.white}
          style={[styles.label, large && styles.largeLabel]}
        />
      </View>
    </View>
  );
}

/**
 * The strip spans the card only to centre the chip, and takes no touches, so a press on it reaches
 * the card. Hiding the overflow cuts the gradient to the chip's rounded corners.
 */
const styles = StyleSheet.create({
  topEdge: { position: 'absolute', left: 0, right: 0, zIndex: 5, alignItems: 'center', pointerEvents: 'none' },
  sponsored: {
    paddingHorizontal: 7.5,
    paddingBottom: 1,
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
    backgroundColor: colors.brindleTeal,
  },
  sponsoredText: {
    fontFamily: Fonts.OpenSansExtraBold800,
    fontSize: 9,
    lineHeight: 12.26,
    letterSpacing: -0.02,
    color: colors.white,
  },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    overflow: 'hidden',
    borderRadius: 2.7,
    borderBottomLeftRadius: 9,
    borderBottomRightRadius: 9,
  },
  icon: { width: 16, height: 16, marginLeft: 12, alignItems: 'center', justifyContent: 'center' },
  largeIcon: { width: 20, height: 20, marginLeft: 16 },
  label: {
    paddingVertical: 2,
    paddingHorizontal: 8,
    fontFamily: Fonts.OpenSansBold700,
    fontSize: 9,
    textTransform: 'uppercase',
  },
  largeLabel: { paddingVertical: 4, paddingHorizontal: 12, fontSize: 13 },
});
