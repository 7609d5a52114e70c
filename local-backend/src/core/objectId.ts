import { randomBytes } from 'node:crypto';

/** 24 hexadecimal digits, as the records of the delivery services carry them. */
export const newObjectId = () => randomBytes(12).toString('hex');
