/*
 * Shows a deal as a tag that is as wide as its text needs, up to the full row. With a press
 * handler it also gets an arrow in the colour of the text. The row's height is built from
 * constants, one of which is exported so that cards without a deal can reserve the same room.
 */
import { StyleSheet, View } from 'react-native';
import { Fonts } from '../fonts';
import { RightArrowIcon } from '../icons/arrows';
import { addPrefix } from '../testIds';
import { CustomText } from '../text/CustomText';
import { theme } from '../theme';
import { PressableTag } from './PressableTag';

export interface SavingsPromotionsTagProps {
  title?: string;
  fontFamily?: string;
  foregroundColor?: string;
  backgroundColor?: string;
  /**
   * Its presence also decides whether the arrow is drawn.
   */
  onPress?: () => void;
}

/** The deal, in one line under the picture. */
export function SavingsPromotionsTag({
  title,
  fontFamily = Fonts.OpenSansBold700,
  foregroundColor = theme.colors.greyLighter,
  backgroundColor = theme.colors.skyLighter,
  onPress,
  baseTestId,
}: SavingsPromotionsTagProps & { baseTestId?: string }) {
  return (
    <View testID={addPrefix('savings-promotions-container', baseTestId)} style={styles.container}>
      <PressableTag onPress={onPress} style={[styles.tag, { backgroundColor }]}>
        <CustomText
          value={title}
          numberOfLines={1}
          testID={addPrefix('savings-promotions-title', baseTestId)}
          style={[styles.title, { fontFamily, color: foregroundColor }]}
        />
        {onPress ? <RightArrowIcon width={8} height={13} color={foregroundColor} /> : null}
      </PressableTag>
    </View>
  );
}

/**
 * Equals one line of 14 plus 5 of padding above and below. It is used as a minimum, so taller text
 * makes the tag grow past it, and past the reserved row height.
 */
const TAG_HEIGHT = 24;
/**
 * Used as the container's padding and in the sum below, 24 + 3 = 27; changing it here keeps the
 * two in step.
 */
const SPACE_ABOVE = 3;
/** What a card without a deal leaves free, so that names and prices line up. */
export const DEAL_ROW_HEIGHT = TAG_HEIGHT + SPACE_ABOVE;

/**
 * The title may shrink and the tag stops at the full width, so a long deal is cut short and the
 * arrow keeps its place.
 */
const styles = StyleSheet.create({
  container: { width: '100%', alignItems: 'flex-start', paddingTop: SPACE_ABOVE },
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 4,
    maxWidth: '100%',
    minHeight: TAG_HEIGHT,
    paddingVertical: 5,
    paddingHorizontal: 7,
    borderRadius: 6,
  },
  title: { flexShrink: 1, fontSize: 11, lineHeight: 14 },
});
