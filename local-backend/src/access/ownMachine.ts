import { hostname, networkInterfaces } from 'node:os';
import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import { refuse } from '../core/reply';

/** The last one is how an Android emulator calls the machine it runs on. */
const LOOPBACK_NAMES = ['localhost', '127.0.0.1', '[::1]', '10.0.2.2'];

/** Of a Host or an Origin header. */
const nameIn = (header = '') =>
  header
    .replace(/^https?:\/\//, '')
    .replace(/:\d+$/, '')
    .toLowerCase();

const isLoopback = (header?: string) => LOOPBACK_NAMES.includes(nameIn(header));

/** Also by the names under which a phone on the local network knows this machine. */
function isOwn(header?: string) {
  if (isLoopback(header)) return true;
  const addresses = Object.values(networkInterfaces()).flatMap((list = []) =>
    list.map(({ address, family }) => (family === 'IPv6' ? `[${address}]` : address)),
  );
  const name = hostname().toLowerCase();
  return [...addresses, name, `${name}.local`].includes(nameIn(header));
}

/** Only pages from this machine may read answers, on whatever port they are served. */
export function allowOwnPages(server: FastifyInstance) {
  server.addHook('onRequest', async ({ method, headers }, reply) => {
    // Another site could point a name of its own at this machine, and would then need no permission.
    if (!isOwn(headers.host)) refuse(403, 'This server does not go by that name');
    reply.header('vary', 'origin');
    if (headers.origin && isOwn(headers.origin)) {
      reply.header('access-control-allow-origin', headers.origin).header('access-control-expose-headers', '*');
    }
    if (method !== 'OPTIONS') return;
    return reply
      .header('access-control-allow-methods', 'GET, POST, PUT, PATCH, DELETE')
      .header('access-control-allow-headers', headers['access-control-request-headers'] ?? '*')
      .header('access-control-max-age', 86400)
      .code(204)
      .send();
  });
}

/** Neither another machine nor another site open in the same browser may read PINs or reset the state. */
export async function onlyThisMachine({ ip, headers: { host, origin } }: FastifyRequest, reply: FastifyReply) {
  reply.header('cache-control', 'no-store');
  const isLocal = /^(127\.|::1$|::ffff:127\.)/.test(ip) && isLoopback(host) && (!origin || isLoopback(origin));
  if (!isLocal) refuse(403, 'These routes answer only this machine');
}
