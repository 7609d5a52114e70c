const TOO_YOUNG = 'Sorry, you need to be 18 years or older to create an account';

/**
 * The day as YYYY-MM-DD, out of any form in which the services, the customer or this phone's store write a birth
 * date: YYYY-MM-DD, DD-MM-YYYY or DD/MM/YYYY. Undefined when the text is no date.
 */
function calendarDay(text: string | null | undefined) {
  const [first = '', month = '', last = ''] = text?.split('T')[0]?.split(/[-/]/) ?? [];
  const [year, day] = first.length === 4 ? [first, last] : [last, first];
  const written = `${year}-${month}-${day}`;
  return /^\d{4}-(0[1-9]|1[0-2])-(0[1-9]|[12]\d|3[01])$/.test(written) ? written : undefined;
}

/** Compares birth dates in any of those forms. Two absent dates are equal. */
export function isSameDay(one: string | null | undefined, other: string | null | undefined) {
  return (calendarDay(one) ?? one) === (calendarDay(other) ?? other);
}

/** DD/MM/YYYY as the services ask for it. Anything shorter or longer comes back as it is. */
export function formatDOB(text: string) {
  return text.length === 10 ? text.split('/').reverse().join('-') : text;
}

/** Null: a date of birth. A text: the message to show; empty while the date is not complete. */
export function isDateOfBirth(text: string, mustBeAdult = true) {
  const isComplete = text.length > 9;
  if (mustBeAdult && isComplete && !isAdult(calendarDay(text))) return TOO_YOUNG;
  if (/^(0[1-9]|[12]\d|3[01])\/(0[1-9]|1[0-2])\/(19|20)\d\d$/.test(text)) return null;
  return isComplete ? 'Invalid date of birth' : '';
}

/** The message for an ID number whose date is less than 18 years back; it shows as soon as the date is typed. */
export function ageMessageOfId(idNumber: string) {
  return isAdult(calendarDay(getDobFromIDNumberYYYYMMDD(idNumber))) ? null : TOO_YOUNG;
}

function isAdult(day: string | undefined) {
  const today = new Date();
  const limit = new Date(today.getFullYear() - 18, today.getMonth(), today.getDate());
  const latest = [limit.getFullYear(), limit.getMonth() + 1, limit.getDate()]
    .map((part) => String(part).padStart(2, '0'))
    .join('-');
  return day !== undefined && day <= latest;
}

/** An ID number begins with YYMMDD; a year that is still to come is one of the last century. */
function dateInId(idNumber: string) {
  const year = idNumber.slice(0, 2);
  const century = Number(year) > new Date().getFullYear() - 2000 ? '19' : '20';
  return { year: century + year, month: idNumber.slice(2, 4), day: idNumber.slice(4, 6) };
}

export function getDobFromIDNumberYYYYMMDD(idNumber: string) {
  const { year, month, day } = dateInId(idNumber);
  return `${year}-${month}-${day}`;
}

export function getDobFromIDNumber(idNumber: string) {
  const { year, month, day } = dateInId(idNumber);
  return `${day}-${month}-${year}`;
}

export function getDOB(idNumber: string) {
  const { year, month, day } = dateInId(idNumber);
  return `${day}/${month}/${year}`;
}
