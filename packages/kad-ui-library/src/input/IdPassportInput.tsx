import { Keyboard, StyleSheet, TouchableOpacity } from 'react-native';
import { Fonts } from '../fonts';
import { addPrefix } from '../testIds';
import { CustomText } from '../text/CustomText';
import { theme } from '../theme';
import {
  southAfricanIdDigits,
  validatePassport,
  validateSouthAfricanId,
  validateSouthAfricanIdOfAnyAge,
} from './identityNumbers';
import type { CheckResult } from './phoneNumber';
import { TextInput, type TextInputProps } from './TextInput';

const variants = {
  said: {
    // The age rule is for opening an account; someone in the customer's care may be a child.
    checks: { self: validateSouthAfricanId, someoneElse: validateSouthAfricanIdOfAnyAge },
    keyboardType: 'numeric',
    returnKeyType: 'done',
    label: 'SA ID Number',
    placeholder: 'Enter SA ID Number',
    toggle: { self: 'Use my passport', someoneElse: 'Use passport' },
  },
  passport: {
    checks: { self: validatePassport, someoneElse: validatePassport },
    keyboardType: 'default',
    maxLength: 15,
    returnKeyType: 'next',
    label: 'Passport Number',
    placeholder: 'Enter Passport Number',
    toggle: { self: 'Use my SA ID', someoneElse: 'Use\nSA ID' },
  },
} as const;

export interface IdPassportInputProps
  extends Pick<
    TextInputProps,
    'ref' | 'isTouched' | 'hideValidation' | 'hideError' | 'marginTop' | 'marginBottom' | 'onSubmitEditing' | 'testID'
  > {
  value: string;
  variant: keyof typeof variants;
  /** Whose number it is. */
  relationship?: 'self' | 'someoneElse';
  onChange: (text: string, check: CheckResult) => void;
  onToggleIdType?: () => void;
  hideToggle?: boolean;
  toggleColor?: string;
  onBlur?: () => void;
}

export function IdPassportInput({
  value,
  variant,
  relationship = 'self',
  onChange,
  onToggleIdType,
  hideToggle = false,
  toggleColor = theme.colors.greyLighter,
  onBlur,
  hideValidation = false,
  ...field
}: IdPassportInputProps) {
  const { checks, toggle, ...settings } = variants[variant];
  const check = checks[relationship];
  const result = check(value);
  const change = (typed: string) => {
    const text = variant === 'said' ? southAfricanIdDigits(typed) : typed;
    onChange(text, text === '' || check(text));
  };
  return (
    <TextInput
      {...settings}
      {...field}
      textInputValue={value}
      handleOnChange={change}
      handleOnBlur={onBlur}
      width="100%"
      paddingLeft={16}
      textAlign="left"
      fontFamily={Fonts.OpenSansSemiBold600}
      fontColor={theme.colors.charcoalDark}
      isValidated={result === true}
      error={result === true ? undefined : result}
      hideValidation={hideValidation || value === ''}
      rightComponent={
        hideToggle || value !== '' ? null : (
          <TouchableOpacity
            accessibilityRole="button"
            testID={addPrefix('toggle', field.testID)}
            onPress={() => {
              Keyboard.dismiss();
              onToggleIdType?.();
            }}
            style={styles.toggle}
          >
            <CustomText
              value={toggle[relationship]}
              fontSize={12}
              fontFamily={Fonts.OpenSansSemiBold600}
              fontColor={toggleColor}
              textAlign="center"
              width="100%"
            />
          </TouchableOpacity>
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  toggle: { width: 51, height: '100%', marginRight: 13, alignItems: 'center', justifyContent: 'center' },
});
