import { defineConfig } from 'vitest/config'
import { aliases } from './build/aliases.ts'

export default defineConfig({
  resolve: { alias: aliases },
  oxc: { jsx: { runtime: 'automatic', importSource: '@pallix/vessa', development: false } },
  test: {
    silent: 'passed-only',
    // A fresh context for each file, but jsdom is loaded only once in each thread. That takes a
    // quarter of the work that a process for each file does.
    pool: 'vmThreads',
    setupFiles: 'build/afterTests.ts',
    include: ['{packages,games,host,build}/**/*.test.{ts,tsx}'],
    css: { modules: { classNameStrategy: 'non-scoped' } },
  },
})
