import { defineConfig } from '@playwright/test';

// Only the runner is used here, no browser.
export default defineConfig({
  globalSetup: require.resolve('./checkBundles'),
  testMatch: '*.phone.ts',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  // Only a guard against a hang, and nobody waits for the drawing.
  timeout: process.env.PICTURES ? 0 : 360_000,
  reporter: 'list',
  outputDir: '../../dist/bundles/results',
});
