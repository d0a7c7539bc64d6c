/**
 * Splits the tests into two projects: the app's run on the jest-expo iOS preset with a simulated
 * device, those of the sandbox and scripts in plain Node.
 */
const expoPreset = require('jest-expo/ios/jest-preset');

/**
 * Packages that Babel must compile, in place of the preset's first ignore pattern. Names match as
 * prefixes: expo also covers expo-notifications.
 */
const shippedAsSource = [
  'react-native',
  '@react-native',
  'expo',
  '@expo',
  '@shopify/flash-list',
  'react-redux',
  '@noble',
  '@scure',
];

/**
 * Order matters, as the first match wins: @/testing/x leads to the root folder, and only what is
 * left, such as @/platform/x, to src.
 */
const aliases = {
  '^@/((?:e2e|sandbox|scripts|testing)/.*)$': '<rootDir>/$1',
  '^@/(.*)$': '<rootDir>/src/$1',
};

module.exports = {
  // Only a guard against a hang: with a cold cache, a file's first test also compiles every screen that it opens.
  testTimeout: 120_000,
  testSequencer: '<rootDir>/testing/longestFirst.js',
  projects: [
    {
      displayName: 'app',
      preset: 'jest-expo/ios',
      testEnvironment: '<rootDir>/testing/SandboxEnvironment.ts',
      resolver: 'react-native-worklets/jest/resolver.js',
      setupFiles: ['<rootDir>/testing/setupDevice.ts'],
      setupFilesAfterEnv: ['<rootDir>/testing/beforeEachTest.ts'],
      testMatch: ['<rootDir>/**/*.test.ts?(x)'],
      testPathIgnorePatterns: ['/node_modules/', '<rootDir>/sandbox/', '<rootDir>/scripts/'],
      modulePathIgnorePatterns: ['<rootDir>/dist/'],
      moduleNameMapper: { ...aliases, ...expoPreset.moduleNameMapper },
      transformIgnorePatterns: [
        `/node_modules/(?!${shippedAsSource.join('|')})`,
        ...expoPreset.transformIgnorePatterns.slice(1),
      ],
    },
    {
      displayName: 'node',
      testEnvironment: 'node',
      testMatch: ['<rootDir>/(sandbox|scripts)/**/*.test.ts'],
      modulePathIgnorePatterns: ['<rootDir>/dist/'],
      moduleNameMapper: aliases,
    },
  ],
};
