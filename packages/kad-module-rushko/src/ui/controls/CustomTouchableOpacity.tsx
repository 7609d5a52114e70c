// No screen uses this yet.

import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';

interface CustomTouchableOpacityProps
  extends Pick<ViewStyle, 'marginLeft' | 'marginRight' | 'paddingLeft' | 'paddingRight'> {
  onPress?: () => void;
  children?: ReactNode;
  height?: number;
  bgcolor?: string;
  borderWidthValue?: number;
  borderColorValue?: string;
  widthValue?: ViewStyle['width'];
  justifyContentValue?: ViewStyle['justifyContent'];
}

/** A rounded row for buttons with content of their own. */
export function CustomTouchableOpacity({
  onPress,
  children,
  height,
  bgcolor: backgroundColor,
  borderWidthValue: borderWidth,
  borderColorValue: borderColor,
  widthValue: width,
  justifyContentValue: justifyContent,
  ...spacing
}: CustomTouchableOpacityProps) {
  const look = { height: height || 48, width, backgroundColor, borderWidth, borderColor, justifyContent };
  return (
    <TouchableOpacity accessibilityRole="button" onPress={() => onPress?.()} style={[styles.box, look, spacing]}>
      {children}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', borderRadius: 15 },
});
