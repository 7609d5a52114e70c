import { CustomText, type CustomTextProps, Fonts, theme } from 'kad-ui-library';

/** The heading of a page or sheet. */
export const Title = (text: CustomTextProps) => (
  <CustomText
    accessibilityRole="header"
    headingLevel={1}
    fontFamily={Fonts.OpenSansExtraBold800}
    fontColor={theme.colors.charcoalDark}
    textTransform="uppercase"
    {...text}
  />
);
