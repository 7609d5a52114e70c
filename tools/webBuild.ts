import { root, rsbuild, run } from './commands';

/** Builds a project for the browser, as customers would get it, and gives the folder. */
export async function buildForBrowser(folder = `${root}.build/web`, project = 'app', env: Record<string, string> = {}) {
  const { ok, output } = await run(rsbuild('build'), {
    folder: `${root}${project}`,
    env: { ...env, NODE_ENV: 'production', BUILD_DIR: folder },
  });
  if (!ok) throw new Error(`${project} could not be built for the browser.\n${output}`);
  return folder;
}
