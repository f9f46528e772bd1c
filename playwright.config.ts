import { defineConfig } from '@playwright/test';
import { findBrowser } from './scripts/browser.js';

// Away from London, where a date read in the wrong zone would go unnoticed.
process.env.TZ = 'Asia/Shanghai';

const executablePath = findBrowser();

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  workers: '75%',
  forbidOnly: !!process.env.CI,
  // What fails once on a busy machine is told as flaky.
  retries: process.env.CI ? 1 : 0,
  reporter: 'list',
  // Long enough for a busy machine: what is right doesn't wait.
  timeout: 90_000,
  expect: { timeout: 20_000 },
  use: {
    launchOptions: { ...(executablePath && { executablePath }) },
    locale: 'zh-CN',
    hasTouch: true,
    isMobile: true,
    screenshot: 'only-on-failure',
  },
});
