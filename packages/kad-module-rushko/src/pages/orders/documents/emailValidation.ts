const EMAIL = /^[A-Z0-9._%+-]+@[A-Z0-9.-]+\.[A-Z]{2,4}$/i;

/** True, or what is wrong. An empty field is not wrong yet. */
export const emailValidation = (value?: string) => !value || EMAIL.test(value) || 'Please enter a valid email address';

export const isEmailComplete = (text: string) => !!text.trim() && emailValidation(text.trim()) === true;
