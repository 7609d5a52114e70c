import { needsPort, root, rsbuild, start } from '../commands';

const port = process.env.GALLERY_PORT || '8082';
await needsPort('GALLERY_PORT', Number(port));
const url = `http://localhost:${port}`;

const server = start(rsbuild('dev', '--port', port), { folder: `${root}tools/gallery` });
server.stdout?.pipe(process.stdout);
server.stderr?.pipe(process.stderr);
server.once('exit', (code) => process.exit(code ?? 1));

while (!(await fetch(url).catch(() => undefined))) await new Promise((resolve) => setTimeout(resolve, 300));
console.log(`Gallery: ${url}`);
