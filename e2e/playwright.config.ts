import { availableParallelism } from 'node:os';
import { defineConfig } from '@playwright/test';

export default defineConfig({
  testDir: '.',
  testMatch: '*.test.ts',
  outputDir: '../test-results',
  // Each worker has a browser and a sandbox of its own, and keeps two cores busy.
  fullyParallel: true,
  workers: Math.ceil(availableParallelism() / 2),
  // For a machine on which everything takes ten times as long; only a failure ever waits for it.
  timeout: 600_000,
  expect: { timeout: 60_000 },
  use: {
    actionTimeout: 120_000,
    baseURL: `http://localhost:${process.env.APP_PORT}`,
    viewport: { width: 412, height: 915 },
    launchOptions: { executablePath: process.env.BROWSER_PATH },
    screenshot: 'only-on-failure',
    // Filming every journey, or copying its page at each step, would slow them all: `--trace on` does both for one.
    trace: { mode: 'retain-on-failure', screenshots: false, snapshots: false },
  },
  webServer: {
    command: 'exec node ../scripts/web_server.mjs 0',
    // The port that it has found becomes the variable of that name, for the workers.
    wait: { stdout: /localhost:(?<app_port>\d+)/ },
  },
});
