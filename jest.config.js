process.env.TZ = 'Africa/Johannesburg';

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
      transform: { '\\.[jt]sx?$': ['babel-jest', { presets: ['babel-preset-expo'], configFile: false }] },
      // Packages that ship their source as ES modules.
      transformIgnorePatterns: ['/node_modules/(?!(@noble|expo.*|@expo.*|react-native.*|@react-native.*)/)'],
    },
    {
      ...shared,
      displayName: 'views',
      preset: 'jest-expo',
      testMatch: ['<rootDir>/{app,packages}/**/*.test.tsx'],
      setupFiles: ['react-native-gesture-handler/jestSetup', '<rootDir>/tools/jest/native.js'],
      setupFilesAfterEnv: ['<rootDir>/tools/jest/views.js'],
    },
  ],
};
