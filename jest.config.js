process.env.TZ = 'Africa/Johannesburg';

// Node runs no dynamic imports inside jest.
const babelOptions = {
  presets: ['babel-preset-expo'],
  plugins: ['@babel/plugin-transform-dynamic-import'],
  configFile: false,
};

// Packages that ship their source as ES modules.
const transformIgnorePatterns = ['/node_modules/(?!(@noble|@?expo.*|@?react-na.*|@react-navigation|marked)/)'];

const shared = {
  resolver: 'react-native-worklets/jest/resolver.js',
  modulePathIgnorePatterns: ['/dist/', '<rootDir>/app/android', '<rootDir>/app/ios'],
};

/** @type {import('jest').Config} */
export default {
  projects: [
    {
      ...shared,
      displayName: 'rules',
      testEnvironment: 'node',
      testMatch: ['<rootDir>/{app,packages,local-backend,tools}/**/*.test.ts'],
      transform: { '\\.[jt]sx?$': ['babel-jest', babelOptions] },
      transformIgnorePatterns,
    },
    {
      ...shared,
      displayName: 'views',
      preset: 'jest-expo',
      transformIgnorePatterns,
      testMatch: ['<rootDir>/{app,packages}/**/*.test.tsx'],
      setupFiles: ['react-native-gesture-handler/jestSetup', '<rootDir>/tools/jest/native.js'],
      setupFilesAfterEnv: ['<rootDir>/tools/jest/views.js'],
    },
  ],
};
