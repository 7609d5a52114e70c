import { resolve } from 'node:path';
import android from 'jest-expo/android/jest-preset.js';
import ios from 'jest-expo/ios/jest-preset.js';
import unitTests from '../../../jest.config.js';

// Expo's own `fetch` needs a native module.
process.env.EXPO_PUBLIC_USE_RN_FETCH = '1';

const rootDir = resolve(import.meta.dirname, '../../..');
const SCRIPTS = '\\.[jt]sx?$';
const views = unitTests.projects.find(({ displayName }) => displayName === 'views');

// The stories keep their `async` functions, or a failure could not name the line that waited.
const forNode = {
  configFile: false,
  presets: ['@babel/preset-typescript'],
  // Playwright takes seconds to load, and only the browser's stories use it.
  plugins: [['@babel/plugin-transform-modules-commonjs', { lazy: ['@playwright/test'] }]],
};

/** The set-up of the component tests, with one phone's platform files. */
function project(displayName, { watchPlugins: _, ...preset }) {
  const [babel, { caller }] = preset.transform[SCRIPTS];
  const babelOptions = {
    configFile: false,
    presets: ['babel-preset-expo'],
    plugins: views.transform[SCRIPTS][1].plugins,
    caller: { ...caller, supportsReactCompiler: true },
  };
  return {
    ...preset,
    displayName,
    rootDir,
    testMatch: ['<rootDir>/e2e/**/*.test.ts'],
    transform: { '/e2e/.+\\.ts$': [babel, forNode], ...preset.transform, [SCRIPTS]: [babel, babelOptions] },
    transformIgnorePatterns: views.transformIgnorePatterns.map((pattern) =>
      pattern.replace('(?!(', '(?!(@eabdullazyanov|'),
    ),
    resolver: views.resolver,
    modulePathIgnorePatterns: [...views.modulePathIgnorePatterns, '<rootDir>/.build'],
    moduleNameMapper: { ...preset.moduleNameMapper, '/browser/runner$': '<rootDir>/e2e/drivers/phone/runner.ts' },
    globalSetup: '<rootDir>/e2e/drivers/phone/startBackends.ts',
    globalTeardown: '<rootDir>/e2e/drivers/phone/stopBackends.ts',
    setupFiles: [...preset.setupFiles, ...views.setupFiles],
  };
}

/** @type {import('jest').Config} */
export default {
  rootDir,
  // Every launch loads the whole app anew.
  workerIdleMemoryLimit: '1200MB',
  projects: [project('android', android), project('ios', ios)],
};
