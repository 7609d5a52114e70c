import { CustomText, type CustomTextProps, Fonts, theme } from 'kad-ui-library';

const { colors } = theme;

export const RowTitle = (text: CustomTextProps) => (
  <CustomText
    fontSize={16}
    lineHeight={22}
    fontFamily={Fonts.OpenSansBold700}
    fontColor={colors.charcoalbase}
    {...text}
  />
);

export const RowNote = (text: CustomTextProps) => (
  <CustomText fontSize={12} lineHeight={16} fontColor={colors.greyLight} {...text} />
);
