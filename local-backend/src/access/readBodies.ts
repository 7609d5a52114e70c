import type { FastifyInstance } from 'fastify';

/** The app sends JSON under several content types, and some calls announce a body without having one. */
export function readBodies(server: FastifyInstance) {
  const parseJson = server.getDefaultJsonParser('remove', 'remove');
  server.removeAllContentTypeParsers();
  server.addContentTypeParser('*', { parseAs: 'string' }, (request, body, done) => {
    const text = String(body);
    if (/^\s*[[{]/.test(text)) parseJson(request, text, done);
    else done(null, text || undefined);
  });
}
