import { existsSync } from 'node:fs';
import { delimiter } from 'node:path';
import { run } from './commands';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

function onPath() {
  const folders: string[] = (process.env.PATH ?? '').split(delimiter);
  return names.flatMap((name) => folders.map((folder) => `${folder}/${name}`)).find((file) => existsSync(file));
}

/** The browser for the journeys: the setting CHROMIUM, one on the PATH, or Debian's package. */
export async function findChromium() {
  const known = process.env.CHROMIUM || onPath();
  if (known) return known;
  if (existsSync('/usr/bin/apt-get') && process.getuid?.() === 0) {
    console.log('Installing Chromium …');
    await run(['apt-get', 'update']);
    await run(['apt-get', 'install', '-y', '--no-install-recommends', 'chromium'], {
      env: { DEBIAN_FRONTEND: 'noninteractive' },
    });
    const installed = onPath();
    if (installed) return installed;
  }
  throw new Error('The journeys need Chromium. Install it, or name its program in the setting CHROMIUM.');
}
