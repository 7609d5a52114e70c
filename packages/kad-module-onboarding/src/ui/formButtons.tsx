import { generateTestId } from 'kad-engine';
import { Button, type ButtonProps, Fonts, theme } from 'kad-ui-library';

const shape = { width: '100%', height: 56, borderRadius: 15, fontSize: 16 } as const;

export const MainButton = ({ testID, ...button }: ButtonProps) => (
  <Button
    {...shape}
    {...button}
    titleColor={theme.colors.white}
    fontFamily={Fonts.OpenSansBold700}
    testID={generateTestId(testID)}
  />
);

export const WhiteButton = ({ testID, ...button }: ButtonProps) => (
  <Button
    {...shape}
    {...button}
    buttonColor={theme.colors.white}
    titleColor={theme.colors.charcoalDark}
    borderColor={theme.colors.skyDark}
    borderWidth={1}
    fontFamily={Fonts.OpenSansBold700}
    testID={generateTestId(testID)}
  />
);
