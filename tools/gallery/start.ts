import { expo, needsPort, root, start } from '../commands';

const port = process.env.GALLERY_PORT || '8082';
await needsPort('GALLERY_PORT', Number(port));
const url = `http://localhost:${port}`;

const server = start([...expo, 'start', '--port', port], {
  folder: `${root}tools/gallery`,
  // The bundler looks for code that loads later inside the gallery's own folder, and fails.
  env: { EXPO_NO_TYPESCRIPT_SETUP: '1', EXPO_NO_METRO_LAZY: '1' },
});
server.stdout?.pipe(process.stdout);
server.stderr?.pipe(process.stderr);
server.once('exit', (code) => process.exit(code ?? 1));

while (!(await fetch(url).catch(() => undefined))) await new Promise((resolve) => setTimeout(resolve, 300));
console.log(`Gallery: ${url}`);
