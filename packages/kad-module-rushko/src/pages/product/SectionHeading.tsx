import { CustomText, Fonts, theme } from 'kad-ui-library';
import type { StyleProp, TextStyle } from 'react-native';

export function SectionHeading({ value, style }: { value: string; style?: StyleProp<TextStyle> }) {
  return (
    <CustomText
      value={value}
      accessibilityRole="header"
      fontSize={16}
      fontFamily={Fonts.OpenSansBold700}
      fontColor={theme.colors.charcoalDark}
      style={style}
    />
  );
}
