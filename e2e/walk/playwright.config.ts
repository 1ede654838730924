import { defineConfig } from '@playwright/test';
import journeys from '../playwright.config.ts';
import { bounds } from './bounds';

export default defineConfig({
  outputDir: '../../test-results/walk',
  timeout: bounds.walkTime,
  fullyParallel: true,
  workers: journeys.workers,
  reporter: './reporter.ts',
  // A trace of several hundred presses costs more time than the walk itself.
  use: { ...journeys.use, actionTimeout: bounds.patience, trace: 'off' },
});
