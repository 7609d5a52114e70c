import { transformAsync } from '@babel/core';
import { defineConfig, loadEnv, type RsbuildPlugin, type Rspack, rspack } from '@rsbuild/core';
import { pluginReact } from '@rsbuild/plugin-react';
import appJson from '../app/app.json' with { type: 'json' };

const app = `${import.meta.dirname}/../app`;
const settings = loadEnv({ cwd: app, prefixes: ['EXPO_PUBLIC_'] }).rawPublicVars;

/** Without Babel's marks, an animated style never learns which values it follows. */
const worklets: RsbuildPlugin = {
  name: 'worklets',
  setup: (api) =>
    api.transform({ test: /\.tsx?$/, order: 'post' }, async ({ code, resourcePath: filename }) => {
      if (!/react-native-(reanimated|worklets|gesture-handler)/.test(code)) return code;
      const plugins = [['react-native-worklets/plugin', { omitNativeOnlyData: true }]];
      const marked = await transformAsync(code, { filename, plugins, configFile: false, sourceMaps: true });
      return { code: marked?.code ?? code, map: JSON.stringify(marked?.map) };
    }),
};

/** Tells the browser to compile the first load while it arrives, instead of each function at its first call. */
const eagerCompilation = new rspack.BannerPlugin({
  banner: '//# allFunctionsCalledOnLoad',
  raw: true,
  include: /^static\/js\/[^/]+\.js$/,
  // After the minifier, which drops comments.
  stage: rspack.Compilation.PROCESS_ASSETS_STAGE_OPTIMIZE_SIZE + 1,
});

/** All that the named `import()` needs comes in one file: split by what is shared, Home alone would take 42 of them. */
const inOneFile = (name: string, priority: number): Rspack.OptimizationSplitChunksCacheGroup => ({
  name,
  priority,
  chunks: 'async',
  enforce: true,
  test: (module, { chunkGraph }) =>
    [...chunkGraph.getModuleChunksIterable(module)].some((chunk) => chunk.name === name),
});

/** The QR code library is published with JSX in it. */
const jsxInJs = {
  test: /react-native-qrcode-svg.*\.js$/,
  loader: 'builtin:swc-loader',
  options: { jsc: { parser: { syntax: 'ecmascript', jsx: true } } },
};

/** These do nothing while they load, though they don't say so: what nobody imports of them can be left out. */
const freeOfSideEffects = {
  test: /node_modules\/(react-native-svg|react-native-screens|@react-navigation\/core)\//,
  sideEffects: false,
};

/** FlashList reads while it renders what it changes itself: under the React Compiler its rows would overlap. */
const FLASH_LIST = /@shopify\/flash-list\/src\//;
const listWithoutCompiler = {
  test: FLASH_LIST,
  loader: 'builtin:swc-loader',
  options: {
    jsc: { parser: { syntax: 'typescript', tsx: true }, transform: { react: { runtime: 'automatic' } } },
  },
};

/** How the app and the gallery get into a browser: each from the `index.ts` of its folder. */
export default defineConfig(({ env }) => ({
  plugins: [pluginReact({ reactCompiler: true }), worklets],
  html: { template: `${app}/index.html`, title: appJson.expo.name, favicon: `${app}/assets/favicon.png` },
  // Everything at the start, or each screen keeps its first visitor waiting for a build.
  dev: { lazyCompilation: false },
  server: { publicDir: { name: `${app}/public` }, strictPort: true },
  source: {
    exclude: [FLASH_LIST],
    entry: { index: './index.ts' },
    define: {
      global: 'globalThis',
      __DEV__: env === 'development',
      'process.env': JSON.stringify({ ...settings, EXPO_OS: 'web' }),
      'process.env.APP_MANIFEST': JSON.stringify({ version: appJson.expo.version }),
    },
  },
  resolve: {
    extensions: ['.web.tsx', '.web.ts', '.web.js', '.tsx', '.ts', '.mjs', '.js', '.json'],
    alias: {
      'react-native$': 'react-native-web',
      // Its published build asks for all of react-native, and its index for benchmarks.
      '@shopify/flash-list$': '@shopify/flash-list/src/FlashList',
      // `Animated` brings animated lists that nothing uses, and with them the lists into the first load.
      './components/AnimatedFlatList': false,
      './components/AnimatedSectionList': false,
    },
  },
  output: {
    distPath: process.env.BUILD_DIR,
    cleanDistPath: true,
    // expo-font asks for it, and uses it on servers only.
    externals: { 'node:async_hooks': '{}' },
  },
  tools: {
    rspack: {
      ...(env !== 'development' && {
        plugins: [eagerCompilation],
        optimization: {
          splitChunks: { cacheGroups: { startUp: inOneFile('start-up', 2), home: inOneFile('home', 1) } },
        },
      }),
      node: { __filename: 'mock' },
      // Libraries for phones mix `import` with `require`, and leave the endings of files out.
      module: {
        rules: [
          { test: /\.js$/, type: 'javascript/auto', resolve: { fullySpecified: false } },
          jsxInJs,
          listWithoutCompiler,
          freeOfSideEffects,
        ],
      },
    },
  },
}));
