import { CustomText, type CustomTextProps, Fonts, theme } from 'kad-ui-library';

/** What a page or a sheet is about. */
export const Title = (text: CustomTextProps) => (
  <CustomText
    accessibilityRole="header"
    fontFamily={Fonts.OpenSansExtraBold800}
    fontColor={theme.colors.charcoalBaseBlack}
    textTransform="uppercase"
    {...text}
  />
);
