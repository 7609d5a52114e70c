/*
 * Builds jest's configuration for the journeys: one project for Android and one for iOS, each made
 * from Expo's preset for that platform plus the transforms, resolver and set-up files that the
 * component tests use. Both projects run the same journey files.
 */
import { resolve } from 'node:path';
import android from 'jest-expo/android/jest-preset.js';
import ios from 'jest-expo/ios/jest-preset.js';
import unitTests, { transformFor } from '../../../jest.config.js';

// Expo's own `fetch` needs a native module.
process.env.EXPO_PUBLIC_USE_RN_FETCH = '1';

const rootDir = resolve(import.meta.dirname, '../../..');
/**
 * The ignore patterns, the resolver and the extra set-up files below come from this project, so
 * its name must stay "views".
 */
const views = unitTests.projects.find(({ displayName }) => displayName === 'views');

/** The set-up of the component tests, with one phone's platform files. */
function project(displayName, { watchPlugins: _, transform, ...preset }) {
  // The preset's transform for scripts is taken out, so that `transformFor` decides about those
  // while the preset's asset transforms stay.
  const { '\\.[jt]sx?$': _scripts, ...assets } = transform;
  return {
    ...preset,
    displayName,
    rootDir,
    runtime: '<rootDir>/tools/jest/runtime.js',
    testMatch: ['<rootDir>/e2e/**/*.test.ts'],
    transform: { ...transformFor(displayName), ...assets },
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
