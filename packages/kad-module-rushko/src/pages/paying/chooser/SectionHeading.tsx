import { CustomText, Fonts, theme } from 'kad-ui-library';

export function SectionHeading({ value }: { value: string }) {
  return (
    <CustomText
      value={value}
      accessibilityRole="header"
      headingLevel={3}
      fontFamily={Fonts.OpenSansBold700}
      fontSize={16}
      fontColor={theme.colors.charcoalbase}
    />
  );
}
