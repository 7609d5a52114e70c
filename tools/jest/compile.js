import { createHash } from 'node:crypto';
import { closeSync, existsSync, mkdirSync, openSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { transformSync } from '@babel/core';

// Another Babel, or a change in here, gives other code.
const toolchain = createHash('sha1')
  .update(readFileSync(new URL('../../node_modules/.package-lock.json', import.meta.url)))
  .update(readFileSync(new URL(import.meta.url)))
  .update(process.version)
  .digest('hex');

const PAUSE_MS = 10;
/** For the mark of a worker that was killed. */
const LONGEST_WAIT_MS = 10_000;

/** Jest runs modules as CommonJS, which has no `import.meta`. */
const importMeta = ({ types }) => ({
  visitor: {
    MetaProperty: (path, { filename }) => path.replaceWith(types.valueToNode({ url: pathToFileURL(filename).href })),
  },
});

/**
 * Babel for jest. The component tests and both phones load the same thousands of files, and all workers begin with the
 * same ones: each file is compiled once, by whoever comes first.
 */
export const createTransformer = ({ caller: { platform, ...caller } = {}, ...options }) => {
  function getCacheKey(source, path) {
    const settings = source.includes('EXPO_') && [platform, process.env.EXPO_PUBLIC_USE_RN_FETCH];
    const content = JSON.stringify([toolchain, process.env.NODE_ENV, options, caller, settings, path, source]);
    return createHash('sha1').update(content).digest('hex');
  }

  function compile(source, path) {
    const { code, map } = transformSync(source, {
      ...options,
      presets: [...options.presets, 'babel-preset-jest'],
      plugins: [...options.plugins, importMeta],
      caller: { name: 'jest', platform, ...caller },
      babelrc: false,
      configFile: false,
      compact: false,
      sourceMaps: true,
      filename: path,
    });
    return { code, map };
  }

  return {
    getCacheKey,
    process(source, path, { config }) {
      if (!config.cache) return compile(source, path);
      const folder = join(config.cacheDirectory, 'compiled');
      mkdirSync(folder, { recursive: true });
      return once(join(folder, getCacheKey(source, path)), () => compile(source, path));
    },
  };
};

/** What the file holds, or else what `make` gives, for all workers that ask for it at the same time. */
function once(file, make) {
  const mark = `${file}.taken`;
  for (let waited = 0; !existsSync(file) && !take(mark) && waited < LONGEST_WAIT_MS; waited += PAUSE_MS) {
    Atomics.wait(new Int32Array(new SharedArrayBuffer(4)), 0, 0, PAUSE_MS);
  }
  try {
    if (existsSync(file)) return JSON.parse(readFileSync(file, 'utf8'));
    const made = make();
    const draft = `${file}.${process.pid}`;
    writeFileSync(draft, JSON.stringify(made));
    renameSync(draft, file);
    return made;
  } finally {
    rmSync(mark, { force: true });
  }
}

function take(mark) {
  try {
    closeSync(openSync(mark, 'wx'));
    return true;
  } catch {
    return false;
  }
}
