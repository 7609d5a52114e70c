import { type Ref, useImperativeHandle, useRef } from 'react';
import { Keyboard, TouchableOpacity } from 'react-native';
import styled from 'styled-components/native';
import { Fonts } from '../fonts';
import { addPrefix } from '../testIds';
import { CustomText } from '../text/CustomText';
import { theme } from '../theme';
import { validatePassport, validateSouthAfricanId } from './identityNumbers';
import type { CheckResult } from './phoneNumber';
import { TextInput, type TextInputHandle } from './TextInput';

const variants = {
  said: {
    check: validateSouthAfricanId,
    keyboardType: 'numeric',
    maxLength: 13,
    returnKeyType: 'done',
    label: 'SA ID Number',
    placeholder: 'Enter SA ID Number',
    toggle: { self: 'Use my passport', someoneElse: 'Use passport' },
  },
  passport: {
    check: validatePassport,
    keyboardType: 'default',
    maxLength: 15,
    returnKeyType: 'next',
    label: 'Passport Number',
    placeholder: 'Enter Passport Number',
    toggle: { self: 'Use my SA ID', someoneElse: 'Use\nSA ID' },
  },
} as const;

export interface IdPassportInputProps {
  ref?: Ref<TextInputHandle>;
  value: string;
  variant: keyof typeof variants;
  /** Whose number it is. */
  relationship?: 'self' | 'someoneElse';
  onChange: (text: string, check: CheckResult) => void;
  onToggleIdType?: () => void;
  hideToggle?: boolean;
  toggleColor?: string;
  isTouched?: boolean;
  hideValidation?: boolean;
  hideError?: boolean;
  onBlur?: () => void;
  onSubmitEditing?: () => void;
  marginTop?: string;
  marginBottom?: string;
  testID?: string;
}

export function IdPassportInput({
  ref,
  value,
  variant,
  relationship = 'self',
  onChange,
  onToggleIdType,
  hideToggle = false,
  toggleColor = theme.colors.greyLighter,
  isTouched,
  hideValidation = false,
  hideError,
  onBlur,
  onSubmitEditing,
  marginTop,
  marginBottom,
  testID,
}: IdPassportInputProps) {
  const input = useRef<TextInputHandle>(null);
  const { check, toggle, ...settings } = variants[variant];
  const result = check(value);

  useImperativeHandle(ref, () => ({
    focus: () => input.current?.focus(),
    blur: () => input.current?.blur(),
    clear: () => input.current?.clear(),
    isFocused: () => input.current?.isFocused() ?? false,
  }));

  return (
    <TextInput
      {...settings}
      ref={input}
      testID={testID}
      textInputValue={value}
      handleOnChange={(text) => onChange(text, text === '' || check(text))}
      handleOnBlur={onBlur}
      onSubmitEditing={onSubmitEditing}
      width="100%"
      paddingLeft="16px"
      fontFamily={Fonts.OpenSansSemiBold600}
      fontColor={theme.colors.charcoalDark}
      isTouched={isTouched}
      isValidated={result === true}
      error={result === true ? undefined : result}
      hideValidation={hideValidation || value === ''}
      hideError={hideError}
      marginTop={marginTop}
      marginBottom={marginBottom}
      rightComponent={
        hideToggle || value !== '' ? null : (
          <StyledToggle
            accessibilityRole="button"
            testID={addPrefix('toggle', testID)}
            onPress={() => {
              Keyboard.dismiss();
              onToggleIdType?.();
            }}
          >
            <CustomText
              value={toggle[relationship]}
              fontSize="12px"
              fontFamily={Fonts.OpenSansSemiBold600}
              fontColor={toggleColor}
              textAlign="center"
              width="100%"
            />
          </StyledToggle>
        )
      }
    />
  );
}

const StyledToggle = styled(TouchableOpacity)`
  width: 51px;
  height: 100%;
  margin-right: 13px;
  align-items: center;
  justify-content: center;
`;
