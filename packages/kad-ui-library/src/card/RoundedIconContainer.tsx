import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

export interface RoundedIconContainerProps {
  size?: number;
  backgroundColor?: string;
  borderColor?: string;
  borderWidth?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function RoundedIconContainer({
  size = 32,
  backgroundColor = '#FFFFFF',
  borderColor = '#000000',
  borderWidth = 0,
  style,
  children,
}: RoundedIconContainerProps) {
  const circle: ViewStyle = {
    width: size,
    height: size,
    borderRadius: size / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor,
    borderColor,
    borderWidth,
  };
  return <View style={[circle, style]}>{children}</View>;
}
