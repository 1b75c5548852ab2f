import { defineConfig } from 'vitest/config'
import { aliases } from './build/aliases.ts'

const TESTS = '{packages,games,host,build}/**/*.test.{ts,tsx}'
const ZONE_TESTS = '{packages,games,host,build}/**/*.zones.test.ts'

export default defineConfig({
  resolve: { alias: aliases },
  oxc: { jsx: { runtime: 'automatic', importSource: '@pallix/vessa', development: false } },
  test: {
    silent: 'passed-only',
    // For machines that are busy with something else.
    testTimeout: 60_000,
    // A fresh context for each file, but jsdom is loaded only once in each thread. That takes a
    // quarter of the work that a process for each file does.
    pool: 'vmThreads',
    setupFiles: 'build/afterTests.ts',
    css: { modules: { classNameStrategy: 'non-scoped' } },
    projects: [
      { extends: true, test: { name: 'unit', include: [TESTS], exclude: [ZONE_TESTS] } },
      // Only a process of its own can move to another time zone.
      { extends: true, test: { name: 'zones', include: [ZONE_TESTS], pool: 'forks' } },
    ],
  },
})
