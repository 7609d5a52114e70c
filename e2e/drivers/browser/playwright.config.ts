import { defineConfig } from '@playwright/test';
import { JOURNEY_TIME_LIMIT, PHONE_SIZE } from '../driver';

process.env.TZ = 'Africa/Johannesburg';

/** tools/testRunners.ts builds the app and sets CHROMIUM and WEB_ROOT. */
export default defineConfig({
  testDir: '../..',
  testMatch: '**/*.test.ts',
  fullyParallel: true,
  timeout: JOURNEY_TIME_LIMIT,
  use: {
    viewport: PHONE_SIZE,
    locale: 'en-ZA',
    timezoneId: 'Africa/Johannesburg',
    // Endless motion is drawn by the processor here, and would take more of it than the app.
    contextOptions: { reducedMotion: 'reduce' },
    launchOptions: {
      executablePath: process.env.CHROMIUM,
      // A journey ends before its scripts have run often enough to be worth optimising.
      args: ['--js-flags=--no-maglev --no-turbofan'],
    },
    screenshot: 'only-on-failure',
    trace: process.env.TRACE ? 'retain-on-failure' : 'off',
  },
});
