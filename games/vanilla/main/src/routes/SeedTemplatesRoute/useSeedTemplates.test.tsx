// @vitest-environment jsdom
import { gameFacets, leave, settle, show } from '@pallix/testing'
import { SEED_TEMPLATES_FACET, type SeedTemplate } from '@vanilla/engine'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { useSeedTemplates } from './useSeedTemplates'

beforeEach(() => void vi.useFakeTimers())
// The screen is left while the fake clock still runs, and only then do the real timers return.
afterEach(() => {
  leave()
  vi.useRealTimers()
})

/**
 * `seeds(3, 2)` gives the titles 0, 1 and 2, with `0.png`, `1.png` and an empty image for the
 * last.
 */
const seeds = (count: number, pictures: number): SeedTemplate[] =>
  Array.from({ length: count }, (_, index) => ({
    title: `${index}`,
    seedValue: `${index}`,
    image: index < pictures ? `${index}.png` : '',
  }))

/**
 * Without `templates` the facet is not supplied at all, which plays a game that never answers. An
 * empty list does count as an answer.
 */
function open(templates?: SeedTemplate[], failedToFetch = false) {
  const { Game } = gameFacets(
    templates ? { [SEED_TEMPLATES_FACET]: { templates, failedToFetch } } : {},
  )
  let screen = {} as ReturnType<typeof useSeedTemplates>
  function Screen() {
    screen = useSeedTemplates()
    // The listeners do nothing; they keep each facet observed while the test reads it.
    Object.values(screen).forEach((facet) => facet.observe(() => {}))
    return null
  }
  show(
    <Game>
      <Screen />
    </Game>,
  )
  settle()
  return {
    titles: () => (screen.templates.get() as SeedTemplate[]).map(({ title }) => title).join(''),
    hasFailed: () => screen.hasFailed.get(),
  }
}

// Only the first nine pictures matter: `seeds(12, 9)` lacks three and still shows at once, while
// `seeds(12, 8)` lacks the one at index 8 and has to wait.
it.each([
  ['the first nine have pictures', seeds(12, 9), 0],
  ['the ninth picture is missing', seeds(12, 8), 1250],
  ['all of a few have pictures', seeds(3, 3), 0],
  ['one of a few has none', seeds(3, 2), 1250],
])('shows them together when %s', (_, templates, time) => {
  const { titles } = open(templates)
  if (time > 0) {
    vi.advanceTimersByTime(time - 1)
    expect(titles()).toBe('')
    vi.advanceTimersByTime(1)
  }
  expect(titles()).toBe(templates.map(({ title }) => title).join(''))
})

// The third seed repeats the first one's value, so "again" is dropped.
it('shows a seed once, under its first title', () => {
  const [first, second] = seeds(2, 2)
  expect(open([first, second, { ...first, title: 'again' }]).titles()).toBe('01')
})

it('gives up ten seconds after it has opened, also if the game has never answered', () => {
  expect(open([], true).hasFailed()).toBe(true)
  const { hasFailed } = open()
  vi.advanceTimersByTime(9999)
  expect(hasFailed()).toBe(false)
  vi.advanceTimersByTime(1)
  expect(hasFailed()).toBe(true)
})
