import { CustomText, Fonts, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

const { colors } = theme;

interface TooltipProps {
  text?: string;
  /** The cross that closes the hint. */
  rightIcon?: ReactNode;
  onRightIconPress?: () => void;
}

/** A hint that points at what stands above it. */
export function Tooltip({ text, rightIcon, onRightIconPress }: TooltipProps) {
  return (
    <View style={styles.tooltip}>
      <View style={styles.pointer} />
      <View style={styles.bubble}>
        <CustomText
          value={text}
          fontFamily={Fonts.OpenSansBold700}
          fontSize={14}
          fontColor={colors.white}
          textAlign="center"
          style={styles.text}
        />
        {rightIcon ? (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel="Close hint"
            onPress={() => onRightIconPress?.()}
            style={styles.iconBox}
          >
            {rightIcon}
          </TouchableOpacity>
        ) : (
          <View style={styles.iconBox} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  tooltip: { top: -8, paddingLeft: 16, paddingRight: 8, elevation: 4 },
  pointer: {
    width: 0,
    marginLeft: 36,
    borderLeftWidth: 5,
    borderRightWidth: 5,
    borderBottomWidth: 10,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderBottomColor: colors.brindleTeal,
  },
  bubble: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 16,
    borderRadius: 16,
    backgroundColor: colors.brindleTeal,
  },
  text: { flex: 1 },
  iconBox: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
});
