/*
 * Draws a pressable row whose look is put together from a shared base, an optional fixed height
 * and one variant. The variant's name is also the key of its style, and a row without one gets the
 * plain style. The accessibility label and the test id both come from the title.
 */
import { generateTestId } from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { ArrowIcon, ArrowRight } from '../icons/navigation';
import { StyledDivider } from './StyledDivider';

const { colors } = theme;

interface NavItemProps {
  title: string;
  onPress?: () => void;
  icon?: ReactNode;
  /**
   * Without a height the row grows with its title, which may then take as many lines as it needs.
   */
  height?: number;
  variant?: 'outlined' | 'filled' | 'classic';
  /**
   * Leaving this out does not remove the arrow; the row then shows the turned chevron.
   */
  arrowType?: 'Arrow';
  fontSize?: number;
  fontFamily?: string;
  fontColor?: string;
  isDividerShown?: boolean;
}

/** A row that leads somewhere: icon, title and arrow. */
export function NavItem({
  title,
  onPress,
  icon,
  height,
  variant,
  arrowType,
  fontSize,
  fontFamily = Fonts.OpenSansBold700,
  fontColor = colors.charcoalDark,
  isDividerShown,
}: NavItemProps) {
  // The title "My Stores" gives the test id source nav_item_my_stores, so changing a title changes
  // the id. The divider stands outside the touchable and does not react to presses.
  return (
    <>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={title}
        testID={generateTestId(`nav_item_${title.toLowerCase().replaceAll(' ', '_')}`)}
        onPress={onPress}
        style={[styles.row, { height }, styles[variant ?? 'plain']]}
      >
        {icon ? <View style={styles.icon}>{icon}</View> : null}
        <CustomText
          value={title}
          // A row of a fixed height has room for two.
          numberOfLines={height ? 2 : undefined}
          fontSize={fontSize}
          fontFamily={fontFamily}
          fontColor={fontColor}
          style={styles.title}
        />
        {arrowType === 'Arrow' ? (
          <ArrowRight />
        ) : (
          <View style={styles.chevron}>
            <ArrowIcon />
          </View>
        )}
      </TouchableOpacity>
      {isDividerShown && <StyledDivider />}
    </>
  );
}

/**
 * Every variant needs an entry here, even an empty one, since the row looks its style up by name.
 * The classic one adds no side padding, so the surrounding view has to provide it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, backgroundColor: colors.white },
  plain: { paddingHorizontal: 24 },
  outlined: { marginHorizontal: 5, borderRadius: 15 },
  filled: { marginHorizontal: 5, paddingHorizontal: 16, borderRadius: 15, backgroundColor: colors.skyBase },
  classic: {},
  icon: { minWidth: 28, alignItems: 'center' },
  title: { flex: 1 },
  chevron: { transform: [{ rotate: '270deg' }] },
});
