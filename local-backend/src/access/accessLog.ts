import { createWriteStream } from 'node:fs';
import { join } from 'node:path';
import type { FastifyInstance } from 'fastify';
import { maskAddress } from './maskAddress';

/** One line for each answer, in a file of its own: the console is for the people who start the app. */
export function accessLog(server: FastifyInstance, folder: string) {
  const file = createWriteStream(join(folder, 'access.log'));
  server.addHook('onResponse', async (request, reply) => {
    const line = `${request.method} ${maskAddress(request.url)} ${reply.statusCode} ${Math.round(reply.elapsedTime)} ms`;
    // An answer can still end while the server closes.
    if (file.writable) file.write(`${new Date().toISOString()} ${line}\n`);
  });
  server.addHook('onClose', () => new Promise<void>((resolve) => file.end(resolve)));
}
