import { CustomText, Fonts, selectedState, TouchRoom, theme } from 'kad-ui-library';
import { Pressable, StyleSheet } from 'react-native';

interface SmallButtonProps {
  title: string;
  onPress: () => void;
  color?: string;
  titleColor?: string;
  borderColor?: string;
  isSelected?: boolean;
}

export function SmallButton({
  title,
  onPress,
  color = theme.colors.skyLight,
  titleColor = theme.colors.charcoalDark,
  borderColor = color,
  isSelected,
}: SmallButtonProps) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={title}
      {...(isSelected !== undefined && selectedState(isSelected))}
      onPress={onPress}
      style={[styles.button, { backgroundColor: color, borderColor }]}
    >
      <TouchRoom />
      <CustomText value={title} fontSize={13} fontFamily={Fonts.OpenSansBold700} fontColor={titleColor} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { minHeight: 36, justifyContent: 'center', paddingHorizontal: 10, borderWidth: 1, borderRadius: 8 },
});
