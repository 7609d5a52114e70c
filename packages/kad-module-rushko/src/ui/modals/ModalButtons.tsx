import { Button, Fonts, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

const { colors } = theme;

/** The two buttons at the foot of a sheet or pop-up. */
export interface ModalButtonsProps {
  primaryButtonOnSelected?: () => void;
  primaryButtonText?: string;
  primaryButtonTextColor?: string;
  primaryButtonBackgroundColor?: string;
  primaryButtonDisabled?: boolean;
  primaryButtonLeftIcon?: ReactNode;
  primaryButtonIcon?: ReactNode;
  hidePrimaryButton?: boolean;
  /** The secondary button shows only with its handler. */
  secondaryButtonOnSelected?: () => void;
  secondaryButtonText?: string;
  secondaryButtonTextColor?: string;
  secondaryButtonBackgroundColor?: string;
  secondaryButtonDisabled?: boolean;
  secondaryButtonIcon?: ReactNode;
}

export function ModalButtons({ testIDPrefix, ...props }: ModalButtonsProps & { testIDPrefix?: string }) {
  return (
    <View style={styles.buttons}>
      {!props.hidePrimaryButton && (
        <Button
          title={props.primaryButtonText}
          width="100%"
          height={56}
          borderRadius={15}
          fontFamily={Fonts.OpenSansExtraBold800}
          titleColor={props.primaryButtonTextColor || colors.white}
          buttonColor={props.primaryButtonBackgroundColor || colors.brindleTeal}
          LeadingIcon={props.primaryButtonLeftIcon}
          Icon={props.primaryButtonIcon}
          disabled={props.primaryButtonDisabled}
          testID={testIDPrefix && `${testIDPrefix}-primary-btn`}
          onPress={() => props.primaryButtonOnSelected?.()}
        />
      )}
      {props.secondaryButtonOnSelected && (
        <Button
          title={props.secondaryButtonText}
          width="100%"
          borderRadius={15}
          fontFamily={Fonts.OpenSansBold700}
          titleColor={props.secondaryButtonTextColor || colors.charcoalDark}
          buttonColor={props.secondaryButtonBackgroundColor || colors.white}
          Icon={props.secondaryButtonIcon}
          disabled={props.secondaryButtonDisabled}
          testID={testIDPrefix && `${testIDPrefix}-secondary-btn`}
          onPress={() => props.secondaryButtonOnSelected?.()}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { alignSelf: 'stretch', gap: theme.margin / 2 },
});
