import { MobileNumberInput, parsePhoneNumber } from 'kad-ui-library';
import { useState } from 'react';

interface PhoneNumberInputProps {
  numberValue: string;
  /** With the calling code, at every change. */
  handleMobileNumberChange: (number: string) => void;
}

export function PhoneNumberInput({ numberValue, handleMobileNumberChange }: PhoneNumberInputProps) {
  const [initial] = useState(() => parsePhoneNumber(numberValue));
  const [number, setNumber] = useState<string>(initial?.nationalNumber ?? numberValue);
  return (
    <MobileNumberInput
      value={number}
      defaultCountryCode={initial?.country}
      defaultCallingCode={initial ? `+${initial.countryCallingCode}` : undefined}
      onChange={({ callingCode, value }) => {
        setNumber(value);
        handleMobileNumberChange(callingCode + value);
      }}
    />
  );
}
