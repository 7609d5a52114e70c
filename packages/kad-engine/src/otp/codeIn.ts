/** Four digits directly before a full stop. */
export const codeIn = (text: string) => text.match(/[0-9]{4}(?=\.)/)?.[0] ?? '';
