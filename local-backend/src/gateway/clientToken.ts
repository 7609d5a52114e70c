import { createHmac, randomBytes } from 'node:crypto';
import type { Shop } from '../core/shop';

const sign = (secret: string, id: string) => createHmac('sha256', secret).update(id).digest('base64url');

/** The app's own token, before anyone has signed in. It is signed, not kept: the app asks for one before each call. */
export function newClientToken({ secret }: Shop): string {
  const id = randomBytes(9).toString('base64url');
  return `${id}.${sign(secret, id)}`;
}

export function isClientToken({ secret }: Shop, token: string): boolean {
  const [id = '', signature] = token.split('.');
  return signature === sign(secret, id);
}
