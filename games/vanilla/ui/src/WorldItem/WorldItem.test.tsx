// @vitest-environment jsdom
import { LocalizationProvider } from '@pallix/localization'
import { click, gameFacets, leave, point, settle, show, spoken } from '@pallix/testing'
import { createFacet, createStaticFacet } from '@pallix/vessa'
import {
  DenyReason,
  GameMode,
  USER_ACCOUNT_FACET,
  type LanServerWorld,
  type LocalWorld,
} from '@vanilla/engine'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import {
  useLanWorldTags,
  useWorldTags,
  WorldCard,
  WorldCards,
  WorldListItem,
  type WorldListItemProps,
  type WorldTagItem,
} from '..'

// Fake timers let `listenTo` and the tests skip waits instead of sitting through them.
beforeEach(() => void vi.useFakeTimers())
// The page is left first, while the fake timers are still in place, and real time comes back after
// that.
afterEach(() => {
  leave()
  vi.useRealTimers()
})

/**
 * Hovers over an element, lets half a second pass and gives back the last thing spoken, or
 * undefined if nothing has been said yet.
 */
function listenTo(element: Element) {
  point(element, 'mousemove')
  vi.advanceTimersByTime(500)
  return spoken.at(-1)
}

/**
 * A function and not a constant, so that each call makes new mocks. With shared ones, the click
 * counted for the row would still be there when the same test runs for the card.
 */
const props = (): WorldListItemProps => ({
  id: createStaticFacet('vale'),
  title: createStaticFacet('Vale'),
  tags: createStaticFacet<WorldTagItem[]>([{ label: 'Survival', role: 'neutral100' }]),
  narrationIndex: 2,
  containerListLength: createStaticFacet(7),
  isMultiplayerWorld: createStaticFacet(true),
  onWorldClick: vi.fn(),
  onEdit: vi.fn(),
})

/**
 * Puts the same reasons on both permissions. Called with none, it describes an account that is
 * denied nothing.
 */
const accountDenied = (...denyReasons: DenyReason[]) => ({
  userPermissions: { multiplayer: { denyReasons }, addFriends: { denyReasons } },
})

/** Texts are the last word of their keys, with their parameters. */
function showWorld(
  Item: typeof WorldCard | typeof WorldListItem,
  more: Partial<WorldListItemProps> = {},
) {
  // The account starts without deny reasons. A test that needs others sends a new record through
  // `send`, which is why it is handed back.
  const { Game, send } = gameFacets({ [USER_ACCOUNT_FACET]: accountDenied() })
  // `more` comes last, so that even `onEdit: undefined` replaces the default mock. That is how a
  // test gets a world that can't be edited.
  const all = { ...props(), ...more }
  const root = show(
    <Game>
      <LocalizationProvider
        translationPrefix="hbui"
        locale="en_US"
        translate={(key, parameters = []) => [key.split('.').pop(), ...parameters].join(' ')}
        formatDate={(seconds) => `day ${seconds}`}
      >
        <WorldCards>
          <Item {...all} />
        </WorldCards>
      </LocalizationProvider>
    </Game>,
  )
  // Relies on document order: the button that plays comes before the one that edits. `edit` is
  // undefined when there is no second button.
  const [action, edit] = root.querySelectorAll('[data-focusable-id]')
  return { ...all, send, root, action, edit }
}

it.each([
  ['its own world', WorldListItem, {}, 'play . buttonSiblings 1 2'],
  [
    'a world with size and date',
    WorldListItem,
    { fileSize: '3 MB', lastSaved: 9 },
    'play . buttonSiblings 1 2 . worldSize 3 MB . lastSaved day 9',
  ],
  [
    'a world with a size alone',
    WorldListItem,
    { fileSize: '3 MB', lastSaved: 0 },
    'play . buttonSiblings 1 2 . worldSize 3 MB',
  ],
  ["somebody else's world", WorldListItem, { onEdit: undefined }, 'play . button'],
  ['a card', WorldCard, {}, 'play . buttonSiblings 1 2'],
])('says what can be done with %s', (_what, Item, more, expected) => {
  const { action } = showWorld(Item, more)
  // Row and card say the same but for the key of their place: number 2 of 7 is `listLengthContext
  // 2 7` in a list and `gridAmountContext 2 7` on a card.
  const context = Item === WorldCard ? 'gridAmountContext' : 'listLengthContext'
  expect(listenTo(action)).toBe(`Vale . componentRole . ${context} 2 7 . Survival . ${expected}`)
})

it('leaves out what it does not know', () => {
  const { action } = showWorld(WorldListItem, {
    tags: createStaticFacet([]),
    containerListLength: createStaticFacet(0),
  })
  // An empty list of tags joins to an empty string and a length of 0 gives false. Neither may
  // leave a stray separator between the parts that remain.
  expect(listenTo(action)).toBe('Vale . componentRole . play . buttonSiblings 1 2')
})

it.each([WorldListItem, WorldCard])(
  'a world for several players needs leave to play with others',
  (Item) => {
    const { action, edit, send, onWorldClick, onEdit } = showWorld(Item)
    // The default props describe a multiplayer world, so this reason disables the play button.
    // Editing stays possible, and `onEdit` gets the id.
    send(USER_ACCOUNT_FACET, accountDenied(DenyReason.ZentroLive_Parental))
    click(action)
    click(edit)
    expect(onWorldClick).not.toHaveBeenCalled()
    expect(onEdit).toHaveBeenCalledWith('vale')
    // A ban isn't one of the reasons that the account's settings can change, so it doesn't disable
    // the button. The single call counted below is this second click.
    send(USER_ACCOUNT_FACET, accountDenied(DenyReason.ZentroLive_Ban))
    click(action)
    expect(onWorldClick).toHaveBeenCalledOnce()
  },
)

it('shows the picture that tells most', () => {
  const imageSrc = createFacet<string | undefined>({ initialValue: undefined })
  const requiresCloudSync = createFacet({ initialValue: false })
  const { root } = showWorld(WorldCard, { imageSrc, requiresCloudSync })
  // Cuts each background down to its bare file name: `mine/own.png` becomes `own`, whatever stands
  // before the last slash or after the ending.
  const shown = () =>
    Array.from(root.querySelectorAll<HTMLElement>('[style*=background-image]'), (picture) =>
      picture.style.backgroundImage.replace(/.*\/|\.png.*/g, ''),
    )
  expect(shown()).toEqual(['world-preview-default'])
  imageSrc.set('mine/own.png')
  expect(shown()).toEqual(['own'])
  // An empty path counts as no picture, just like undefined.
  imageSrc.set('')
  expect(shown()).toEqual(['world-preview-default'])
  imageSrc.set('mine/own.png')
  // The path is set again first, to show that the cloud picture wins even over a world's own.
  requiresCloudSync.set(true)
  expect(shown()).toEqual(['cloud-sync-default'])
})

it('a row passes on to another world as a new row', () => {
  const id = createFacet({ initialValue: 'vale' })
  const { root } = showWorld(WorldListItem, { id })
  // The element itself is kept, since a row that was merely updated would look the same to a
  // selector.
  const before = root.querySelector('[data-focusable-id]')
  id.set('redrock')
  settle()
  expect(root.contains(before)).toBe(false)
})

it('names what kind of world it is', () => {
  // The casts allow records with just the fields that the hooks read.
  const own = { gameMode: GameMode.CREATIVE, isExperimental: true, isHardcore: true } as LocalWorld
  const nearby = { gameMode: GameMode.ADVENTURE } as LanServerWorld
  const seen: string[] = []
  function Tags() {
    const lists = [
      useWorldTags(createStaticFacet(own)),
      useWorldTags(createStaticFacet(own), true),
      useLanWorldTags(createStaticFacet(nearby)),
    ]
    for (const list of lists) {
      // Observes and stops at once, so each list adds one entry to `seen`, in the order of
      // `lists`.
      list.observe((tags) => seen.push(tags.map(({ label, role }) => `${label} ${role}`).join()))()
    }
    return null
  }
  show(<Tags />)
  const text = (name: string) => `hbui.WorldTag.${name}`
  const both = `${text('creative')} neutral100,${text('experimental')} noticeTint`
  // The same hardcore world is read twice: its tag appears only where the second argument turns
  // hardcore mode on.
  expect(seen).toEqual([
    both,
    `${both},${text('hardcore')} destructiveTint`,
    `${text('adventure')} neutral100,${text('lan')} informativeTint`,
  ])
})
