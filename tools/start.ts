import { resolve } from 'node:path';
import { startBackend } from '../local-backend/src/server';
import { expo, needsPort, root, rsbuild, start } from './commands';
import { buildForBrowser } from './webBuild';

const port = Number(process.env.PORT || 4000);
const webPort = Number(process.env.WEB_PORT || 8081);
const stateDir = resolve(process.env.STATE_DIR || `${root}.local`);

await needsPort('PORT', port);
if (process.argv.includes('--built')) await startBuilt();
else await startDevelopment();

async function startBuilt() {
  console.log('Building the app for the browser …');
  // Beside the state, so that a build for another port or for the journeys leaves this one alone.
  const webRoot = await buildForBrowser(`${stateDir}/web`);
  const { url } = await startBackend({ port, stateDir, webRoot, log: console.log });
  console.log(`Ready: ${url}`);
}

async function startDevelopment() {
  await needsPort('WEB_PORT', webPort);
  const { url } = await startBackend({ port, stateDir, log: console.log });
  const bundler = process.argv.includes('--phones') ? [...expo, 'start'] : rsbuild('dev');
  const server = start([...bundler, '--port', String(webPort)], {
    folder: `${root}app`,
    env: { EXPO_PUBLIC_BACKEND_URL: url },
  });
  server.stdout?.pipe(process.stdout);
  server.stderr?.pipe(process.stderr);
  server.once('exit', (code) => process.exit(code ?? 1));
  const page = `http://localhost:${webPort}`;
  // The server answers when its first build is done.
  while (!(await fetch(page).catch(() => undefined))) await new Promise((resolve) => setTimeout(resolve, 300));
  console.log(`Ready: ${page}`);
}
