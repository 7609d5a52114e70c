/** YYYY-MM-DD, from any of the three forms that the app sends. */
export function isoDate(text: string): string {
  const [, day, month, year] = /^(\d{2})[/-](\d{2})[/-](\d{4})$/.exec(text) ?? [];
  return year ? `${year}-${month}-${day}` : text.slice(0, 10);
}

export const isCalendarDate = (date: string) =>
  /^\d{4}-\d\d-\d\d$/.test(date) && new Date(date).toJSON()?.slice(0, 10) === date;

export const isIdNumber = (number: string) =>
  /^\d{13}$/.test(number) && withCheckDigit(number.slice(0, 12)) === number && isCalendarDate(birthDateOf(number));

/** The date of birth at the start of an ID number; the century is the latest one that is not in the future. */
export function birthDateOf(idNumber: string): string {
  const date = `${idNumber.slice(0, 2)}-${idNumber.slice(2, 4)}-${idNumber.slice(4, 6)}`;
  return `20${date}` > new Date().toISOString() ? `19${date}` : `20${date}`;
}

/** The number with the check digit that makes it valid. */
export function withCheckDigit(digits: string): string {
  const sum = [...digits].reverse().reduce((total, digit, index) => {
    const value = Number(digit) * (index % 2 === 0 ? 2 : 1);
    return total + (value > 9 ? value - 9 : value);
  }, 0);
  return digits + ((10 - (sum % 10)) % 10);
}
