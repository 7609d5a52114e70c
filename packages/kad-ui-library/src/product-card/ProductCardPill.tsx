/*
 * Draws a small bordered tag with an optional icon and one line of capitals. The variant decides
 * the measures of the box, the lettering and the two built-in icons, while the colours come from
 * the props and are laid over that look. One foreground colour reaches the title, the built-in
 * icons and, when no border colour is given, the border too.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Fonts } from '../fonts';
import { OneDayTruck, SixtyMinScooter } from '../icons/delivery';
import { addPrefix } from '../testIds';
import { CustomText } from '../text/CustomText';
import { theme } from '../theme';
import { getServiceOptionPillIconSize, lookByVariant } from './cardSizes';
import { PressableTag } from './PressableTag';
import { ProductCardVariant } from './productCardEnums';

export interface ProductCardPill {
  title?: string;
  /** "rushko" and "oneDay" are the two ways of delivery. */
  leftIcon?: 'rushko' | 'oneDay' | ReactNode;
  /**
   * Colours the title and the two named icons. A leftIcon given as a node is drawn as it is and
   * takes neither this colour nor the variant's icon size.
   */
  foregroundColor?: string;
  backgroundColor?: string;
  borderColor?: string;
  onPress?: () => void;
}

interface ProductCardPillProps extends ProductCardPill {
  variant?: ProductCardVariant;
  baseTestId?: string;
}

export function ProductCardPill({
  title = '',
  leftIcon,
  foregroundColor = theme.colors.greyLighter,
  backgroundColor = theme.colors.white,
  borderColor = foregroundColor,
  onPress,
  variant,
  baseTestId,
}: ProductCardPillProps) {
  const look = lookOf(variant);
  const iconSize = getServiceOptionPillIconSize(variant);
  return (
    <PressableTag
      onPress={onPress}
      testID={addPrefix('bottom-left-pill', baseTestId)}
      style={[look.pill, { backgroundColor, borderColor }]}
    >
      {leftIcon === 'rushko' ? (
        <SixtyMinScooter size={iconSize} color={foregroundColor} />
      ) : leftIcon === 'oneDay' ? (
        <OneDayTruck size={iconSize} color={foregroundColor} />
      ) : (
        leftIcon
      )}
      <CustomText
        value={title.toUpperCase()}
        numberOfLines={1}
        testID={addPrefix('bottom-left-pill-title', baseTestId)}
        style={[look.title, { color: foregroundColor }]}
      />
    </PressableTag>
  );
}

const lookOf = lookByVariant((variant) => {
  // Large is the one variant that differs; the others share the small measures. There a line of
  // 11, 5 of padding and 3 of border make 19, so for the text alone it is minHeight that sets the
  // height of 22.
  const isLarge = variant === ProductCardVariant.Large;
  return StyleSheet.create({
    pill: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 5,
      flexShrink: 1,
      minHeight: isLarge ? 32 : 22,
      paddingVertical: 2.5,
      paddingHorizontal: 8,
      borderWidth: 1.5,
      borderRadius: 15,
    },
    title: {
      flexShrink: 1,
      fontFamily: Fonts.OpenSansBold700,
      fontSize: isLarge ? 12 : 9,
      lineHeight: isLarge ? 14 : 11,
    },
  });
});
