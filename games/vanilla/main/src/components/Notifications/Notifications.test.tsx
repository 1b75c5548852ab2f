// @vitest-environment jsdom
import { Platform } from '@pallix/device-information'
import { DEVICE_INFORMATION_FACET } from '@pallix/engine'
import { gameFacets, leave, show } from '@pallix/testing'
import { createFacet, createStaticFacet } from '@pallix/vessa'
import {
  BUILD_SETTINGS_FACET,
  GameMode,
  GeneralMultiplayerWarningStateEnum as Warning,
  PlayerPermissions,
} from '@vanilla/engine'
import { afterEach, expect, it } from 'vitest'
import {
  HardcoreModeMessageTab,
  Notifications,
  useAchievementsDisabledMessages,
  type NotificationsProps,
} from '.'

afterEach(leave)

/**
 * What a row changes from the plain case. The picked props reach the component as they are; the
 * others are turned into facets or into what the simulated game tells, with Windows and `false`
 * where a row is silent.
 */
interface Situation extends Pick<
  NotificationsProps,
  'multiplayerWarningState' | 'experimentsWarningEnabled' | 'hardcoreModeMessageTab'
> {
  platform?: Platform
  isStorageLow?: boolean
  isTuviBuild?: boolean
  isLocked?: boolean
  isWithoutAchievements?: boolean
  isEditorWorld?: boolean
}

const disconnected = Warning.DISCONNECTED_THIRD_PARTY_WITH_SUBSCRIPTION

// Each row expects the ends of the localisation keys in page order. A locked template replaces the
// experiments text with its own, and the disconnected state has no text on PS5. The last row names
// its conditions in another order than the texts it expects, so the order must come from the
// component.
it.each<[Situation, string[]]>([
  [{}, []],
  [{ multiplayerWarningState: Warning.NONE }, []],
  [{ isWithoutAchievements: true }, ['achievementsDisabled', 'readMoreLink']],
  [{ isWithoutAchievements: true, isTuviBuild: true }, []],
  [{ isWithoutAchievements: true, isEditorWorld: true }, []],
  [{ experimentsWarningEnabled: true }, ['experimentsWarning.informationMessage']],
  [
    { experimentsWarningEnabled: true, isLocked: true },
    ['unlockSettingsMessage', 'unlockSettingsLink'],
  ],
  [
    { multiplayerWarningState: disconnected, platform: Platform.PS4 },
    ['multiplayerWarnings.playstationDisconnectedThirdPartyWithSubscription'],
  ],
  [
    { multiplayerWarningState: disconnected, platform: Platform.NX_TV },
    ['multiplayerWarnings.nintendoDisconnectedThirdPartyWithSubscription'],
  ],
  [{ multiplayerWarningState: disconnected, platform: Platform.PS5 }, []],
  [
    {
      isStorageLow: true,
      hardcoreModeMessageTab: HardcoreModeMessageTab.GENERAL_TAB,
      multiplayerWarningState: Warning.NON_MULTIPLAYER_SKIN_EQUIPPED,
    },
    [
      'multiplayerWarnings.nonMultiplayerSkinEquipped',
      'changeSkinLink',
      'notEnoughStorage',
      'freeSpace',
      'hardcoreMode.generalTab',
    ],
  ],
])('says what is to be known, in a fixed order: %o', (situation, expected) => {
  const { platform = Platform.WIN32, isStorageLow = false, ...props } = situation
  const { Game } = gameFacets({
    [DEVICE_INFORMATION_FACET]: { platform, isStorageLow },
    [BUILD_SETTINGS_FACET]: { isTuviBuild: situation.isTuviBuild ?? false },
  })
  const page = show(
    <Game>
      <Notifications
        {...props}
        isLockedTemplate={createStaticFacet(situation.isLocked ?? false)}
        isAchievementsDisabled={createStaticFacet(situation.isWithoutAchievements ?? false)}
        achievementsDisabledMessages={createStaticFacet([])}
        isEditorWorld={createStaticFacet(situation.isEditorWorld ?? false)}
        onUnlockTemplateSettings={() => {}}
      />
    </Game>,
  )
  // The page runs the keys together, as in
  // `hbui.Notifications.notEnoughStoragehbui.Notifications.freeSpace`. Splitting at the common
  // prefix gives an empty piece and the two ends, and the filter drops the empty one, so a page
  // without text becomes an empty list.
  const texts = (page.textContent ?? '').split('hbui.Notifications.').filter(Boolean)
  expect(texts).toEqual(expected)
  // With nothing to say, the wrapper around the notices must be gone too, not just empty.
  if (expected.length === 0) expect(page.querySelector('div')).toBeNull()
})

it('lists why achievements are off, and is silent while the causes stay', () => {
  // Only these two change during the test, so the other settings can be static facets.
  const general = createFacet({ initialValue: { gameMode: GameMode.SURVIVAL, worldName: 'a' } })
  const cheats = createFacet({ initialValue: { cheatsEnabled: true } })
  const told: string[] = []
  // Hooks run only inside a component, so this one exists to call the hook and renders nothing.
  function Probe() {
    const messages = useAchievementsDisabledMessages({
      generalData: general,
      advancedData: createStaticFacet({ useFlatWorld: false }),
      cheatsData: cheats,
      multiplayerData: createStaticFacet({ playerPermissions: PlayerPermissions.MEMBER }),
      betaFeaturesEnabled: createStaticFacet(false),
      behaviorPacksEnabled: createStaticFacet(false),
    })
    messages.observe((messages) => {
      // Keeps the last part of each key and joins them, so one entry in `told` stands for one list
      // that was passed on.
      told.push(messages.map((text) => text.split('.').at(-1)).join())
    })
    return null
  }
  show(<Probe />)
  // Only the name changes here. The list is built again with the same content, and the equality
  // check holds it back. The first list and the two later changes therefore make three entries,
  // with `creativeMode` ahead of `cheatsEnabled` because the reasons have a fixed order.
  general.set({ gameMode: GameMode.SURVIVAL, worldName: 'ab' })
  general.set({ gameMode: GameMode.CREATIVE, worldName: 'ab' })
  cheats.set({ cheatsEnabled: false })
  expect(told).toEqual(['cheatsEnabled', 'creativeMode,cheatsEnabled', 'creativeMode'])
})
