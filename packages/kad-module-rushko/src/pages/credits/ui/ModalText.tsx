import { Fonts, theme } from 'kad-ui-library';
import { Text, type TextProps, type TextStyle } from 'react-native';

interface ModalTextProps extends TextProps, Pick<TextStyle, 'textAlign' | 'fontSize' | 'fontFamily' | 'textTransform'> {
  color?: string;
}

/** Running text of a dialog or sheet. Unlike `CustomText` it takes children, so it can hold bold runs. */
export function ModalText({
  textAlign = 'left',
  fontSize = 16,
  fontFamily = Fonts.OpenSansRegular400,
  color = theme.colors.charcoalbase,
  textTransform,
  style,
  ...text
}: ModalTextProps) {
  return <Text {...text} style={[{ textAlign, fontSize, fontFamily, color, textTransform }, style]} />;
}

/** For a dialog's `title`. */
export const DialogTitle = (props: ModalTextProps) => (
  <ModalText
    accessibilityRole="header"
    textAlign="center"
    fontFamily={Fonts.OpenSansExtraBold800}
    fontSize={18}
    {...props}
  />
);

/** For a dialog's `message`: the look of a plain one. */
export const DialogMessage = (props: ModalTextProps) => (
  <ModalText textAlign="center" fontSize={14} color={theme.colors.greyLight} {...props} />
);
