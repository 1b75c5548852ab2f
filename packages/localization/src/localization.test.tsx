// @vitest-environment jsdom
import { useState } from 'react'
import { describe, expect, it, vi } from 'vitest'
import { render } from '@pallix/vessa'
import {
  LocalizationProvider,
  generateLocKey,
  useIsLocaleRtl,
  useLocale,
  useLocalization,
  useLocalizationGlobal,
} from '.'
import type { LocalizationProviderProps } from '.'

/**
 * Renders one component that calls all four hooks and records what they return on each render, so
 * that a test can compare renders. Without props there is no provider, and the defaults of the
 * context apply.
 */
function show(first?: Omit<LocalizationProviderProps, 'children'>) {
  const useAll = () => ({
    menu: useLocalization('SideMenu.ListItem'),
    global: useLocalizationGlobal(),
    locale: useLocale(),
    isRtl: useIsLocaleRtl(),
  })
  const renders: ReturnType<typeof useAll>[] = []
  // Page puts its state setter here as it renders, which lets a test hand the provider new props
  // from outside.
  let change = (_props: typeof first) => {}
  function Component() {
    renders.push(useAll())
    return null
  }
  function Page() {
    const [props, setProps] = useState(first)
    change = setProps
    if (!props) return <Component />
    return (
      <LocalizationProvider {...props}>
        <Component />
      </LocalizationProvider>
    )
  }
  render(<Page />, document.createElement('div'))
  return { renders, change: (props: typeof first) => change(props) }
}

const english = {
  translationPrefix: 'hbui',
  // Covers each kind of answer: null for no text, an empty text, and a text with or without
  // parameters. An empty array is truthy, so it gives "()" where undefined gives "text of".
  translate: (key: string, parameters?: string[]) => {
    if (key.endsWith('.missing')) return null
    if (key.endsWith('.empty')) return ''
    return parameters ? `${key}(${parameters})` : `text of ${key}`
  },
  formatDate: (seconds: number) => `day ${seconds}`,
  locale: 'en_US',
}

describe('localisation', () => {
  // The empty text stays empty because only null and undefined fall back to the complete key.
  it('asks the game for complete keys and shows those without a text', () => {
    const [{ menu, global }] = show(english).renders
    expect([
      menu.t('.index'),
      menu.t('.index', []),
      menu.t('.index', ['1', '5']),
      menu.t('.empty'),
      menu.t('.missing'),
      global.gt('game.title'),
      global.gt('game.missing'),
      menu.f.formatDate(3),
      global.f.formatDate(4),
    ]).toEqual([
      'text of hbui.SideMenu.ListItem.index',
      'hbui.SideMenu.ListItem.index()',
      'hbui.SideMenu.ListItem.index(1,5)',
      '',
      'hbui.SideMenu.ListItem.missing',
      'text of game.title',
      'game.missing',
      'day 3',
      'day 4',
    ])
    expect(generateLocKey('', 'Menu', '.title')).toBe('Menu.title')
  })

  it('shows keys in English order without a provider', () => {
    const [{ menu, locale, isRtl }] = show().renders
    expect([menu.t('.a'), menu.f.formatDate(12), locale, isRtl]).toEqual([
      'hbui.SideMenu.ListItem.a',
      '12',
      'en-US',
      false,
    ])
  })

  // The second render gets a new object with equal fields, so the memo holds and `t` stays the
  // same. The third has another `translate`, which makes a new `t`.
  it('gives new functions only for new texts', () => {
    const { renders, change } = show(english)
    change({ ...english })
    change({ ...english, translate: vi.fn() })
    const { t } = renders[0].menu
    expect(renders.map(({ menu }) => menu.t === t)).toEqual([true, true, false])
  })

  // A named script outweighs the language: "pa" is not in the language list but "Arab" decides for
  // it, while "Latn" overrules "ur". In "zh_TW" the second part is too short for a script, so the
  // language decides.
  it.each([
    ['ar_SA', true],
    ['he-IL', true],
    ['fa', true],
    ['ur_PK', true],
    ['pa_Arab_PK', true],
    ['ur_Latn', false],
    ['en_US', false],
    ['zh_TW', false],
    ['', false],
  ])('%s is written right to left: %s', (locale, isRtl) => {
    expect(show({ ...english, locale }).renders[0].isRtl).toBe(isRtl)
  })
})
