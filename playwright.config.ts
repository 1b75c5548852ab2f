import { defineConfig } from '@playwright/test'
import { findChromium } from './build/chromium'

const port = Number(process.env.PORT ?? 4180)

export default defineConfig({
  testDir: 'journeys',
  fullyParallel: true,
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
