import type { KnipConfig } from 'knip';

// Production mode knows only what ends in "!". It proves that the app loads every file outside a `dormant` folder, and
// uses all that these export.
const isProduction = process.argv.includes('--production');

export default {
  entry: [
    'src/**/*.{web,release}.{ts,tsx}!',
    'src/*/dormant/index.ts',
    'scripts/plugins/*.js',
    'e2e/{phones,release}/{*.phone,*.release,playwright.config}.ts',
    'e2e/bench/{growth,phoneWork}.ts',
    'testing/{commercetools/server.mts,emptyApp.tsx}',
  ],
  project: [
    'src/**/*.{ts,tsx}!',
    '!src/**/dormant/**!',
    '{e2e,sandbox,scripts,testing}/**/*.{js,ts,tsx,mts}',
  ],
  include: ['files', 'dependencies', 'unlisted', 'unresolved', 'binaries', 'exports', 'types'],
  // Tests import some of what only its own file uses.
  ignoreExportsUsedInFile: isProduction,
  // The first is named by jest-expo's module map and never loaded, the second comes with Jest.
  ignoreDependencies: ['@expo/vector-icons', '@jest/test-sequencer'],
} satisfies KnipConfig;
