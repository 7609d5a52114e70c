import { readdir, readFile, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';
import { root, rsbuild, run } from './commands';

/** Builds a project for the browser, as customers would get it, into the folder, and gives that. */
export async function buildForBrowser(folder: string, project = 'app', env: Record<string, string> = {}) {
  const { ok, output } = await run(rsbuild('build'), {
    folder: `${root}${project}`,
    env: { ...env, NODE_ENV: 'production', BUILD_DIR: folder },
  });
  if (!ok) throw new Error(`${project} could not be built for the browser.\n${output}`);
  const names = (await readdir(folder, { recursive: true })).filter((name) =>
    /\.(js|css|html|json|svg|ttf)$/.test(name),
  );
  await Promise.all(names.map((name) => compress(join(folder, name))));
  return folder;
}

/** Beside the file, where the local back end looks for it. */
async function compress(file: string) {
  const content = await readFile(file);
  const params = { [constants.BROTLI_PARAM_QUALITY]: 9 };
  await writeFile(`${file}.br`, await promisify(brotliCompress)(content, { params }));
  await writeFile(`${file}.gz`, await promisify(gzip)(content));
}
