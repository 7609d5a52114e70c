import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { startBackend } from '../../local-backend/src/server';
import { needsPort, root } from '../commands';
import { serveToBrowser } from '../webBuild';

const port = Number(process.env.GALLERY_PORT || 8082);
await needsPort('GALLERY_PORT', port);

// The pictures of products come from a back end of the gallery's own, on any free port.
const stateDir = mkdtempSync(join(tmpdir(), 'gallery-'));
process.once('exit', () => rmSync(stateDir, { recursive: true }));
const backend = await startBackend({ port: 0, stateDir });

console.log(`Gallery: ${await serveToBrowser(`${root}tools/gallery`, port, backend.url)}`);
