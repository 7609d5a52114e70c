import type { ReactNode } from 'react';
import { type DimensionValue, Image, type ImageSourcePropType, StyleSheet, TouchableOpacity, View } from 'react-native';
import { Fonts } from '../fonts';
import { addPrefix } from '../testIds';
import { CustomText } from '../text/CustomText';
import { theme } from '../theme';

export const quickLinkVariantStyles = {
  vertical: {
    tileHeight: 108,
    tileRadius: 24,
    maxTitleWidth: 74,
    paddingTop: 8,
    paddingBottom: 16,
    paddingHorizontal: 12,
    iconContainerSize: 48,
    iconSize: 46,
    iconSpacing: 4,
  },
  horizontal: {
    tileHeight: 48,
    tileRadius: 20,
    maxTitleWidth: undefined,
    paddingTop: 8,
    paddingBottom: 8,
    paddingHorizontal: 16,
    iconContainerSize: 32,
    iconSize: 32,
    iconSpacing: 8,
  },
};

export interface QuickLinkProps {
  title?: string;
  image?: ImageSourcePropType;
  /** In place of an image, and as large: 46 in a vertical tile, 32 in a horizontal one. */
  drawing?: ReactNode;
  onPress?: () => void;
  variant?: keyof typeof quickLinkVariantStyles;
  testID?: string;
  width?: DimensionValue;
  backgroundColor?: string;
  textColor?: string;
}

export function QuickLink({
  title,
  image,
  drawing,
  onPress,
  variant = 'vertical',
  testID,
  width,
  backgroundColor = theme.colors.white,
  textColor = theme.colors.charcoalbase,
}: QuickLinkProps) {
  const size = quickLinkVariantStyles[variant];
  const look = looks[variant];
  const tileId = addPrefix('quick-link', testID);
  const icon = { testID: `${tileId}-icon`, style: { width: size.iconSize, height: size.iconSize } };
  return (
    <View style={[styles.shadow, look.shadow, width === undefined ? { flex: 1 } : { width }]}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={title}
        activeOpacity={0.8}
        testID={tileId}
        onPress={onPress}
        style={[styles.tile, look.tile, { backgroundColor }]}
      >
        {image || drawing ? (
          <View style={[styles.iconContainer, look.iconContainer]}>
            {image ? <Image source={image} resizeMode="contain" {...icon} /> : <View {...icon}>{drawing}</View>}
          </View>
        ) : null}
        <View style={[styles.titleContainer, look.titleContainer]}>
          <CustomText
            value={title}
            testID={`${tileId}-title`}
            fontSize={12}
            lineHeight={16}
            fontFamily={Fonts.OpenSansBold700}
            fontColor={textColor}
            textAlign={variant === 'vertical' ? 'center' : 'left'}
            width={size.maxTitleWidth ? '100%' : undefined}
          />
        </View>
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  shadow: { alignSelf: 'stretch' },
  tile: { width: '100%', flexGrow: 1 },
  iconContainer: { alignItems: 'center', justifyContent: 'center' },
  titleContainer: { justifyContent: 'center' },
});

function tileOf({
  tileHeight,
  tileRadius,
  ...size
}: (typeof quickLinkVariantStyles)[keyof typeof quickLinkVariantStyles]) {
  return {
    minHeight: tileHeight,
    borderRadius: tileRadius,
    paddingTop: size.paddingTop,
    paddingBottom: size.paddingBottom,
    paddingHorizontal: size.paddingHorizontal,
  };
}

const { vertical, horizontal } = quickLinkVariantStyles;

const looks = {
  vertical: StyleSheet.create({
    shadow: { borderRadius: vertical.tileRadius, boxShadow: '0px 6px 14px rgba(0, 0, 0, 0.05)' },
    tile: { ...tileOf(vertical), alignItems: 'center' },
    iconContainer: {
      width: vertical.iconContainerSize,
      height: vertical.iconContainerSize,
      marginBottom: vertical.iconSpacing,
    },
    titleContainer: { width: '100%', maxWidth: vertical.maxTitleWidth, alignItems: 'center' },
  }),
  horizontal: StyleSheet.create({
    shadow: { borderRadius: horizontal.tileRadius, boxShadow: '0px 3px 10px rgba(0, 0, 0, 0.05)' },
    tile: { ...tileOf(horizontal), flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-start' },
    iconContainer: {
      width: horizontal.iconContainerSize,
      height: horizontal.iconContainerSize,
      marginRight: horizontal.iconSpacing,
    },
    titleContainer: { flexGrow: 1, flexShrink: 1, alignItems: 'flex-start' },
  }),
};
