// @vitest-environment jsdom
import { render } from '@pallix/vessa'
import { afterEach, expect, it, vi } from 'vitest'

// Undoes the stubbed environment and the spy on `console.warn`, so neither reaches the next test.
afterEach(() => {
  vi.unstubAllEnvs()
  vi.restoreAllMocks()
})

/**
 * Carries a static `title`, to check that wrapping a component keeps its statics.
 */
const Tab = Object.assign(({ name }: { name: string }) => <>tab {name}</>, { title: 'Tab' })
const OtherTab = ({ name }: { name: string }) => <>other {name}</>

async function draw(isDevelopment: boolean) {
  // The switch is read once, when the module loads. So the stub comes first, then the reset, then
  // the import; an earlier copy would keep the old setting.
  vi.stubEnv('DEV', isDevelopment)
  vi.resetModules()
  const { overridable, override, OverridesProvider } = await import('.')
  const Drawn = overridable(Tab)
  const root = document.createElement('div')
  render(
    <>
      <Drawn name="a" />
      <OverridesProvider overrides={[override(Drawn, OtherTab)]}>
        <Drawn name="b" />
      </OverridesProvider>
    </>,
    root,
  )
  // Both drawings run together without a space, as in 'tab aother b'.
  return { Drawn, text: root.textContent }
}

it('replaces components in development', async () => {
  const { Drawn, text } = await draw(true)
  expect(text).toBe('tab aother b')
  expect(Drawn.title).toBe('Tab')
})

it('hands components back as they are in delivered pages', async () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {})
  const { Drawn, text } = await draw(false)
  // The very same component, not a wrapper that looks alike.
  expect(Drawn).toBe(Tab)
  expect(text).toBe('tab atab b')
  expect(warn).toHaveBeenCalledWith('Component override is disabled')
})
