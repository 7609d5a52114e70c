import { expo, root, run } from './commands';

/** Builds the app for the browser, as customers would get it, and gives the folder. */
export async function buildForBrowser(env: Record<string, string> = {}, folder = `${root}.build/web`) {
  const command = [...expo, 'export', '--platform', 'web', '--output-dir', folder];
  const { ok, output } = await run(command, {
    folder: `${root}app`,
    env: {
      CI: '1',
      NODE_ENV: 'production',
      EXPO_UNSTABLE_TREE_SHAKING: '1',
      EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1',
      ...env,
    },
  });
  if (!ok) throw new Error(`The app could not be built for the browser.\n${output}`);
  return folder;
}
