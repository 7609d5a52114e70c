import type { FastifyRequest } from 'fastify';
import { refuse } from '../refuse';

/** The last one is how an Android emulator calls the machine it runs on. */
const isLocal = (host: string) => /^(localhost|127\.0\.0\.1|\[::1\]|10\.0\.2\.2)(:\d+)?$/.test(host);

/** Neither another machine nor another site open in the same browser may read PINs or reset the state. */
export async function onlyThisMachine({ ip, headers }: FastifyRequest) {
  const origin = headers.origin?.replace(/^https?:\/\//, '');
  const isOwn = /^(127\.|::1$|::ffff:127\.)/.test(ip) && isLocal(headers.host ?? '') && (!origin || isLocal(origin));
  if (!isOwn) refuse(403, 'These routes answer only this machine');
}
