import { defineConfig } from 'vitest/config'
import { aliases } from './build/aliases'

export default defineConfig({
  resolve: { alias: aliases },
  oxc: { jsx: { runtime: 'automatic', importSource: '@pallix/vessa', development: false } },
  test: {
    include: ['{packages,games,host,build}/**/*.test.{ts,tsx}'],
    css: { modules: { classNameStrategy: 'non-scoped' } },
  },
})
