import { defineConfig } from '@playwright/test';
import ports from '../scripts/ports.json';

export default defineConfig({
  testDir: '.',
  testMatch: '*.test.ts',
  outputDir: '../test-results',
  // One sandbox serves one journey at a time.
  workers: 1,
  timeout: 60_000,
  expect: { timeout: 15_000 },
  use: {
    baseURL: `http://localhost:${ports.app}`,
    viewport: { width: 412, height: 915 },
    launchOptions: { executablePath: process.env.BROWSER_PATH },
    screenshot: 'only-on-failure',
    trace: 'retain-on-failure',
  },
  webServer: {
    command: 'exec node ../scripts/web_server.mjs',
    port: ports.app,
    reuseExistingServer: false,
  },
});
