import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { findHeadlessShell } from './chromium';
import { root, run } from './commands';

export interface Outcome {
  passed: number;
  failed: number;
  output: string;
}

interface TestRun {
  workers: number;
  /** For the reports and the screenshots. */
  folder: string;
  /** Prints while it runs. */
  isLive?: boolean;
}

interface JourneyRun extends TestRun {
  /** Only the journeys in these files and folders. */
  paths?: string[];
  /** Only those with this in their title. */
  words?: string;
}

const literal = (text: string) => text.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&');

/** A runner that breaks down has failed, also when it reports no failed test. */
async function runWithReport<Report>(
  command: string[],
  { file, count, ...options }: Parameters<typeof run>[1] & { file: string; count(report: Report): [number, number] },
): Promise<Outcome> {
  const { ok, output } = await run(command, options);
  const [passed, failed] = existsSync(file) ? count(JSON.parse(readFileSync(file, 'utf8'))) : [0, 1];
  return { passed, failed: Math.max(failed, ok ? 0 : 1), output };
}

export function jestTests(name: string, args: string[], { workers, folder, isLive }: TestRun) {
  const file = join(folder, `${name}.json`);
  const options = [`--maxWorkers=${workers}`, '--passWithNoTests', '--json', `--outputFile=${file}`];
  return runWithReport<{ numPassedTests: number; numFailedTests: number; numRuntimeErrorTestSuites: number }>(
    ['node', `${root}node_modules/jest/bin/jest.js`, ...options, ...args],
    {
      file,
      isLive,
      // Loading React Native makes much short-lived garbage.
      env: { NODE_OPTIONS: `${process.env.NODE_OPTIONS ?? ''} --max-semi-space-size=64` },
      count: (report) => [report.numPassedTests, report.numFailedTests + report.numRuntimeErrorTestSuites],
    },
  );
}

export function journeysOnPhones(phones: string[], { paths = [], words, ...testRun }: JourneyRun) {
  const args = [
    ...paths.map(literal),
    '--config=e2e/drivers/phone/jest.config.js',
    ...(words ? [`--testNamePattern=${literal(words)}`] : []),
    ...['--selectProjects', ...phones],
  ];
  return jestTests('phones', args, testRun);
}

/** `webRoot` is the app as `buildForBrowser` makes it. */
export async function journeysInBrowser(webRoot: string, { paths = [], words, workers, folder, isLive }: JourneyRun) {
  const file = join(folder, 'browser.json');
  return runWithReport<{ stats: { expected: number; unexpected: number } }>(
    [
      ...['node', `${root}node_modules/@playwright/test/cli.js`, 'test', ...paths.map(literal)],
      '--config=e2e/drivers/browser/playwright.config.ts',
      `--workers=${workers}`,
      `--output=${join(folder, 'failures')}`,
      `--reporter=${isLive ? 'list' : 'dot'},json`,
      '--pass-with-no-tests',
      ...(words ? [`--grep=${literal(words)}`] : []),
    ],
    {
      file,
      isLive,
      env: { WEB_ROOT: webRoot, CHROMIUM: await findHeadlessShell(), PLAYWRIGHT_JSON_OUTPUT_FILE: file },
      count: ({ stats }) => [stats.expected, stats.unexpected],
    },
  );
}
