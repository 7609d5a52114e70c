import type { FastifyInstance } from 'fastify';

/** The app's page comes from another port and sends many headers of its own, to every service. */
export function allowApp(server: FastifyInstance) {
  server.addHook('onRequest', async (request, reply) => {
    reply.header('access-control-allow-origin', '*');
    reply.header('access-control-expose-headers', '*');
    if (request.method !== 'OPTIONS') return;
    return reply
      .header('access-control-allow-methods', 'GET, POST, PUT, PATCH, DELETE')
      .header('access-control-allow-headers', request.headers['access-control-request-headers'] ?? '*')
      .header('access-control-max-age', 86400)
      .code(204)
      .send();
  });
}
