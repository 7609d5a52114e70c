import { CustomText, callingCodeOf, Fonts, parsePhoneNumber, TextInput, theme } from 'kad-ui-library';
import { Drawing, Line, TickMark } from 'kad-ui-library/artwork';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Circle } from 'react-native-svg';
import { CountryPickerModal } from './CountryPickerModal';
import { DEFAULT_COUNTRY_CODE } from './countries';

const { colors } = theme;

interface PhoneNumberInputProps {
  numberValue: string;
  /** With the calling code, at every change. */
  handleMobileNumberChange: (number: string) => void;
}

interface Entry {
  callingCode: string;
  nationalNumber: string;
  isValid: boolean;
}

export function PhoneNumberInput({ numberValue, handleMobileNumberChange }: PhoneNumberInputProps) {
  const [{ callingCode, nationalNumber, isValid }, setEntry] = useState(() => firstEntry(numberValue));
  const [isPickerOpen, setIsPickerOpen] = useState(false);

  function change(entry: Entry) {
    setEntry(entry);
    handleMobileNumberChange(`+${entry.callingCode}${entry.nationalNumber}`);
  }

  const type = (text: string) =>
    change({ callingCode, nationalNumber: text, isValid: !!parsePhoneNumber(`+${callingCode}${text}`)?.isValid() });

  function chooseCountry(country: string) {
    const code = callingCodeOf(country);
    if (code)
      change({ callingCode: code, nationalNumber, isValid: !!parsePhoneNumber(nationalNumber, country)?.isValid() });
    setIsPickerOpen(false);
  }

  return (
    <>
      <TextInput
        accessibilityLabel="Mobile Number"
        textInputValue={nationalNumber}
        handleOnChange={type}
        keyboardType="phone-pad"
        width="100%"
        paddingLeft={10}
        fontFamily={Fonts.OpenSansRegular400}
        fontColor={colors.greyLight}
        leftComponent={
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={`Country code +${callingCode}`}
            onPress={() => setIsPickerOpen(true)}
            style={styles.callingCode}
          >
            <CustomText value={`+${callingCode}`} fontSize={14} fontColor={colors.greyLight} />
          </TouchableOpacity>
        }
        rightComponent={<ValidationIndicator valid={isValid} />}
      />
      {isPickerOpen && (
        <CountryPickerModal
          visible
          onCountrySelected={chooseCountry}
          onCloseButtonPress={() => setIsPickerOpen(false)}
        />
      )}
    </>
  );
}

/** An empty field is not marked as wrong before the customer has touched it. */
function firstEntry(value: string): Entry {
  const number = parsePhoneNumber(value);
  return {
    callingCode: number?.countryCallingCode ?? callingCodeOf(DEFAULT_COUNTRY_CODE) ?? '',
    nationalNumber: number?.nationalNumber ?? value,
    isValid: number?.isValid() ?? value === '',
  };
}

function ValidationIndicator({ valid }: { valid: boolean }) {
  const size = valid ? 25 : 24;
  return (
    <View accessible accessibilityRole="image" accessibilityLabel={valid ? 'Valid' : 'Not valid'} style={styles.mark}>
      <Drawing width={size} height={size} viewBox="0 0 24 24">
        <Circle cx={12} cy={12} r={12} fill={valid ? colors.positiveBase : colors.specialRed} />
        {valid ? <TickMark color={colors.white} /> : <Line d="M8.5 8.5l7 7m0-7l-7 7" stroke={colors.white} />}
      </Drawing>
    </View>
  );
}

const styles = StyleSheet.create({
  callingCode: {
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 56,
    padding: 10,
    borderRightWidth: 1,
    borderColor: colors.skyDark,
  },
  mark: { marginHorizontal: 14 },
});
