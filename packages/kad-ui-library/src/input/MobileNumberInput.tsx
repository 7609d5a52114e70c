import { useRef, useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Fonts } from '../fonts';
import { CustomText } from '../text/CustomText';
import { theme } from '../theme';
import { ChooseCountry, type ChooseCountryHandle } from './ChooseCountry';
import { DisabledOverlay } from './DisabledOverlay';
import { nationalNumber } from './nationalNumber';
import { type CheckResult, parsePhoneNumber, validatePhoneNumber } from './phoneNumber';
import { TextInput, type TextInputProps } from './TextInput';

const { colors } = theme;

export interface MobileNumberValue {
  /** With the plus sign: "+27". */
  callingCode: string;
  countryCode: string;
  value: string;
}

export interface MobileNumberInputProps
  extends Pick<
    TextInputProps,
    | 'ref'
    | 'label'
    | 'isTouched'
    | 'hideValidation'
    | 'hideAlertIcon'
    | 'hideError'
    | 'marginTop'
    | 'marginBottom'
    | 'onSubmitEditing'
    | 'testID'
  > {
  value: string;
  onChange: (number: MobileNumberValue, check: CheckResult) => void;
  onBlur?: () => void;
  defaultCountryCode?: string;
  defaultCallingCode?: string;
  disableCountryPicker?: boolean;
  disabled?: boolean;
}

export function MobileNumberInput({
  value,
  onChange,
  onBlur,
  label = 'Mobile Number',
  defaultCountryCode = 'ZA',
  defaultCallingCode = '+27',
  disableCountryPicker = false,
  disabled = false,
  ...field
}: MobileNumberInputProps) {
  const chooser = useRef<ChooseCountryHandle>(null);
  const [country, setCountry] = useState(() => {
    const parsed = parsePhoneNumber(value);
    return {
      countryCode: parsed?.country ?? defaultCountryCode,
      callingCode: parsed ? `+${parsed.countryCallingCode}` : defaultCallingCode,
    };
  });
  const [error, setError] = useState<string>();

  const change = (typed: string) => {
    const number = nationalNumber(typed, country.callingCode);
    const check = validatePhoneNumber(number, country.countryCode);
    setError(check === true || number === '' ? undefined : check);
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
        {...field}
        label={label}
        placeholder="0831234567"
        useFloatingPlaceholder
        placeholderPaddingLeft={16}
        textInputValue={value}
        handleOnChange={change}
        handleOnBlur={onBlur}
        keyboardType="number-pad"
        autoComplete="tel"
        textContentType="telephoneNumber"
        width="100%"
        paddingLeft={16}
        textAlign="left"
        fontFamily={Fonts.OpenSansSemiBold600}
        error={error}
        isValidated={value !== '' && !error}
        isEditable={!disabled}
        showPaddedBorder={disabled}
        leftComponent={
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={country.callingCode}
            disabled={disableCountryPicker || disabled}
            onPress={() => chooser.current?.show()}
            style={styles.callingCodeButton}
          >
            {disabled && <DisabledOverlay isPadded squareRight />}
            <CustomText
              value={country.callingCode}
              testID={country.countryCode}
              accessibilityLabel={country.countryCode}
              fontSize={14}
              fontColor={disabled ? colors.greyLighter : colors.greyLight}
              textAlign="center"
              textTransform="uppercase"
            />
          </TouchableOpacity>
        }
      />
      <ChooseCountry ref={chooser} onSelectCountry={selectCountry} />
    </>
  );
}

const styles = StyleSheet.create({
  callingCodeButton: {
    width: 50,
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    borderRightWidth: 1,
    borderRightColor: colors.skyDark,
  },
});
