/*
 * Gives the order history its two text styles: card text, plain or bold, and section headings that
 * screen readers announce as headers.
 */
import { theme } from 'kad-ui-library';
import { StyleSheet, type TextProps } from 'react-native';
import { StyledText } from '../../../ui/text/StyledText';

const { colors } = theme;

interface CardTextProps extends Pick<TextProps, 'style' | 'children'> {
  text?: string;
  isBold?: boolean;
}

/**
 * `isBold` changes the colour along with the weight. `children` follow `text`, which lets a card
 * nest a bold amount in a plain text.
 */
export function CardText({ text, isBold, style, children }: CardTextProps) {
  return (
    <StyledText
      fontWeight={isBold ? '700' : '400'}
      fontColor={isBold ? colors.charcoalDark : colors.greyLight}
      style={style}
    >
      {text}
      {children}
    </StyledText>
  );
}

export function SectionHeading({ text }: { text: string }) {
  return (
    <StyledText
      accessibilityRole="header"
      fontSize={16}
      fontWeight="800"
      fontColor={colors.charcoalbase}
      style={styles.heading}
    >
      {text}
    </StyledText>
  );
}

const styles = StyleSheet.create({
  heading: { marginTop: 8, marginBottom: 12 },
});
