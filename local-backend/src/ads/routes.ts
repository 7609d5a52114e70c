import type { FastifyInstance } from 'fastify';

/** The ad partner counts how often a sponsored product was seen and pressed; its answer is never read. */
export function adRoutes(server: FastifyInstance) {
  server.get('/ads/v1/resource/:event/:adId', async (_request, reply) => reply.code(204).send());
}
