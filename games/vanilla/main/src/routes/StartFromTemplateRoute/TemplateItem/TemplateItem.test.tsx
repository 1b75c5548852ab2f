// @vitest-environment jsdom
import { LocalizationProvider } from '@pallix/localization'
import { leave, point, show, spoken } from '@pallix/testing'
import { createStaticFacet } from '@pallix/vessa'
import type { TemplateRatingData } from '@vanilla/engine'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { TemplateItem } from '.'

// The clock is driven by hand, because narration comes some time after the pointer does. The void
// keeps the hook from returning anything to the test runner.
beforeEach(() => void vi.useFakeTimers())
// Runs after a failed case too, so a pointer left on the page does not reach the next one. It
// leaves while the clock is still the fake one.
afterEach(() => {
  leave()
  vi.useRealTimers()
})

/**
 * What a case leaves out is filled in below: no rating, not premium, and a list of three.
 */
interface Case {
  rating?: TemplateRatingData
  isOwnedByMeTab?: boolean
  isPremium?: boolean
  length?: number
}

// 4.25 is said and shown as 4.3, and a rating of 0 still counts as one. A null rating and a list
// length of 0 leave nothing to say. The last case has a rating of 5 that must not appear, as the
// player's own templates show their origin instead.
it.each<[Case, spoken: string, shown: string]>([
  [
    { rating: { averageRating: 4.25, totalRatingsCount: 7 } },
    'rating 4.3 . enumeration 2 3',
    '4.3(7)',
  ],
  [
    { rating: { averageRating: 0, totalRatingsCount: 0 } },
    'rating 0.0 . enumeration 2 3',
    '0.0(0)',
  ],
  [{ rating: { averageRating: null }, length: 0 }, '', ''],
  [{ isOwnedByMeTab: true, isPremium: true }, 'enumeration 2 3', ''],
  [
    { isOwnedByMeTab: true, rating: { averageRating: 5 } },
    'imported . enumeration 2 3',
    'imported',
  ],
])('in both forms, %o says "%s"', (template, said, shown) => {
  const { rating = {}, isOwnedByMeTab, isPremium = false, length = 3 } = template
  for (const isNarrow of [true, false]) {
    // The translation gives the last part of the key and then its parameters, so the creator reads
    // "creator Ann" in the expectations.
    const page = show(
      <LocalizationProvider
        translationPrefix=""
        translate={(key, parameters = []) => [key.split('.').pop(), ...parameters].join(' ')}
        formatDate={String}
        locale="en_US"
      >
        <TemplateItem
          isNarrow={isNarrow}
          name={createStaticFacet('Harbour')}
          creator={createStaticFacet('Ann')}
          thumbnailPath={createStaticFacet('')}
          ratingData={createStaticFacet(rating)}
          isOwnedByMeTab={isOwnedByMeTab}
          isPremium={createStaticFacet(isPremium)}
          narrationIndex={2}
          containerListLength={createStaticFacet(length)}
          onAction={() => {}}
        />
      </LocalizationProvider>,
    )
    point(page.querySelector('[data-focusable-id]')!, 'mousemove')
    vi.advanceTimersByTime(500)
    // Empty parts are dropped before joining, so a case with nothing of its own expects no doubled
    // separator.
    expect(spoken.at(-1)).toBe(
      ['Harbour', 'creator Ann', said, 'button'].filter(Boolean).join(' . '),
    )
    // The whole text has to match, so fillers and icons must not add any of their own.
    expect(page.textContent).toBe(`Harbourcreator Ann${shown}`)
    leave()
  }
})
