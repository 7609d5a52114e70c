import { unbuilt } from 'kad-engine';

interface PhoneNumberInputProps {
  numberValue: string;
  /** With the calling code, at every change. */
  handleMobileNumberChange: (number: string) => void;
}

export function PhoneNumberInput(_props: PhoneNumberInputProps) {
  unbuilt('PhoneNumberInput');
  return null;
}
