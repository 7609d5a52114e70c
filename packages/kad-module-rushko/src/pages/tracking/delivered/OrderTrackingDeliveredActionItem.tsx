import { CustomText, Fonts, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, useWindowDimensions } from 'react-native';

const { colors } = theme;

interface OrderTrackingDeliveredActionItemProps {
  Icon: ReactNode;
  title: string;
  onPress: () => void;
  disabled?: boolean;
  testID?: string;
}

/** A tile; two of them and three margins fill the screen's width. */
export function OrderTrackingDeliveredActionItem(props: OrderTrackingDeliveredActionItemProps) {
  const { Icon, title, onPress, disabled = false, testID } = props;
  const width = Math.floor((useWindowDimensions().width - 3 * theme.margin) / 2);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      testID={testID}
      disabled={disabled}
      onPress={() => onPress()}
      style={[styles.tile, { width, height: (width * 8) / 9, opacity: disabled ? 0.8 : 1 }]}
    >
      {Icon}
      <CustomText
        value={title}
        fontSize={14}
        fontFamily={Fonts.OpenSansBold700}
        fontColor={disabled ? colors.greyLightest : colors.charcoalbase}
        textAlign="center"
        width={104}
      />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderRadius: 32,
    backgroundColor: colors.white,
    boxShadow: '0 2px 12px rgba(22, 28, 35, 0.12)',
  },
});
