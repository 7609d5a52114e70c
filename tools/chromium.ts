import { existsSync, readFileSync } from 'node:fs';
import { delimiter } from 'node:path';
import { run } from './commands';

const WHOLE_BROWSERS = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
const HEADLESS_SHELL = 'chromium-headless-shell';

/** The whole browser: the setting CHROMIUM, one on the PATH, or Debian's package. */
export async function findChromium() {
  const program = process.env.CHROMIUM || onPath(WHOLE_BROWSERS) || (await installOnDebian('chromium'));
  if (program) return program;
  throw new Error('Chromium is missing. Install it, or name its program in the setting CHROMIUM.');
}

/** The browser for the journeys: without windows, it needs a third less of the processor. Only Debian packs it. */
export async function findHeadlessShell() {
  const program = process.env.CHROMIUM || onPath([HEADLESS_SHELL]) || (await installOnDebian(HEADLESS_SHELL));
  return program || (await findChromium());
}

function onPath(names: string[]) {
  const folders: string[] = (process.env.PATH ?? '').split(delimiter);
  return names.flatMap((name) => folders.map((folder) => `${folder}/${name}`)).find((file) => existsSync(file));
}

async function installOnDebian(name: string) {
  const system = '/etc/os-release';
  const isDebian = existsSync(system) && /^ID=debian$/m.test(readFileSync(system, 'utf8'));
  if (!isDebian || process.getuid?.() !== 0) return undefined;
  console.log(`Installing ${name} …`);
  await run(['apt-get', 'update']);
  await run(['apt-get', 'install', '-y', '--no-install-recommends', name], {
    env: { DEBIAN_FRONTEND: 'noninteractive' },
  });
  return onPath([name]);
}
