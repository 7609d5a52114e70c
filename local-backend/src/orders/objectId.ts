import { randomBytes } from 'node:crypto';

/** 24 hexadecimal digits, as carts, lines and orders carry them. */
export const newObjectId = () => randomBytes(12).toString('hex');
