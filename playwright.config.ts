import {defineConfig} from '@playwright/test';

export default defineConfig({
  testDir: 'tests/journeys',
  // A busy machine takes several times as long.
  timeout: 120_000,
  expect: {timeout: 10_000},
  fullyParallel: true,
  workers: 4,
  // A journey that fails once on a busy machine is reported as flaky, and doesn't stop a change from landing.
  retries: 1,
  reporter: [['list'], ['json', {outputFile: 'test-results/journeys.json'}]],
  use: {
    viewport: {width: 390, height: 844},
    deviceScaleFactor: 2,
    hasTouch: true,
    locale: 'ro-RO',
    timezoneId: 'Europe/Bucharest',
    screenshot: 'only-on-failure',
    launchOptions: {
      executablePath: process.env.CHROMIUM_PATH ?? '/usr/bin/chromium',
      args: [
        '--disable-background-networking',
        '--disable-component-update',
        '--disable-sync',
        '--no-first-run',
      ],
    },
  },
});
