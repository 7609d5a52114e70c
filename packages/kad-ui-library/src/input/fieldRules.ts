// No screen uses this yet.

/** Rules for single fields of any form. They give null, or the message. Only `required` refuses an empty field. */
type Entry<Value> = Value | '' | null | undefined;

export const isEmpty = (value: unknown): value is '' | null | undefined =>
  value === undefined || value === null || value === '';

export const required = (value: unknown) => (value || value === 0 ? null : 'This field is required');

export const optionalRule =
  <Value>(isValid: (value: Value) => boolean, message: string) =>
  (value: Entry<Value>) =>
    isEmpty(value) || isValid(value) ? null : message;

export const maxValue = (most: number) =>
  optionalRule<number | string>((value) => !(Number(value) > most), `Must be less than ${most + 1}`);
export const minValue = (least: number) =>
  optionalRule<number | string>((value) => !(Number(value) < least), `Must be at least ${least}`);

export const minLength = (least: number) =>
  optionalRule<string>(({ length }) => length >= least, `Need ${least} characters or more`);
export const maxLength = (most: number) =>
  optionalRule<string>(({ length }) => length <= most, `Must be ${most} characters or less`);
export const minSelections = (least: number) =>
  optionalRule<unknown[]>(({ length }) => length >= least, `Must select ${least} options or more`);
export const maxSelections = (most: number) =>
  optionalRule<unknown[]>(({ length }) => length <= most, `Must not exceed ${most} options`);

export const number = optionalRule<string>((text) => !Number.isNaN(Number(text)), 'Must be a number');

export const passwordValidation = optionalRule<string>(({ length }) => length >= 8, 'Must be 8 characters or more');
export const passwordConfirmation = (field: string) => (value: string, form: Record<string, string>) =>
  value === form[field] ? null : "Passwords don't match";
export const match = (one: string, other: string, label: string) =>
  one === other ? null : `Does not match ${label} field`;
