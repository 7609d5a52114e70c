import { startBackend } from './server';

const { url } = await startBackend({
  port: Number(process.env.PORT || 4000),
  stateDir: process.env.STATE_DIR || '.local',
  log: console.log,
});
console.log(`Local back end: ${url}`);
