import { StyleSheet, type TextStyle, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { TouchRoom } from '../accessibility/TouchRoom';
import { Fonts } from '../fonts';
import { CustomText } from '../text/CustomText';
import { theme } from '../theme';

const { colors } = theme;

export interface ChipProps {
  value: string;
  variant?: 'light' | 'dark';
  position?: 'start' | 'end';
  backgroundColor?: string;
  fontColor?: string;
  fontSize?: number;
  fontFamily?: string;
  onPress?: () => void;
  disabled?: boolean;
}

export function Chip({
  value,
  variant = 'light',
  position = 'start',
  backgroundColor,
  fontColor,
  fontSize,
  fontFamily,
  onPress,
  disabled = false,
}: ChipProps) {
  const box: ViewStyle[] = [styles.chip, looks[variant].box];
  if (backgroundColor) box.push({ backgroundColor, borderColor: backgroundColor });
  const text: TextStyle[] = [looks[variant].text];
  if (fontColor) text.push({ color: fontColor });
  if (fontSize) text.push({ fontSize, lineHeight: fontSize });
  if (fontFamily) text.push({ fontFamily });
  // Without an action it is a plain view, or screen readers would call it a disabled button.
  const Box = onPress ? TouchableOpacity : View;
  return (
    <Box
      accessibilityRole={onPress ? 'button' : undefined}
      disabled={onPress && disabled}
      onPress={onPress}
      style={[box, { alignSelf: position === 'end' ? 'flex-end' : 'flex-start' }]}
    >
      {onPress && <TouchRoom />}
      <CustomText value={value} style={text} />
    </Box>
  );
}

const styles = StyleSheet.create({
  chip: { margin: 4, alignItems: 'center', justifyContent: 'center', borderRadius: 25, borderWidth: 1 },
});

const looks = {
  light: {
    box: { padding: 8, backgroundColor: colors.white, borderColor: colors.white },
    text: { fontFamily: Fonts.OpenSansSemiBold600, fontSize: 16, color: colors.greyLighter },
  },
  dark: {
    box: { padding: 14, backgroundColor: colors.charcoalDark, borderColor: colors.charcoalDark },
    text: { fontFamily: Fonts.OpenSansRegular400, fontSize: 14, color: colors.white },
  },
};
