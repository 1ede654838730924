/*
 * Sets up the run of the journeys: Playwright starts the preview server itself, waits until its
 * address answers, and opens pages on that same port. The walk's configuration takes over workers
 * and use from here.
 */
import { defineConfig } from '@playwright/test';
import { findChromium } from '../scripts/chromium.ts';

/**
 * An empty PORT falls back to 8181 too; with ?? it would become 0.
 */
const port = Number(process.env.PORT || 8181);
const backendPort = Number(process.env.BACKEND_PORT || 4100);

export default defineConfig({
  testDir: 'journeys',
  outputDir: '../test-results',
  timeout: 120_000,
  expect: { timeout: 10_000 },
  fullyParallel: true,
  workers: process.env.CI ? 4 : undefined,
  reporter: 'list',
  use: {
    baseURL: `http://localhost:${port}`,
    viewport: { width: 390, height: 844 },
    launchOptions: {
      // Asked for only when a browser starts, as tools without one read this file too.
      get executablePath() {
        return findChromium();
      },
    },
    actionTimeout: 10_000,
    screenshot: 'only-on-failure',
    trace: 'retain-on-failure',
  },
  webServer: {
    command: 'npm run preview',
    cwd: '..',
    env: { PORT: String(port), BACKEND_PORT: String(backendPort) },
    url: `http://localhost:${port}`,
    reuseExistingServer: false,
    gracefulShutdown: { signal: 'SIGTERM', timeout: 3000 },
  },
});
