/*
 * Lays out up to two full-width buttons in a white panel with rounded top corners, the primary one
 * above. Each button starts from a preset look, over which the caller's props are spread, so a
 * caller can change any part of it, such as the colour or height.
 */
import { Button, type ButtonProps, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

const { colors } = theme;

export interface FooterButtons {
  primaryButton?: ButtonProps;
  secondaryButton?: ButtonProps;
}

interface PharmacyFooterButtonsProps extends FooterButtons {
  addShadow?: boolean;
  /** In a sheet, which keeps clear of the phone's bottom bar itself. */
  removeBottomPadding?: boolean;
}

export function PharmacyFooterButtons({
  primaryButton,
  secondaryButton,
  addShadow = false,
  removeBottomPadding = false,
}: PharmacyFooterButtonsProps) {
  const { bottom } = useSafeAreaInsets();
  // Without a bottom bar, a filled button would touch the edge of the screen.
  const minimum = secondaryButton ? 0 : theme.padding;
  // The larger value wins rather than the sum. With a bottom inset of 34 and a secondary button
  // the result is 34; in a sheet it is 0. With no secondary button it never falls below
  // `theme.padding`.
  const paddingBottom = Math.max(removeBottomPadding ? 0 : bottom, minimum);
  return (
    <View testID="footer-btn-container" style={[styles.panel, addShadow && styles.shadow, { paddingBottom }]}>
      {primaryButton && <Button {...primaryLook} {...primaryButton} />}
      {secondaryButton && <Button {...secondaryLook} {...secondaryButton} />}
    </View>
  );
}

const shape = { height: 56, width: '100%', fontSize: 16, borderRadius: 15 } as const;

/**
 * A property added here is a default for each primary button, not a fixed rule.
 */
const primaryLook = {
  ...shape,
  buttonColor: colors.curavoTeal,
  titleColor: colors.white,
  fontFamily: Fonts.OpenSansExtraBold800,
};

const secondaryLook = {
  ...shape,
  buttonColor: colors.white,
  titleColor: colors.charcoalbase,
  fontFamily: Fonts.OpenSansBold700,
};

const styles = StyleSheet.create({
  panel: {
    padding: theme.padding,
    borderTopLeftRadius: theme.borderRadius,
    borderTopRightRadius: theme.borderRadius,
    backgroundColor: colors.white,
  },
  shadow: { boxShadow: '0px 0px 24px 0px rgba(0, 0, 0, 0.1)' },
});
