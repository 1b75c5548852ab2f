import { defineConfig } from '@playwright/test'
import { findChromium } from './build/chromium'

const port = Number(process.env.PORT ?? 4180)

export default defineConfig({
  testDir: 'journeys',
  fullyParallel: true,
  // Journeys mostly wait.
  workers: '100%',
  // Only what fails waits so long, and what a busy machine is slow to show.
  timeout: 120_000,
  expect: { timeout: 20_000 },
  forbidOnly: Boolean(process.env.CI),
  reporter: [['line'], ['./build/countReporter.ts']],
  use: {
    baseURL: `http://localhost:${port}`,
    viewport: { width: 1280, height: 720 },
    launchOptions: { executablePath: findChromium() },
    screenshot: 'only-on-failure',
  },
  webServer: {
    command: 'node build/run.js serve',
    env: { PORT: String(port) },
    port,
    reuseExistingServer: false,
  },
})
