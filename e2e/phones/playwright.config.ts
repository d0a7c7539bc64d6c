import { defineConfig } from '@playwright/test';

// Only the runner is used here, no browser.
export default defineConfig({
  testMatch: '*.phone.ts',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  // Nobody waits for the drawing.
  timeout: process.env.PICTURES ? 0 : 240_000,
  reporter: 'list',
  outputDir: '../../dist/bundles/results',
});
