import { expect, it } from 'vitest'

const sources = import.meta.glob<string>('../../{packages,games}/**/src/**/!(*.test).{ts,tsx}', {
  eager: true,
  query: '?raw',
  import: 'default',
})
const files = import.meta.glob<{ default: Record<string, string> }>('./!(*.test).ts', {
  eager: true,
})
const texts = new Set(Object.values(files).flatMap((file) => Object.keys(file.default)))

const allMatches = (text: string, pattern: RegExp) =>
  Array.from(text.matchAll(pattern), ([, match]) => match)

it('there is an English text for every key that the pages use', () => {
  const missing = Object.entries(sources).flatMap(([file, source]) => {
    const namespaces = allMatches(source, /useLocalization\(\s*'([^']+)'/g)
    const keys = namespaces.length ? allMatches(source, /['"`](\.[a-z][\w.]*)['"`]/gi) : []
    return keys
      .filter((key) => !namespaces.some((name) => texts.has(`hbui.${name}${key}`)))
      .map((key) => `${namespaces.join(' or ')}${key} in ${file.split('/').pop()}`)
  })
  expect(missing).toEqual([])
})
