import { readdirSync, readFileSync, statSync } from 'node:fs';
import { join, relative } from 'node:path';
import { transformSync } from '@babel/core';
import type { LoggerEvent } from 'babel-plugin-react-compiler';
import { root } from './commands';

// Fails when the React Compiler skips a component or hook, which it does silently. A function may stay
// uncompiled with a 'use no memo' directive that has its reason in a comment on the line above.
//
//   npx tsx tools/compilerSkips.ts [files or folders]

const NO_SOURCE = /(^|\/)(node_modules|dist|android|ios)$|\.(test|d)\.tsx?$/;

function sourceFiles(path: string): string[] {
  if (NO_SOURCE.test(path)) return [];
  if (statSync(path).isDirectory()) return readdirSync(path).flatMap((name) => sourceFiles(join(path, name)));
  return /\.tsx?$/.test(path) ? [path] : [];
}

function skipsIn(file: string): string[] {
  const code = readFileSync(file, 'utf8');
  // The compiler takes only functions that hold JSX or call a hook.
  if (!file.endsWith('.tsx') && !/\buse([A-Z]|\()/.test(code)) return [];

  const skips = new Set<string>();
  const report = (line: number | undefined, reason: string) => skips.add(`${relative(root, file)}:${line}  ${reason}`);
  const lines = code.split('\n');
  const optOuts = lines.flatMap((text, index) => (/^\s*'use no memo'/.test(text) ? [index + 1] : []));
  for (const line of optOuts) {
    if (!/^\s*\/\/ \S/.test(lines[line - 2] ?? '')) report(line, "'use no memo' without a reason above it");
  }

  const logEvent = (_: string | null, event: LoggerEvent) => {
    if (event.kind !== 'CompileError' && event.kind !== 'PipelineError') return;
    const { start, end } = event.fnLoc ?? {};
    if (start && end && optOuts.some((line) => line >= start.line && line <= end.line)) return;
    if (event.kind === 'PipelineError') report(start?.line, event.data);
    else report(lineOf(event.detail) ?? start?.line, event.detail.reason);
  };
  transformSync(code, {
    filename: file,
    configFile: false,
    babelrc: false,
    code: false,
    parserOpts: { plugins: file.endsWith('.tsx') ? ['typescript', 'jsx'] : ['typescript'] },
    plugins: [['babel-plugin-react-compiler', { panicThreshold: 'none', logger: { logEvent } }]],
  });
  return [...skips];
}

function lineOf(detail: Extract<LoggerEvent, { kind: 'CompileError' }>['detail']) {
  const location = detail.primaryLocation?.();
  return typeof location === 'object' ? location?.start.line : undefined;
}

const given = process.argv.slice(2);
const files = (given.length > 0 ? given : [`${root}app`, `${root}packages`]).flatMap(sourceFiles);
const skips = files.flatMap(skipsIn);

for (const skip of skips) console.log(skip);
if (skips.length > 0) process.exitCode = 1;
else console.log(`The React Compiler skips nothing in ${files.length} files.`);
