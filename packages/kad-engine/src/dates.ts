const twoDigits = (number: number) => String(number).padStart(2, '0');

/** Today on the phone's calendar, YYYY-MM-DD. */
export function getCurrentDate(): string {
  const now = new Date();
  return [now.getFullYear(), twoDigits(now.getMonth() + 1), twoDigits(now.getDate())].join('-');
}
