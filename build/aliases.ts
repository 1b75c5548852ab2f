import { root } from './root.ts'

/** The same names as `paths` in tsconfig.json, for the bundler and the test runner. */
export const aliases = [
  { find: /^@pallix\/([^/]+)\/(.+)$/, replacement: `${root}packages/$1/src/$2` },
  { find: /^@pallix\/([^/]+)$/, replacement: `${root}packages/$1/src/index.ts` },
  { find: /^@build\/(.+)$/, replacement: `${root}build/$1/index.ts` },
  { find: /^@vanilla\/(.+)$/, replacement: `${root}games/vanilla/$1/src/index.ts` },
]
