import { readdir, readFile, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';
import { root, run, start } from './commands';

const rsbuild = (...args: string[]) => [
  'node',
  `${root}node_modules/@rsbuild/core/bin/rsbuild.js`,
  ...args,
  '--config',
  `${root}tools/rsbuild.config.ts`,
];

/** Builds the app for the browser, as customers would get it, into the folder, and gives that. */
export async function buildForBrowser(folder: string) {
  const { ok, output } = await run(rsbuild('build'), {
    folder: `${root}app`,
    env: { NODE_ENV: 'production', BUILD_DIR: folder },
  });
  if (!ok) throw new Error(`The app could not be built for the browser.\n${output}`);
  const names = (await readdir(folder, { recursive: true })).filter((name) =>
    /\.(js|css|html|json|svg|ttf)$/.test(name),
  );
  await Promise.all(names.map((name) => compress(join(folder, name))));
  return folder;
}

/** Serves what starts in the folder's `index.ts`, and builds it again at each change. Gives the page's address. */
export async function serveToBrowser(folder: string, port: number, backendUrl: string) {
  const server = start(rsbuild('dev', '--port', String(port), '--log-level', 'error'), {
    folder,
    env: { EXPO_PUBLIC_BACKEND_URL: backendUrl },
  });
  server.stdout?.pipe(process.stdout);
  server.stderr?.pipe(process.stderr);
  server.once('exit', (code) => process.exit(code ?? 1));
  const page = `http://localhost:${port}`;
  // The server answers when its first build is done.
  while (!(await fetch(page).catch(() => undefined))) await wait(300);
  return page;
}

/** The scripts on the way to Home. */
const EARLY_SCRIPT = /\/js\/([^/]+|async\/(start-up|home)\.[^/]+)$/;

/** Beside the file, where the local back end looks for it. */
async function compress(file: string) {
  const content = await readFile(file);
  // The strongest compression saves a twelfth, but would take a minute for all files.
  const params = { [constants.BROTLI_PARAM_QUALITY]: EARLY_SCRIPT.test(file) ? 11 : 7 };
  await writeFile(`${file}.br`, await promisify(brotliCompress)(content, { params }));
  await writeFile(`${file}.gz`, await promisify(gzip)(content));
}
