import { defineConfig } from '@playwright/test';
import journeys from '../../playwright.config.ts';

export default defineConfig(journeys, {
  testDir: '.',
  testMatch: 'roads.ts',
  use: { screenshot: 'off' },
  projects: [{ name: 'Chromium' }, { name: 'WebKit' }],
});
