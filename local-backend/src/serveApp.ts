import files from '@fastify/static';
import type { FastifyInstance } from 'fastify';
import { refuse } from './core/reply';
import { pathOf, type ServiceCallTest } from './local/serviceCalls';

/** Serves the built app. A path that names no file is a place inside the app, so it gets the page. */
export function serveApp(server: FastifyInstance, root: string, isServiceCall: ServiceCallTest) {
  server.register(files, {
    root,
    preCompressed: true,
    cacheControl: false,
    setHeaders: (reply, path) => reply.setHeader('cache-control', cacheControl(path)),
  });
  server.setNotFoundHandler((request, reply) => {
    const path = pathOf(request.url);
    const isPage = request.method === 'GET' && !isServiceCall(path) && !/^\/local\/|\.\w+$/.test(path);
    return isPage ? reply.sendFile('index.html') : refuse(404, 'Not found');
  });
}

/** The bundler writes a hash of the content into the names: such a file never changes. */
const cacheControl = (path: string) =>
  /\.[0-9a-f]{10}\./.test(path) ? 'public, max-age=31536000, immutable' : 'no-cache';
