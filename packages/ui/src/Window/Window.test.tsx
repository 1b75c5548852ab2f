// @vitest-environment jsdom
import { leave, show } from '@pallix/testing'
import { afterEach, expect, it } from 'vitest'
import { Window, type WindowProps } from '.'

afterEach(leave)

// The expected string is all the text on the page, so it also fixes the order of title, date and
// children. A loading window drops the header too, which leaves no text.
it.each<[Partial<WindowProps>, string]>([
  [{ variant: 'completed', date: 5 }, 'title5inside'],
  [{ variant: 'completed', date: 0 }, 'titleinside'],
  [{ variant: 'completed' }, 'titleinside'],
  [{ variant: 'locked', date: 5 }, 'titleinside'],
  [{ variant: 'completed', date: 5, loading: true }, ''],
])('with %o', (props, text) => {
  const page = show(
    <Window title="title" {...props}>
      inside
    </Window>,
  )
  expect(page.textContent).toBe(text)
})
