import { CustomText, Fonts, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { ArrowIcon } from '../../icons/arrows';
import { StyledDivider } from '../dividers';

interface ArrowButtonProps {
  title?: string;
  icon?: () => ReactNode;
  handleOnPress?: () => void;
  isDividerShown?: boolean;
  paddingX?: number;
  dividerMarginX?: number;
}

/** A row that leads to another page. */
export function ArrowButton({
  title,
  icon,
  handleOnPress,
  isDividerShown,
  paddingX,
  dividerMarginX,
}: ArrowButtonProps) {
  return (
    <>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={title}
        onPress={() => handleOnPress?.()}
        style={[styles.row, { paddingHorizontal: paddingX || 24 }]}
      >
        {icon?.()}
        <CustomText value={title} fontFamily={Fonts.OpenSansBold700} style={styles.title} />
        <View style={styles.arrow}>
          <ArrowIcon />
        </View>
      </TouchableOpacity>
      {isDividerShown && <StyledDivider color={theme.colors.skyBase} marginX={dividerMarginX || 16} />}
    </>
  );
}

const styles = StyleSheet.create({
  row: { height: 56, flexDirection: 'row', alignItems: 'center', backgroundColor: theme.colors.white },
  title: { flex: 1, marginLeft: 14 },
  arrow: { transform: [{ rotate: '270deg' }] },
});
