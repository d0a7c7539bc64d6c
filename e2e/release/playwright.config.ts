import { defineConfig } from '@playwright/test';
import type { JourneyOptions } from '@/e2e/support/test';
import journeys from '../../playwright.config';
import { releasedApp } from './releasedApp';

/** The release, exported to `dist/release`, in a browser and with the sandbox as its backends. */
export default defineConfig<JourneyOptions>({
  ...journeys,
  // It makes its own builds.
  globalSetup: undefined,
  testDir: '.',
  testMatch: '*.release.ts',
  outputDir: '../../dist/release-results',
  workers: '50%',
  projects: [
    { name: 'every setting', use: { build: releasedApp('every setting') } },
    { name: 'required settings', use: { build: releasedApp('required settings') } },
  ],
});
