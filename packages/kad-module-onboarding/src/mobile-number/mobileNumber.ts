export interface MobileNumber {
  /** National number. */
  value: string;
  /** With the plus sign: "+27". */
  callingCode: string;
  /** Two letters: "ZA". */
  countryCode: string;
}

/** The number in international form. */
export function getMobileNumber({ value, callingCode }: MobileNumber) {
  return callingCode + (callingCode === '+27' ? value.replace(/^0/, '') : value);
}
