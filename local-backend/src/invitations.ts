import type { FastifyInstance } from 'fastify';

/** Plays the attribution service: a shared link that is pasted into a browser opens the app with that link. */
export function redirectInvitations(server: FastifyInstance, appUrl = '') {
  server.get('/invite', ({ protocol, host, url }, reply) =>
    reply.redirect(`${appUrl}/?link=${encodeURIComponent(`${protocol}://${host}${url}`)}`),
  );
}
