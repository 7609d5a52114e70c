import { mkdtempSync, readFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expo, root, run } from './commands';
import { runJourneys } from './journeys';
import { buildForBrowser } from './webBuild';

interface Outcome {
  passed: number;
  failed: number;
  output?: string;
}

const scratch = mkdtempSync(join(tmpdir(), 'app-check-'));
const app = { folder: `${root}app`, env: { CI: '1' } };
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

async function unitTests(): Promise<Outcome> {
  const report = join(scratch, 'jest.json');
  const { ok, output } = await run(['npx', 'jest', '--json', `--outputFile=${report}`]);
  const { numPassedTests, numFailedTests } = JSON.parse(readFileSync(report, 'utf8'));
  return { passed: numPassedTests, failed: ok ? 0 : Math.max(1, numFailedTests), output };
}

await Promise.all([
  check('types for the browser', command(['npx', 'tsc', '-p', 'tsconfig.web.json'])),
  check('types for phones', command(['npx', 'tsc', '-p', 'tsconfig.native.json'])),
  check('lint', command(['npx', 'biome', 'check', '--error-on-warnings'])),
]);
await check('unit and component tests', unitTests);
await check('journeys in the browser', async () => runJourneys(await buildForBrowser()));
await check(
  'bundles for Android and iOS',
  command(
    [...expo, 'export', '--platform', 'android', '--platform', 'ios', '--output-dir', join(scratch, 'phones')],
    app,
  ),
);
await check('native project settings', command(['npx', 'tsx', 'tools/nativeProjects.ts']));

console.log(`\n${passed} passed, ${failed} failed`);
process.exit(failed ? 1 : 0);
