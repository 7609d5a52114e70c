import { generateTestId } from 'kad-engine';
import { CustomText, Fonts, getOpenSansFontFamilyForWeight, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { StyleSheet, type TextStyle, TouchableOpacity, View } from 'react-native';
import { ArrowIcon, ArrowRight } from '../icons/navigation';
import { StyledContainerDivider, StyledDivider } from './dividers';

const { colors } = theme;

interface NavItemProps {
  title: string;
  onPress?: () => void;
  icon?: ReactNode;
  height?: number;
  variant?: 'outlined' | 'filled' | 'classic';
  arrowType?: 'Arrow';
  fontSize?: number;
  fontWeight?: TextStyle['fontWeight'];
  fontFamily?: string;
  fontColor?: string;
  isDividerShown?: boolean;
  isInAccordion?: boolean;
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
  fontWeight,
  fontFamily,
  fontColor,
  isDividerShown,
  isInAccordion,
}: NavItemProps) {
  const backgroundColor = isInAccordion ? colors.skyLighter : colors.coreWhite;
  return (
    <>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={title}
        testID={generateTestId(`nav_item_${title.toLowerCase().replaceAll(' ', '_')}`)}
        onPress={onPress}
        style={[styles.row, { height, backgroundColor }, styles[variant ?? 'plain']]}
      >
        {icon ? <View style={styles.icon}>{icon}</View> : null}
        <CustomText
          value={title}
          fontSize={fontSize}
          fontFamily={getOpenSansFontFamilyForWeight(fontWeight, fontFamily ?? Fonts.OpenSansBold700)}
          fontColor={fontColor ?? colors.charcoalBaseBlack}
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
      {isDividerShown && (
        <StyledContainerDivider color={backgroundColor}>
          <StyledDivider />
        </StyledContainerDivider>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  plain: { paddingHorizontal: 24 },
  outlined: { marginHorizontal: 5, borderRadius: 15 },
  filled: { marginHorizontal: 5, paddingHorizontal: 16, borderRadius: 15, backgroundColor: colors.skyBaseGrey },
  classic: {},
  icon: { minWidth: 28, alignItems: 'center' },
  title: { flex: 1 },
  chevron: { transform: [{ rotate: '270deg' }] },
});
