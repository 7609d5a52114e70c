import { transformAsync } from '@babel/core';
import { defineConfig, loadEnv, type RsbuildPlugin, rspack } from '@rsbuild/core';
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

/** The QR code library is published with JSX in it. */
const jsxInJs = {
  test: /react-native-qrcode-svg.*\.js$/,
  loader: 'builtin:swc-loader',
  options: { jsc: { parser: { syntax: 'ecmascript', jsx: true } } },
};

/** How the app, the gallery and the measured page get into a browser: each from the `index.ts` of its folder. */
export default defineConfig(({ env }) => ({
  plugins: [pluginReact({ reactCompiler: true }), worklets],
  html: { template: `${app}/index.html`, title: appJson.expo.name, favicon: `${app}/assets/favicon.png` },
  // Everything at the start, or each screen keeps its first visitor waiting for a build.
  dev: { lazyCompilation: false },
  server: { publicDir: { name: `${app}/public` }, strictPort: true },
  source: {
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
      // `Animated` brings animated lists that nothing uses, and with them the lists into the first load.
      './components/AnimatedFlatList': false,
      './components/AnimatedSectionList': false,
      // Customers' builds count no draws; this one of React does, and is as fast.
      ...(process.env.COUNT_DRAWS && { 'react-dom/client$': 'react-dom/profiling' }),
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
      plugins: env === 'development' ? [] : [eagerCompilation],
      node: { __filename: 'mock' },
      // Libraries for phones mix `import` with `require`, and leave the endings of files out.
      module: { rules: [{ test: /\.js$/, type: 'javascript/auto', resolve: { fullySpecified: false } }, jsxInJs] },
    },
  },
}));
