import { spawn } from 'node:child_process';
import { networkInterfaces } from 'node:os';
import { resolve } from 'node:path';
import { loadEnv } from '@rsbuild/core';
import appJson from '../app/app.json' with { type: 'json' };
import { claimFolder } from '../local-backend/src/claimFolder';
import { NotSaved } from '../local-backend/src/core/folder';
import { startBackend } from '../local-backend/src/server';
import { expo, needsPort, root } from './commands';
import { buildForBrowser, serveToBrowser } from './webBuild';

const port = Number(process.env.PORT || 4000);
const webPort = Number(process.env.WEB_PORT || 8081);
const stateDir = resolve(process.env.STATE_DIR || `${root}.local`);
const backend = { port, stateDir, log: console.log };
const app = `${root}app`;
const SIGN_IN = 'Sign in as 082 000 0001. The PIN and the date of birth appear here.';

await needsPort('PORT', port);
await needsStateDir();
try {
  if (process.argv.includes('--built')) await startBuilt();
  else if (process.argv.includes('--phones')) await startForPhones();
  else await startDevelopment();
} catch (error) {
  // The folder has told already why nothing can be saved.
  if (!(error instanceof NotSaved)) throw error;
  process.exit(1);
}

async function needsStateDir() {
  const holder = await claimFolder(stateDir, `port ${port} (process ${process.pid})`);
  if (!holder) return;
  console.error(
    `The shop on ${holder} keeps its state in ${stateDir}. Stop it, or choose another folder with STATE_DIR`,
  );
  process.exit(1);
}

async function startBuilt() {
  console.log('Building the app for the browser …');
  // Beside the state, so that a build for another port or for the journeys leaves this one alone.
  const webRoot = await buildForBrowser(`${stateDir}/web`);
  const { url } = await startBackend({ ...backend, webRoot });
  console.log(`Ready: ${url}\n${SIGN_IN}`);
}

async function startDevelopment() {
  await needsPort('WEB_PORT', webPort);
  const { url } = await startBackend({ ...backend, appUrl: `http://localhost:${webPort}` });
  const page = await serveToBrowser(app, webPort, configuredBackend() || url);
  console.log(`Ready: ${page}\n${SIGN_IN}`);
}

async function startForPhones() {
  await needsPort('WEB_PORT', webPort);
  await startBackend({ ...backend, host: '0.0.0.0' });
  const url = configuredBackend() || `http://${localNetworkAddress()}:${port}`;
  console.log(`Phones reach the back end at ${url}\n${SIGN_IN}`);
  // Expo shows its QR code and takes keys only when it has the terminal itself.
  const [program = '', ...args] = [
    ...expo,
    'start',
    '--dev-client',
    '--scheme',
    appJson.expo.scheme,
    '--port',
    String(webPort),
  ];
  const metro = spawn(program, args, {
    cwd: app,
    // In one piece: each page that loads by itself would bring megabytes of shared code again.
    env: { ...process.env, EXPO_NO_TELEMETRY: '1', EXPO_NO_METRO_LAZY: '1', EXPO_PUBLIC_BACKEND_URL: url },
    stdio: 'inherit',
  });
  metro.once('exit', (code) => process.exit(code ?? 1));
  process.once('exit', () => metro.kill());
}

/** From the environment or from app/.env. */
function configuredBackend() {
  return loadEnv({ cwd: app, mode: 'development', prefixes: ['EXPO_PUBLIC_'] }).rawPublicVars.EXPO_PUBLIC_BACKEND_URL;
}

/** Home and office networks come before those of containers and VPNs. Without a network, simulators still work. */
function localNetworkAddress() {
  const addresses = Object.values(networkInterfaces())
    .flatMap((entries) => entries ?? [])
    .filter(({ family, internal }) => family === 'IPv4' && !internal)
    .map(({ address }) => address);
  const startingWith = (prefix: string) => addresses.find((address) => address.startsWith(prefix));
  return startingWith('192.168.') ?? startingWith('10.') ?? addresses[0] ?? 'localhost';
}
