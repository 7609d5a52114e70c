import { rmSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import { expo, root, run, runFolder } from './commands';
import { jestTests, journeysInBrowser, journeysOnPhones, type Outcome } from './testRunners';
import { buildForBrowser } from './webBuild';

const folder = runFolder('check');
const cores = availableParallelism();
const share = (part: number) => Math.max(1, Math.floor(cores * part));
let passed = 0;
let failed = 0;

/** Runs one check and says how it went; whatever breaks it counts as a failure. */
async function check(name: string, task: () => Promise<Outcome>) {
  const begin = Date.now();
  const outcome = await task().catch((error: unknown): Outcome => ({ passed: 0, failed: 1, output: String(error) }));
  passed += outcome.passed;
  failed += outcome.failed;
  const seconds = Math.round((Date.now() - begin) / 1000);
  console.log(`${outcome.failed ? 'FAILED' : 'ok    '} ${name} (${outcome.passed} passed, ${seconds} s)`);
  if (outcome.failed) console.log(outcome.output);
}

const command = (line: string[], options?: Parameters<typeof run>[1]) => async (): Promise<Outcome> => {
  const { ok, output } = await run(line, options);
  return { passed: Number(ok), failed: Number(!ok), output };
};

const readTheCode = () =>
  Promise.all([
    check('types for the browser', command(['npx', 'tsc', '-p', 'tsconfig.web.json'])),
    check('types for phones', command(['npx', 'tsc', '-p', 'tsconfig.native.json'])),
    check('lint', command(['npx', 'biome', 'check', '--error-on-warnings'])),
  ]);

async function checkWhatChanged() {
  const changed = () => jestTests('unit', ['--onlyChanged'], { workers: share(7 / 8), folder });
  await Promise.all([readTheCode(), check('tests of what changed since the last commit', changed)]);
}

async function buildForPhones() {
  const platforms = ['--platform', 'android', '--platform', 'ios'];
  const options = ['--max-workers', String(share(1 / 4)), '--output-dir', join(folder, 'bundles')];
  const env = { CI: '1', EXPO_PUBLIC_BACKEND_URL: 'https://shop.example' };
  await check(
    'bundles for Android and iOS',
    command([...expo, 'export', ...platforms, ...options], { folder: `${root}app`, env }),
  );
  await check('native project settings', command(['npx', 'tsx', 'tools/nativeProjects.ts']));
}

/**
 * In two rounds that each fill the machine once: more at a time would only bring the journeys near their time limits.
 * The first one also makes what the second one needs: the app for the browser, and jest's compiled files.
 */
async function checkEverything() {
  const webRoot = readTheCode().then(() => buildForBrowser(join(folder, 'web')));
  await Promise.all([
    check('unit and component tests', () => jestTests('unit', [], { workers: share(7 / 8), folder })),
    webRoot
      .catch(() => 'The journeys report it.')
      .then(() => check('React Compiler', command(['npx', 'tsx', 'tools/compilerSkips.ts'])))
      .then(buildForPhones),
  ]);
  await Promise.all([
    // A worker here is a browser, a back end and the runner, which often wait for each other.
    check('journeys in the browser', async () => journeysInBrowser(await webRoot, { workers: share(1 / 2), folder })),
    check('journeys as Android and iOS', () => journeysOnPhones(['android', 'ios'], { workers: share(5 / 8), folder })),
  ]);
}

await (process.argv.includes('--quick') ? checkWhatChanged() : checkEverything());

// The screenshots of failed journeys stay.
if (!failed) rmSync(folder, { recursive: true });
console.log(`\n${passed} passed, ${failed} failed`);
process.exit(failed ? 1 : 0);
