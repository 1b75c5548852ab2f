import reactHooks from 'eslint-plugin-react-hooks'
import tseslint from 'typescript-eslint'

/** The kit from the ground up. A package imports from the floors below its own, never sideways. */
const floors = [
  ['vessa'],
  [
    ...['component-override', 'cqrs', 'deferred-mount', 'device-information', 'feature-flag'],
    ...['formatting-codes-renderer', 'gameface-hacks', 'gamepad-polyfill', 'localization'],
    ...['modal-manager', 'narrator', 'navigation-focus-tree', 'router', 'scaling'],
    ...['scrolling-animation', 'semantic-tokens', 'sound-effect', 'themes'],
  ],
  ['gamepad-visual', 'render-tracking'],
  ['gamepad', 'ui-hooks', 'ui-primitive'],
  ['dnd', 'testing', 'typography', 'ui-icons'],
  ['ui-internal'],
  ['ui'],
  ['engine'],
]

/** Forbids imports by pattern in some folders. */
const closed = (files, patterns, message) => ({
  files,
  rules: {
    'no-restricted-imports': ['error', { patterns: [{ group: patterns, message }] }],
  },
})

const roads = floors.flatMap((floor, height) => {
  const notBelow = floors.slice(height).flat()
  return floor.map((name) =>
    closed(
      [`packages/${name}/**`],
      [
        ...notBelow.filter((other) => other !== name).map((other) => `@pallix/${other}`),
        '@vanilla/*',
        '**/host/**',
      ],
      'A package of the kit uses only the floors below its own, and nothing of a game.',
    ),
  )
})

export default tseslint.config(
  { ignores: ['dist', 'node_modules', 'test-results', '.cache'] },
  ...tseslint.configs.recommended,
  {
    files: ['{packages,games,kit}/**/*.{ts,tsx}'],
    plugins: { 'react-hooks': reactHooks },
    rules: { 'react-hooks/rules-of-hooks': 'error' },
  },
  {
    rules: {
      '@typescript-eslint/no-unused-vars': ['error', { argsIgnorePattern: '^_' }],
      '@typescript-eslint/consistent-type-imports': 'error',
    },
  },
  ...roads,
  closed(['games/**'], ['**/host/**'], 'The pages know nothing of the stand-in game.'),
  closed(
    ['games/vanilla/ui/**'],
    ['@vanilla/main', '@vanilla/main/*', '**/host/**'],
    'What shows something of the menu page gets it handed in.',
  ),
)
