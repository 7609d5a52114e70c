import { theme } from 'kad-ui-library';
import { StyleSheet, type TextProps } from 'react-native';
import { StyledText } from '../../ui/text/StyledText';

const { colors } = theme;

export function CardText({ text, isBold, style }: { text?: string; isBold?: boolean } & Pick<TextProps, 'style'>) {
  return (
    <StyledText
      fontWeight={isBold ? '700' : '400'}
      fontColor={isBold ? colors.charcoalDark : colors.greyLight}
      style={style}
    >
      {text}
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
