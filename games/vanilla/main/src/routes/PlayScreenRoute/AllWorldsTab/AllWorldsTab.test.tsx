// @vitest-environment jsdom
import { ARVRPlatform, Platform } from '@pallix/device-information'
import { DEVICE_INFORMATION_FACET } from '@pallix/engine'
import { FeatureFlagsProvider } from '@pallix/feature-flag'
import { apiContext, DEFAULT_ROUTING_API } from '@pallix/router'
import { gameFacets, leave, show } from '@pallix/testing'
import { createFacet, NO_VALUE, useFacetMap, useFacetUnwrap } from '@pallix/vessa'
import {
  BUILD_SETTINGS_FACET,
  FeatureFlag,
  PlayScreenWorldLayoutMode,
  SCREEN_SPECIFIC_OPTIONS_FACET,
  TELEMETRY_FACET,
  USER_ACCOUNT_FACET,
  WORLD_TRANSFER_FACET,
  type LanServerWorld,
  type LocalWorld,
} from '@vanilla/engine'
import { afterEach, expect, it, vi } from 'vitest'
import { useNavigationButtons, type NavigationButton } from './navigationButtons'
import { WorldBlocks, type WorldItem } from './WorldBlocks'
import { useWorldLayout } from './worldLayout'

// The window is shared by the tests of this file, and one of them changes its width. 1024 is the
// width jsdom starts with.
afterEach(() => {
  leave()
  window.innerWidth = 1024
})

/**
 * What a case changes from the default, which is an online Windows computer with a normal build
 * and no flags.
 */
interface Device {
  platform?: Platform
  isOnline?: boolean
  isPreviewBuild?: boolean
  flags?: string[]
}

/**
 * Renders the hook inside a fake game and returns its buttons with two spies, one for navigation
 * and one for the preview notice. The flags and the build kind are split off because they go to
 * other providers; the rest of the device describes the hardware and the connection.
 */
function getButtons({ flags = [], isPreviewBuild = false, ...device }: Device) {
  const push = vi.fn()
  const sayNotInPreview = vi.fn()
  // The device is spread after the defaults, so a given field wins and the others stay: {
  // isOnline: false } is still WIN32.
  const { Game } = gameFacets({
    [DEVICE_INFORMATION_FACET]: {
      platform: Platform.WIN32,
      arvrPlatform: ARVRPlatform.ARVR_None,
      isOnline: true,
      ...device,
    },
    [BUILD_SETTINGS_FACET]: { isPreviewBuild },
    [USER_ACCOUNT_FACET]: {},
    [WORLD_TRANSFER_FACET]: {},
    [TELEMETRY_FACET]: { fireEventButtonPressed() {} },
  })
  // Carries the list out of the component, since a hook can only be called while one renders.
  let buttons: readonly NavigationButton[] = []
  function Probe() {
    const list = useFacetUnwrap(
      useNavigationButtons({ templatesNotAvailableInPreview: sayNotInPreview }),
    )
    // Without a value there is no list to take, and the array from before stays.
    if (list !== NO_VALUE) buttons = list
    return null
  }
  show(
    <Game>
      <FeatureFlagsProvider value={flags}>
        <apiContext.Provider value={{ ...DEFAULT_ROUTING_API, push }}>
          <Probe />
        </apiContext.Provider>
      </FeatureFlagsProvider>
    </Game>,
  )
  // Has to come after show, because the probe fills the variable during the render. The returned
  // object holds the array of that moment and does not follow later renders.
  return { buttons, push, sayNotInPreview }
}

it.each<[string, Device, string[]]>([
  ['a computer', {}, ['createNewWorld', 'createFromTemplate', 'importWorld']],
  ['a console', { platform: Platform.PS5 }, ['createNewWorld', 'createFromTemplate']],
  [
    'a trial without templates',
    { flags: [FeatureFlag.NewPlayScreenWithoutTemplateButton] },
    ['createNewWorld', 'importWorld'],
  ],
])('%s offers its ways to a new world', (_, device, names) => {
  // Compares only what follows the last dot of each text, so a text that ends in '.importWorld'
  // counts as 'importWorld'. The order of the buttons is checked as well.
  const { buttons } = getButtons(device)
  expect(buttons.map(({ text }) => text.split('.').at(-1))).toEqual(names)
})

// Index 1 is the template button on a computer without flags, as the first case of the table above
// shows.
it('templates open with those that can be had now, and not at all in a preview', () => {
  const online = getButtons({})
  online.buttons[1].onClick()
  expect(online.push).toHaveBeenCalledWith('/start-from-template/trovel-pass')
  const offline = getButtons({ isOnline: false })
  offline.buttons[1].onClick()
  expect(offline.push).toHaveBeenCalledWith('/start-from-template/owned-by-me')
  // Both counts matter here: the press must not navigate, and it must show the notice exactly
  // once.
  const preview = getButtons({ isPreviewBuild: true })
  preview.buttons[1].onClick()
  expect([preview.push.mock.calls.length, preview.sayNotInPreview.mock.calls.length]).toEqual([
    0, 1,
  ])
})

it('who never chose a layout gets what suits the window, until they choose', () => {
  const { Default, Grid, List } = PlayScreenWorldLayoutMode
  const options = { playScreenWorldLayoutMode: Default }
  const { Game, send } = gameFacets({ [SCREEN_SPECIFIC_OPTIONS_FACET]: options })
  // Filled by the probe at each render. The exclamation mark tells the compiler that it is set
  // before it is read, which holds once show has run.
  let layout!: ReturnType<typeof useWorldLayout>
  const Probe = () => {
    layout = useWorldLayout()
    // The comparison with true makes a layout that has no value yet print as 'grid'.
    return <>{useFacetUnwrap(layout.isListLayout) === true ? 'list' : 'grid'}</>
  }
  // Set before the first render, so that the page starts out narrow. At 900 the default gives a
  // list and at 1300 a grid, so the switch lies somewhere between them.
  window.innerWidth = 900
  const page = show(
    <Game>
      <Probe />
    </Game>,
  )
  // Assigning innerWidth in jsdom fires no event, so the resize is dispatched by hand. Returns the
  // page's text after it.
  const resize = (width: number) => {
    window.innerWidth = width
    window.dispatchEvent(new Event('resize'))
    return page.textContent
  }
  expect(page.textContent).toBe('list')
  expect(resize(1300)).toBe('grid')
  // The stored mode is still Default, but the window shows a grid at 1300. The toggle has to start
  // from what is shown, and therefore stores List.
  layout.toggleLayout()
  expect(options.playScreenWorldLayoutMode).toBe(List)
  send(SCREEN_SPECIFIC_OPTIONS_FACET, { playScreenWorldLayoutMode: List })
  expect(page.textContent).toBe('list')
  // At 900 the default gave a list, so a grid at this width proves that a stored choice outranks
  // the window.
  send(SCREEN_SPECIFIC_OPTIONS_FACET, { playScreenWorldLayoutMode: Grid })
  expect(resize(900)).toBe('grid')
})

it('worlds of others stand first, and the player’s own keep their items when one more comes', () => {
  // Makes worlds that have nothing but an id: named('lan', 2) gives lan0 and lan1. That is all
  // Item reads, hence the casts at the calls.
  const named = (name: string, count: number) =>
    Array.from({ length: count }, (_, index) => ({ id: `${name}${index}` }))
  const lanWorlds = createFacet({ initialValue: named('lan', 1) as LanServerWorld[] })
  const localWorlds = createFacet({ initialValue: named('own', 45) as LocalWorld[] })
  // Position and world arrive as facets, so an item's text can change while its element stays.
  const Item = ({ position, world }: WorldItem<{ id: string }>) => (
    <p>
      <fast-text
        text={useFacetMap((position, { id }) => `${position} ${id}`, [], [position, world])}
      />
    </p>
  )
  const page = show(
    <WorldBlocks
      lanWorlds={lanWorlds}
      localWorlds={localWorlds}
      actions={{ play() {}, edit() {}, join() {} }}
      Frame={({ children }) => <div>{children}</div>}
      renderLanWorld={(item) => <Item {...item} />}
      renderLocalWorld={(item) => <Item {...item} />}
    />,
  )
  const items = () => [...page.querySelectorAll('p')]
  const numbers = () => items().map(({ textContent }) => textContent)
  // Positions start at 1 and the one LAN world takes the first, so the own world with index i
  // stands at i + 2: own0 at 2, own44 at 46.
  expect(numbers()).toEqual(['1 lan0', ...named('own', 45).map(({ id }, i) => `${i + 2} ${id}`)])

  // Index 31 is position 32, and with one LAN world before it that is own30. The element itself is
  // kept, because comparing texts alone could not tell a moved item from one that was made anew.
  const held = items()[31]
  expect(held.textContent).toBe('32 own30')
  // A second LAN world makes 2 + 45 = 47 items and moves own30 from index 31 to 32. It has to be
  // the same element with a new number.
  lanWorlds.set(named('lan', 2) as LanServerWorld[])
  expect(numbers()).toHaveLength(47)
  expect(numbers().slice(0, 3)).toEqual(['1 lan0', '2 lan1', '3 own0'])
  expect([items()[32] === held, held.textContent]).toEqual([true, '33 own30'])
  // Now the own list grows at its front. own30 moves on to index 33 and position 34, again in the
  // same element.
  localWorlds.set([{ id: 'new' }, ...named('own', 45)] as LocalWorld[])
  expect([items()[33] === held, held.textContent]).toEqual([true, '34 own30'])

  // Shrinking from 46 own worlds to 2 leaves 2 + 2 = 4 items, so nothing of the longer list may
  // remain on the page.
  localWorlds.set(named('own', 2) as LocalWorld[])
  expect(numbers()).toEqual(['1 lan0', '2 lan1', '3 own0', '4 own1'])
})
