import { appendFileSync, chmodSync, existsSync, renameSync, statSync } from 'node:fs';
import { join } from 'node:path';
import type { FastifyInstance } from 'fastify';
import { maskAddress } from './maskAddress';

const FULL_AT_BYTES = 10 * 1024 * 1024;

/** One line for each answer, in a file of its own: the console is for the people who start the app. */
export function accessLog(server: FastifyInstance, folder: string) {
  const path = join(folder, 'access.log');
  if (existsSync(path) && statSync(path).size > FULL_AT_BYTES) renameSync(path, join(folder, 'access.former.log'));
  if (existsSync(path)) chmodSync(path, 0o600);
  server.addHook('onResponse', async (request, reply) => {
    const line = `${request.method} ${maskAddress(request.url)} ${reply.statusCode} ${Math.round(reply.elapsedTime)} ms`;
    try {
      appendFileSync(path, `${new Date().toISOString()} ${line}\n`, { mode: 0o600 });
    } catch {
      // A full disk or a deleted folder costs the line, not the answer.
    }
  });
}
