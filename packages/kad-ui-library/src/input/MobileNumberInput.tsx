import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { TouchableOpacity, View } from 'react-native';
import styled from 'styled-components/native';
import { Fonts } from '../fonts';
import { CustomText } from '../text/CustomText';
import { theme } from '../theme';
import { ChooseCountry, type ChooseCountryHandle } from './ChooseCountry';
import { nationalNumber } from './nationalNumber';
import { type CheckResult, parsePhoneNumber, validatePhoneNumber } from './phoneNumber';
import { TextInput, type TextInputHandle } from './TextInput';

const { colors } = theme;

export interface MobileNumberValue {
  /** With the plus sign: "+27". */
  callingCode: string;
  countryCode: string;
  value: string;
}

export interface MobileNumberInputProps {
  ref?: Ref<Pick<TextInputHandle, 'focus' | 'clear'>>;
  value: string;
  onChange: (number: MobileNumberValue, check: CheckResult) => void;
  onBlur?: () => void;
  onSubmitEditing?: () => void;
  isTouched?: boolean;
  label?: string;
  defaultCountryCode?: string;
  defaultCallingCode?: string;
  hideValidation?: boolean;
  hideAlertIcon?: boolean;
  hideError?: boolean;
  disableCountryPicker?: boolean;
  disabled?: boolean;
  marginTop?: string;
  marginBottom?: string;
  testID?: string;
}

export function MobileNumberInput({
  ref,
  value,
  onChange,
  onBlur,
  onSubmitEditing,
  isTouched,
  label = 'Mobile Number',
  defaultCountryCode = 'ZA',
  defaultCallingCode = '+27',
  hideValidation,
  hideAlertIcon,
  hideError,
  disableCountryPicker = false,
  disabled = false,
  marginTop,
  marginBottom,
  testID,
}: MobileNumberInputProps) {
  const input = useRef<TextInputHandle>(null);
  const chooser = useRef<ChooseCountryHandle>(null);
  const [country, setCountry] = useState(() => {
    const parsed = parsePhoneNumber(value);
    return {
      countryCode: parsed?.country ?? defaultCountryCode,
      callingCode: parsed ? `+${parsed.countryCallingCode}` : defaultCallingCode,
    };
  });
  const [error, setError] = useState<string>();

  useImperativeHandle(ref, () => ({
    focus: () => input.current?.focus(),
    clear: () => input.current?.clear(),
  }));

  const change = (typed: string) => {
    const number = nationalNumber(typed, country.callingCode);
    const check = validatePhoneNumber(number, country.countryCode);
    setError(check === true || typed === '' ? undefined : check);
    onChange({ ...country, value: number }, check);
  };

  const selectCountry = (countryCode: string, callingCode: string) => {
    setCountry({ countryCode, callingCode });
    setError(undefined);
    onChange({ countryCode, callingCode, value: '' }, true);
  };

  return (
    <>
      <TextInput
        ref={input}
        testID={testID}
        label={label}
        placeholder="0831234567"
        useFloatingPlaceholder
        placeholderPaddingLeft={16}
        textInputValue={value}
        handleOnChange={change}
        handleOnBlur={onBlur}
        onSubmitEditing={onSubmitEditing}
        keyboardType="number-pad"
        autoComplete="tel"
        width="100%"
        paddingLeft="16px"
        fontFamily={Fonts.OpenSansSemiBold600}
        error={error}
        isTouched={isTouched}
        isValidated={value !== '' && !error}
        hideValidation={hideValidation}
        hideAlertIcon={hideAlertIcon}
        hideError={hideError}
        isEditable={!disabled}
        showPaddedBorder={disabled}
        marginTop={marginTop}
        marginBottom={marginBottom}
        leftComponent={
          <StyledCallingCodeButton
            accessibilityRole="button"
            accessibilityLabel={country.callingCode}
            disabled={disableCountryPicker || disabled}
            onPress={() => chooser.current?.show()}
          >
            {disabled && <StyledDisabledTint pointerEvents="none" />}
            <CustomText
              value={country.callingCode}
              testID={country.countryCode}
              accessibilityLabel={country.countryCode}
              fontSize="14px"
              fontColor={disabled ? colors.greyLighter : colors.greyLight}
              textAlign="center"
              textTransform="uppercase"
            />
          </StyledCallingCodeButton>
        }
      />
      <ChooseCountry ref={chooser} onSelectCountry={selectCountry} />
    </>
  );
}

const StyledCallingCodeButton = styled(TouchableOpacity)`
  width: 50px;
  height: 100%;
  align-items: center;
  justify-content: center;
  border-right-width: 1px;
  border-right-color: ${colors.secondary};
`;

const StyledDisabledTint = styled(View)`
  position: absolute;
  top: 4px;
  right: 4px;
  bottom: 4px;
  left: 4px;
  border-top-left-radius: 11px;
  border-bottom-left-radius: 11px;
  background-color: ${colors.skyLightGray};
`;
