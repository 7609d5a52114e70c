/*
 * Draws a screen's title on a sheet with rounded top corners that joins on to the header bar
 * above. The outer container paints the header's colour, which shows only behind the corners, and
 * the sheet paints its own colour over the rest. Title row, children and divider are stacked
 * inside the sheet and share its side padding.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Fonts } from '../fonts';
import { CustomText } from '../text/CustomText';
import { theme } from '../theme';
import type { HeaderVariant } from './headerColors';
import { ScreenSubHeaderContainer } from './ScreenSubHeaderContainer';

const { colors } = theme;

export interface ScreenCurvedSubHeaderProps {
  /**
   * Should match the header bar above, or the corners show a different colour.
   */
  variant?: HeaderVariant;
  title?: string;
  fontColor?: string;
  backgroundColor?: string;
  dividerColor?: string;
  paddingHorizontal?: number;
  /**
   * This and the bottom padding apply to the title row alone; children follow without added space.
   */
  primaryContentTopPadding?: number;
  primaryContentBottomPadding?: number;
  rightSlot?: ReactNode;
  hasBottomDivider?: boolean;
  children?: ReactNode;
}

export function ScreenCurvedSubHeader({
  variant = 'dark',
  title,
  fontColor = colors.charcoalDark,
  backgroundColor = colors.white,
  dividerColor = colors.skyBase,
  paddingHorizontal = 16,
  primaryContentTopPadding = 24,
  primaryContentBottomPadding = 24,
  rightSlot,
  hasBottomDivider = true,
  children,
}: ScreenCurvedSubHeaderProps) {
  // The explicit zero padding matters: left out, the container would add 16 at the sides and
  // bottom and the sheet would not reach the edges. The title stays on one line and shrinks to 0.7
  // of its size at the least, from 28 to 19.6, before it is cut off.
  return (
    <ScreenSubHeaderContainer variant={variant} padding={0}>
      <View style={[styles.curved, { paddingHorizontal, backgroundColor }]}>
        <View
          style={[styles.row, { paddingTop: primaryContentTopPadding, paddingBottom: primaryContentBottomPadding }]}
        >
          <View style={styles.title}>
            <CustomText
              value={title}
              accessibilityRole="header"
              headingLevel={1}
              fontSize={28}
              fontFamily={Fonts.OpenSansExtraBold800}
              fontColor={fontColor}
              textTransform="uppercase"
              numberOfLines={1}
              adjustsFontSizeToFit
              minimumFontScale={0.7}
            />
          </View>
          {rightSlot}
        </View>
        {children}
        {hasBottomDivider && <View style={[styles.divider, { backgroundColor: dividerColor }]} />}
      </View>
    </ScreenSubHeaderContainer>
  );
}

/**
 * `minWidth: 0` lets the title get narrower than its text, so `rightSlot` keeps its room.
 */
const styles = StyleSheet.create({
  curved: { borderTopLeftRadius: 30, borderTopRightRadius: 30 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { flex: 1, minWidth: 0 },
  divider: { height: 1 },
});
