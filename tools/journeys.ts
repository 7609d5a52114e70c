import { readdirSync, readFileSync, rmSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { join, resolve, sep } from 'node:path';
import { parseArgs } from 'node:util';
import { root, runFolder } from './commands';
import { journeysInBrowser, journeysOnPhones, type Outcome } from './testRunners';
import { buildForBrowser } from './webBuild';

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

const e2e = join(root, 'e2e');
const stories = readdirSync(e2e, { recursive: true, encoding: 'utf8' })
  .filter((name) => name.endsWith('.test.ts'))
  .map((name) => join(e2e, name));

/** The story files of a folder or a file, whose ending may be left out. */
function storiesAt(name: string) {
  const paths = [resolve(e2e, name), resolve(root, name)];
  return stories.filter((story) =>
    paths.some((path) => [path, `${path}.test.ts`].includes(story) || story.startsWith(path + sep)),
  );
}

const named = positionals.flatMap(storiesAt);
const words = positionals.filter((name) => !storiesAt(name).length).join(' ');
const textOf = (story: string) => readFileSync(story, 'utf8').replaceAll('\\', '').toLowerCase();
const paths = (named.length ? named : stories).filter((story) => textOf(story).includes(words.toLowerCase()));
if (!paths.length) {
  console.error(`No journey matches "${positionals.join(' ')}".`);
  process.exit(1);
}

const folder = runFolder('journeys');
const selection = {
  paths,
  words,
  workers: Number(values.workers ?? (positionals.length ? 1 : Math.ceil(availableParallelism() / 2))),
  folder,
  isLive: true,
};

const phones = platforms.filter((platform) => platform !== 'browser');
const outcomes: Outcome[] = [];
if (platforms.includes('browser')) {
  outcomes.push(await journeysInBrowser(await buildForBrowser(join(folder, 'web')), selection));
}
if (phones.length) outcomes.push(await journeysOnPhones(phones, selection));

const passed = outcomes.reduce((sum, outcome) => sum + outcome.passed, 0);
const failed = outcomes.reduce((sum, outcome) => sum + outcome.failed, 0);
if (!failed) rmSync(folder, { recursive: true });
if (!passed && !failed) console.log(`No journey matches "${positionals.join(' ')}".`);
console.log(`\n${passed} passed, ${failed} failed`);
process.exit(passed && !failed ? 0 : 1);
