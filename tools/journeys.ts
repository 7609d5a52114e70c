import { existsSync, rmSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { resolve } from 'node:path';
import { parseArgs } from 'node:util';
import { root, runFolder } from './commands';
import { journeysInBrowser, journeysOnPhones, type Outcome } from './testRunners';

const PLATFORMS = ['browser', 'android', 'ios'];

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    on: { type: 'string', default: PLATFORMS.join() },
    workers: { type: 'string' },
    axe: { type: 'boolean' },
    trace: { type: 'boolean' },
  },
});

if (values.axe) process.env.AXE = '1';
if (values.trace) process.env.TRACE = '1';

const platforms = values.on.split(',');
if (platforms.some((platform) => !PLATFORMS.includes(platform))) {
  console.error(
    `Usage: npm run journeys -- [folders, files or words of a title] [--on ${PLATFORMS}] [--workers 2] [--axe] [--trace]`,
  );
  process.exit(1);
}

const pathOf = (name: string) =>
  [resolve(root, 'e2e', name), resolve(root, name)].find((path) => path.startsWith(`${root}e2e`) && existsSync(path));

const folder = runFolder('journeys');
const selection = {
  paths: positionals.flatMap((name) => pathOf(name) ?? []),
  words: positionals.filter((name) => !pathOf(name)).join(' '),
  workers: Number(values.workers ?? (positionals.length ? 1 : Math.ceil(availableParallelism() / 2))),
  folder,
  isLive: true,
};

const phones = platforms.filter((platform) => platform !== 'browser');
const outcomes: Outcome[] = [];
if (platforms.includes('browser')) outcomes.push(await journeysInBrowser(selection));
if (phones.length) outcomes.push(await journeysOnPhones(phones, selection));

const passed = outcomes.reduce((sum, outcome) => sum + outcome.passed, 0);
const failed = outcomes.reduce((sum, outcome) => sum + outcome.failed, 0);
if (!failed) rmSync(folder, { recursive: true });
if (!passed && !failed) console.log(`No journey matches "${positionals.join(' ')}".`);
console.log(`\n${passed} passed, ${failed} failed`);
process.exit(passed && !failed ? 0 : 1);
