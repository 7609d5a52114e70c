import { startBackend } from '../../local-backend/src/server';

const [stateDir = '', webRoot] = process.argv.slice(2);

// A test worker that is killed leaves no server behind.
process.once('disconnect', () => process.exit());

const { url } = await startBackend({ port: 0, stateDir, webRoot: webRoot || undefined, log: console.log });
process.send?.(url);
