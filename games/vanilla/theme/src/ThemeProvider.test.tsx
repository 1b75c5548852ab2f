// @vitest-environment jsdom
import { ThemeProvider as FixedThemeProvider, useInteractiveTheme } from '@pallix/themes'
import type { InteractiveTheme } from '@pallix/themes'
import { render } from '@pallix/vessa'
import { expect, it } from 'vitest'
import { ThemeProvider } from './ThemeProvider'

/**
 * Probe overwrites this at each of its renders, so the tests read the theme of the latest one.
 */
let theme: InteractiveTheme
const Probe = () => {
  theme = useInteractiveTheme()
  return null
}

it('is fixed in the delivered pages', () => {
  render(<FixedThemeProvider children={<Probe />} />, document.body)
  theme.onSetTheme('docs')
  expect(theme.theme).toBe('vanilla')
  // Probe renders null and the fixed provider adds no element of its own.
  expect(document.body.innerHTML).toBe('')
})

it('can be chosen on a development host, which also gets the palette', async () => {
  render(<ThemeProvider children={<Probe />} />, document.body)
  const root = document.body.firstElementChild as HTMLElement
  // The variables are set in an effect, so the test polls for them.
  await expect.poll(() => root.style.getPropertyValue('--gray70')).toBe('#48494a')
  // One variable for each palette entry: adding or removing a colour changes this count.
  expect(root.style).toHaveLength(79)
  theme.onSetTheme('docs')
  await expect.poll(() => theme.theme).toBe('docs')
})
