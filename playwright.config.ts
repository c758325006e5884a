import {defineConfig} from '@playwright/test';
import type {Platform} from './e2e/phone/Phone';

export default defineConfig<{platform: Platform}>({
  testDir: 'e2e',
  fullyParallel: true,
  workers: process.env.CI ? 4 : 6,
  timeout: 120_000,
  expect: {timeout: 15_000},
  forbidOnly: Boolean(process.env.CI),
  retries: process.env.CI ? 1 : 0,
  reporter: [['list']],
  projects: [
    {name: 'browser', testIgnore: '**/phone/**'},
    {name: 'android', testDir: 'e2e/phone', use: {platform: 'android', trace: 'off'}},
    {name: 'ios', testDir: 'e2e/phone', use: {platform: 'ios', trace: 'off'}},
  ],
  use: {
    viewport: {width: 390, height: 844},
    hasTouch: true,
    locale: 'en-GB',
    timezoneId: 'Asia/Riyadh',
    trace: 'retain-on-failure',
    launchOptions: {
      executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
      args: ['--disable-quic', '--disable-background-networking', '--use-fake-device-for-media-stream'],
    },
  },
});
