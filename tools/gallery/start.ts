import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { startBackend } from '../../local-backend/src/server';
import { needsPort, root, rsbuild, start } from '../commands';

const port = process.env.GALLERY_PORT || '8082';
await needsPort('GALLERY_PORT', Number(port));
const url = `http://localhost:${port}`;

// The pictures of products come from a back end of the gallery's own, on any free port.
const stateDir = mkdtempSync(join(tmpdir(), 'gallery-'));
process.once('exit', () => rmSync(stateDir, { recursive: true }));
const backend = await startBackend({ port: 0, stateDir });

const server = start(rsbuild('dev', '--port', port), {
  folder: `${root}tools/gallery`,
  env: { EXPO_PUBLIC_BACKEND_URL: backend.url },
});
server.stdout?.pipe(process.stdout);
server.stderr?.pipe(process.stderr);
server.once('exit', (code) => process.exit(code ?? 1));

while (!(await fetch(url).catch(() => undefined))) await new Promise((resolve) => setTimeout(resolve, 300));
console.log(`Gallery: ${url}`);
