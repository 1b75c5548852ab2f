import reactHooks from 'eslint-plugin-react-hooks'
import tseslint from 'typescript-eslint'

/** The kit from the ground up, and then the game. */
const kitFloors = [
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
const gameFloors = [
  ['editor-events', 'engine', 'engine-gameplay', 'gameplay', 'theme', 'translations'],
  ['engine-editor', 'tokens', 'ui'],
  ['main', 'main-gameplay'],
]

/** What no package imports, wherever it stands. */
const closedToAll = [
  { group: ['**/host/**'], message: 'The pages know nothing of the stand-in game.' },
  { group: ['**/src/**'], message: 'Import another package by its name.' },
]

/** A package imports from the floors below its own, never sideways. */
const roads = (folder, scope, floors, alsoClosed = []) =>
  floors.flatMap((floor, height) =>
    floor.map((name) => {
      // For `ui` on the second game floor this is the second and third floors: `tokens` and `main`
      // are forbidden, `theme` stays open.
      const notBelow = floors.slice(height).flat()
      const group = notBelow.filter((other) => other !== name).map((other) => `${scope}/${other}`)
      const message = `${scope}/${name} uses only the floors below its own (eslint.config.js).`
      // When several entries match a file, the last options for a rule replace the earlier ones,
      // so what is closed to all has to be repeated in each package's entry.
      const patterns = [...closedToAll, { group: [...group, ...alsoClosed], message }]
      return {
        files: [`${folder}/${name}/**`],
        rules: { 'no-restricted-imports': ['error', { patterns }] },
      }
    }),
  )

export default tseslint.config(
  { ignores: ['dist', 'node_modules', 'test-results', '.cache'] },
  ...tseslint.configs.recommended,
  {
    files: ['{packages,games,kit}/**/*.{ts,tsx}'],
    plugins: { 'react-hooks': reactHooks },
    rules: { 'react-hooks/rules-of-hooks': 'error' },
  },
  {
    files: ['{packages,games}/**/*.{ts,tsx}'],
    rules: {
      'no-restricted-globals': [
        'error',
        {
          name: 'queueMicrotask',
          message: 'Some views lack it. A resolved promise does the same.',
        },
      ],
    },
  },
  {
    rules: {
      '@typescript-eslint/no-unused-vars': ['error', { argsIgnorePattern: '^_' }],
      '@typescript-eslint/consistent-type-imports': 'error',
    },
  },
  ...roads('packages', '@pallix', kitFloors, ['@vanilla/*']),
  ...roads('games/vanilla', '@vanilla', gameFloors),
)
