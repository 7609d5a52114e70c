process.env.TZ = 'Africa/Johannesburg';

const COMPILER = '<rootDir>/tools/jest/compile.js';
// Node runs no dynamic imports inside jest.
const plugins = ['@babel/plugin-transform-dynamic-import'];
const forNode = {
  presets: ['@babel/preset-typescript'],
  // Playwright takes seconds to load, and only the browser's journeys use it.
  plugins: [...plugins, ['@babel/plugin-transform-modules-commonjs', { lazy: ['@playwright/test'] }]],
};

/**
 * The app's code as a phone gets it. The back end and the journeys keep their `async` functions, or a failure could not
 * name the line that waited.
 */
export const transformFor = (platform) => ({
  [`^${import.meta.dirname}/(e2e|local-backend|tools)/.+\\.ts$`]: [COMPILER, forNode],
  '\\.[jt]sx?$': [
    COMPILER,
    { presets: ['babel-preset-expo'], plugins, caller: { bundler: 'jest', platform, supportsReactCompiler: true } },
  ],
});

// Packages that ship their source as ES modules.
const esModules = '@noble|@?expo.*|@?react-na.*|@react-navigation|@shopify|marked|htmlparser2|dom[a-z-]+|entities';

const shared = {
  resolver: 'react-native-worklets/jest/resolver.js',
  dependencyExtractor: '<rootDir>/tools/jest/dependencies.js',
  modulePathIgnorePatterns: ['/dist/', '<rootDir>/app/android', '<rootDir>/app/ios'],
  transformIgnorePatterns: [`/node_modules/(?!(${esModules})/)`],
  setupFilesAfterEnv: ['<rootDir>/tools/jest/stackTraces.js'],
};

/** @type {import('jest').Config} */
export default {
  // A busy machine is no failure, nor is a first run, in which a test may wait for the app to be compiled.
  testTimeout: 60_000,
  projects: [
    {
      ...shared,
      displayName: 'rules',
      testEnvironment: 'node',
      testMatch: ['<rootDir>/{app,packages,local-backend,tools}/**/*.test.ts'],
      transform: transformFor('ios'),
    },
    {
      ...shared,
      displayName: 'views',
      preset: 'jest-expo',
      testMatch: ['<rootDir>/{app,packages}/**/*.test.tsx'],
      transform: transformFor('ios'),
      setupFiles: ['react-native-gesture-handler/jestSetup', '<rootDir>/tools/jest/native.js'],
    },
  ],
};
