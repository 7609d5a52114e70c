/** A browser reads no SMS. */
export const listenForSms = (_listener: (text: string) => void) => () => {};
