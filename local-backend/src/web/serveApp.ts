import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { brotliCompressSync, constants, gzipSync } from 'node:zlib';
import files from '@fastify/static';
import type { FastifyInstance } from 'fastify';
import { isServiceCall, pathOf } from '../local/serviceCalls';
import { refuse } from '../refuse';

/** Serves the built app. A path that names no file is a place inside the app, so it gets the page. */
export function serveApp(server: FastifyInstance, root: string) {
  compressFiles(root);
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

/** Compressed at the start, beside the files, and not for each visitor. */
function compressFiles(root: string) {
  const names = readdirSync(root, { recursive: true }).map(String);
  for (const name of names.filter((each) => /\.(js|css|html|json|svg|ttf)$/.test(each))) {
    const text = readFileSync(join(root, name));
    const params = { [constants.BROTLI_PARAM_QUALITY]: 9 };
    writeFileSync(join(root, `${name}.br`), brotliCompressSync(text, { params }));
    writeFileSync(join(root, `${name}.gz`), gzipSync(text));
  }
}
