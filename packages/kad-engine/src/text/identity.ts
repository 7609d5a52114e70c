export const removeNonNumber = (text = '') => text.replace(/\D/g, '');

/** Puts the separators into a date while it is typed: DD/MM/YYYY. */
export function formatDate(text?: string) {
  const digits = removeNonNumber(text).slice(0, 8);
  return [digits.slice(0, 2), digits.slice(2, 4), digits.slice(4)].filter(Boolean).join('/');
}

/** Moves the mark of a made-up passport number to its end. */
export const rearrangeDummyPassportNumber = (text: string) => text.replace(/^(MIG|DUM)(.*)$/s, '$2$1');
