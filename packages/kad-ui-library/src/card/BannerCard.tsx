import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Fonts } from '../fonts';
import { RightArrowIcon } from '../icons/arrows';
import { Touchable } from '../Touchable';
import { CustomText } from '../text/CustomText';
import { theme } from '../theme';

const { colors } = theme;

export interface BannerCardProps {
  backgroundColor?: string;
  borderColor?: string;
  borderWidth?: number;
  borderRadius?: number;
  paddingHorizontal?: number;
  paddingVertical?: number;
  leftSlot?: ReactNode;
  primaryText?: string;
  secondaryText?: string;
  tertiaryComponent?: ReactNode;
  rightLabel?: string;
  showChevron?: boolean;
  chevronColor?: string;
  chevronWidth?: number;
  chevronHeight?: number;
  rightSlot?: ReactNode;
  onPress?: () => void;
  disabled?: boolean;
  testID?: string;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  primaryTextStyle?: StyleProp<TextStyle>;
  secondaryTextStyle?: StyleProp<TextStyle>;
  rightLabelStyle?: StyleProp<TextStyle>;
  primaryTextNumberOfLines?: number;
  secondaryTextNumberOfLines?: number;
}

export const BannerCard = memo(function BannerCard({
  backgroundColor = colors.skyLighter,
  borderColor = colors.skyLight,
  borderWidth = 0,
  borderRadius = 15,
  paddingHorizontal = 12,
  paddingVertical = 12,
  leftSlot,
  primaryText,
  secondaryText,
  tertiaryComponent,
  rightLabel,
  showChevron = false,
  chevronColor = colors.charcoalbase,
  chevronWidth = 10,
  chevronHeight = 16,
  rightSlot,
  onPress,
  disabled,
  testID,
  accessibilityLabel,
  style,
  primaryTextStyle,
  secondaryTextStyle,
  rightLabelStyle,
  primaryTextNumberOfLines,
  secondaryTextNumberOfLines,
}: BannerCardProps) {
  const look = { backgroundColor, borderColor, borderWidth, borderRadius, paddingHorizontal, paddingVertical };
  return (
    <Touchable
      accessibilityLabel={accessibilityLabel}
      disabled={disabled}
      testID={testID}
      onPress={onPress}
      style={[styles.card, look, style, styles.opaque]}
    >
      {leftSlot ? <View style={styles.left}>{leftSlot}</View> : null}
      <View style={styles.middle}>
        {primaryText ? (
          <CustomText
            value={primaryText}
            numberOfLines={primaryTextNumberOfLines}
            style={[styles.primaryText, primaryTextStyle]}
          />
        ) : null}
        {secondaryText ? (
          <CustomText
            value={secondaryText}
            numberOfLines={secondaryTextNumberOfLines}
            style={[styles.secondaryText, secondaryTextStyle]}
          />
        ) : null}
        {tertiaryComponent}
      </View>
      {rightSlot ? (
        <View style={styles.right}>{rightSlot}</View>
      ) : rightLabel ? (
        <View style={[styles.right, styles.atTop]}>
          <CustomText value={rightLabel} numberOfLines={1} style={[styles.rightLabel, rightLabelStyle]} />
        </View>
      ) : showChevron ? (
        <View style={styles.right}>
          <RightArrowIcon width={chevronWidth} height={chevronHeight} color={chevronColor} />
        </View>
      ) : null}
    </Touchable>
  );
});

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', width: '100%' },
  opaque: { opacity: 1 },
  left: { marginRight: 12 },
  middle: { flex: 1, minWidth: 0, overflow: 'hidden' },
  primaryText: { fontFamily: Fonts.OpenSansBold700, fontSize: 14, color: colors.greyLight },
  secondaryText: { fontFamily: Fonts.OpenSansMedium500, fontSize: 12, color: colors.greyLighter, marginTop: 2 },
  right: { marginLeft: 12, alignSelf: 'center' },
  atTop: { alignSelf: 'flex-start' },
  rightLabel: { fontFamily: Fonts.OpenSansBold700, fontSize: 14, color: colors.curavoTeal },
});
