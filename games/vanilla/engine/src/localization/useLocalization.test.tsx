// @vitest-environment jsdom
import { describe, expect, it } from 'vitest'
import { LocalizationProvider } from '@pallix/localization'
import { SharedFacetDriverProvider, render } from '@pallix/vessa'
import { useLocalization } from '.'

/**
 * `both` has a text for each edition, `plain` only the general one, and `emptied` an edition text
 * that is empty on purpose.
 */
const texts: Record<string, string> = {
  'hbui.World.both': 'World',
  'hbui.World.both.tuvi': 'Lesson',
  'hbui.World.plain': 'Play',
  'hbui.World.emptied': 'Store',
  'hbui.World.emptied.tuvi': '',
}
const keys = ['.both', '.plain', '.emptied', '.unknown']

describe('useLocalization of the game', () => {
  it('takes the words of the schools edition once the game says that it is one', () => {
    // Replaced by the facet's own update function once the driver below is asked for the facet.
    let answer = (_settings: { isTuviBuild: boolean }) => {}
    const shown: string[][] = []
    function Component() {
      const { t, f } = useLocalization('World')
      // Records one row per render, so the rows also count the renders.
      shown.push([...keys.map((key) => t(key)), f(5)])
      return null
    }
    render(
      <SharedFacetDriverProvider
        value={(_name, update) => {
          // Keeps the update function without calling it, which lets the first render happen
          // before the game has answered.
          answer = update
          return () => {}
        }}
      >
        <LocalizationProvider
          translationPrefix="hbui"
          translate={(key) => texts[key] ?? key}
          formatDate={(seconds) => `day ${seconds}`}
          locale="en_US"
        >
          <Component />
        </LocalizationProvider>
      </SharedFacetDriverProvider>,
      document.createElement('div'),
    )
    answer({ isTuviBuild: true })
    // The empty edition text replaces `Store`, because only a text equal to its key counts as
    // missing.
    expect(shown).toEqual([
      ['World', 'Play', 'Store', 'hbui.World.unknown', 'day 5'],
      ['Lesson', 'Play', '', 'hbui.World.unknown', 'day 5'],
    ])
  })
})
