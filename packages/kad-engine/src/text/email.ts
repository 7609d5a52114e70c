const EMAIL = /^[a-z\d.!#$%&'*+/=?^_`{|}~-]+@([a-z\d-]+\.)+[a-z]{2,}$/i;

export const isEmailAddress = (text: string) => EMAIL.test(text);
