import { defineConfig } from '@playwright/test';
import journeys from '../../playwright.config.ts';

export default defineConfig(journeys, {
  testDir: '.',
  testMatch: 'phones.ts',
  workers: Number(process.env.PHONES),
  retries: 0,
  timeout: 0,
  use: { screenshot: 'off' },
});
