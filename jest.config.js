import expoPreset from 'jest-expo/jest-preset.js';

process.env.TZ = 'Africa/Johannesburg';

const SCRIPTS = '\\.[jt]sx?$';
// Node runs no dynamic imports inside jest.
const plugins = ['@babel/plugin-transform-dynamic-import'];
const babelOptions = { presets: ['babel-preset-expo'], plugins, configFile: false };
const [babel, presetOptions] = expoPreset.transform[SCRIPTS];
// Components are tested as customers get them: compiled.
const viewOptions = { ...presetOptions, plugins, caller: { ...presetOptions.caller, supportsReactCompiler: true } };

// Packages that ship their source as ES modules.
const esModules = '@noble|@?expo.*|@?react-na.*|@react-navigation|@shopify|marked|htmlparser2|dom[a-z-]+|entities';
const transformIgnorePatterns = [`/node_modules/(?!(${esModules})/)`];

const shared = {
  resolver: 'react-native-worklets/jest/resolver.js',
  modulePathIgnorePatterns: ['/dist/', '<rootDir>/app/android', '<rootDir>/app/ios'],
};

/** @type {import('jest').Config} */
export default {
  // A busy machine is no failure.
  testTimeout: 30_000,
  projects: [
    {
      ...shared,
      displayName: 'rules',
      testEnvironment: 'node',
      testMatch: ['<rootDir>/{app,packages,local-backend,tools}/**/*.test.ts'],
      transform: { [SCRIPTS]: [babel, babelOptions] },
      transformIgnorePatterns,
    },
    {
      ...shared,
      displayName: 'views',
      preset: 'jest-expo',
      transform: { [SCRIPTS]: [babel, viewOptions] },
      transformIgnorePatterns,
      testMatch: ['<rootDir>/{app,packages}/**/*.test.tsx'],
      setupFiles: ['react-native-gesture-handler/jestSetup', '<rootDir>/tools/jest/native.js'],
      setupFilesAfterEnv: ['<rootDir>/tools/jest/views.js'],
    },
  ],
};
