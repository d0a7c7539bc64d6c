import { defineConfig } from '@playwright/test';
import { launchOptions, phoneViewport } from './e2e/support/chromium';
import type { JourneyOptions } from './e2e/support/test';

const { args, ...browser } = launchOptions();

export default defineConfig<JourneyOptions>({
  globalSetup: require.resolve('./e2e/support/checkBuild'),
  testDir: 'e2e',
  testMatch: '**/*.e2e.ts',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  // The limits only guard against a hang: a busy machine needs several times as long as a quiet one.
  timeout: 180_000,
  expect: { timeout: 30_000 },
  reporter: 'list',
  use: {
    viewport: phoneViewport,
    actionTimeout: 30_000,
    screenshot: 'only-on-failure',
    // A journey is too short for optimized code to earn back what compiling it takes.
    launchOptions: {
      ...browser,
      args: [...args, '--js-flags=--no-maglev --no-turbofan --single-threaded-gc'],
    },
  },
  // On a slow network they wait for most of their time, so those run beside the others.
  workers: '125%',
  projects: [
    { name: 'journeys', workers: '63%', grepInvert: /@slow-network-only/ },
    {
      // The journeys that carry the tag are taken once more, on a slow network.
      name: 'slow-network',
      workers: '50%',
      grep: /@slow-network/,
      timeout: 300_000,
      expect: { timeout: 60_000 },
      use: { answerDelay: 2000, actionTimeout: 60_000 },
    },
  ],
});
