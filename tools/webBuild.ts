import { expo, root, run } from './commands';

/** Builds a project for the browser, as customers would get it, and gives the folder. */
export async function buildForBrowser(folder = `${root}.build/web`, project = 'app') {
  const command = [...expo, 'export', '--platform', 'web', '--output-dir', folder];
  const { ok, output } = await run(command, {
    folder: `${root}${project}`,
    env: {
      CI: '1',
      NODE_ENV: 'production',
      EXPO_NO_TYPESCRIPT_SETUP: '1',
      EXPO_UNSTABLE_TREE_SHAKING: '1',
      EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1',
    },
  });
  if (!ok) throw new Error(`${project} could not be built for the browser.\n${output}`);
  return folder;
}
