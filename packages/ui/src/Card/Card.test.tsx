// @vitest-environment jsdom
import { click, leave, show, spoken } from '@pallix/testing'
import { createFacet, type FacetProp } from '@pallix/vessa'
import { afterEach, expect, it, vi } from 'vitest'
import { Card } from '.'

// Runs after a failed test too, so faked timers do not leak into the next one.
afterEach(() => {
  leave()
  vi.useRealTimers()
})

it('says what its blocks say, in their order, unless told otherwise', () => {
  vi.useFakeTimers()
  const name = createFacet({ initialValue: 'Mossy Vale' })
  const override = createFacet({ initialValue: '' })
  // Shows a card and returns a function that presses it and gives the last words spoken.
  const hear = (card: {
    suffix?: string
    narrateCardRole?: boolean
    first?: FacetProp<string>
  }) => {
    const page = show(
      <Card
        narrationSuffix={card.suffix}
        narrateCardRole={card.narrateCardRole}
        narrationTextOverride={override}
      >
        <Card.Information narrationText={card.first ?? false} />
        <Card.Information narrationText={name} />
      </Card>,
    )
    return () => {
      page.querySelector('.card')!.dispatchEvent(new MouseEvent('mouseleave'))
      click(page.querySelector('.card')!)
      // Moves the faked clock on, so that speech held back by a timer is out before it is read.
      vi.advanceTimersByTime(500)
      return spoken.at(-1)
    }
  }

  // The first block has false for its text here and leaves no separator behind.
  expect(hear({ narrateCardRole: false })()).toBe('Mossy Vale')
  const listen = hear({ first: 'Seed', suffix: '1 of 3' })
  expect(listen()).toBe('Seed . Mossy Vale . hbui.Card.narrationComponentTypeButton . 1 of 3')
  // The override silences the role and the suffix as well.
  override.set('Something else')
  expect(hear({ suffix: '1 of 3' })()).toBe('Something else')
  // Once the override is empty again, the blocks are heard, with the new name.
  override.set('')
  name.set('Redrock')
  expect(hear({ narrateCardRole: false })()).toBe('Redrock')
})
