// @vitest-environment jsdom
import { Platform } from '@pallix/device-information'
import { DEVICE_INFORMATION_FACET, StorageType } from '@pallix/engine'
import { click, gameFacets, leave, show } from '@pallix/testing'
import {
  BUILD_SETTINGS_FACET,
  LOCAL_WORLD_LIST_FACET,
  NOTIFICATION_OPTIONS_FACET,
} from '@vanilla/engine'
import { afterEach, expect, it } from 'vitest'
import { AllWorldsBanners } from '.'

afterEach(leave)

const { APPDATA, EXTERNAL } = StorageType
const { PS5, WIN32, ZENTRO } = Platform

/**
 * What a case changes from the defaults in open. The first six fields describe the device and are
 * passed on under the same names.
 */
interface Situation {
  platform?: Platform
  storageType?: StorageType
  isStorageLow?: boolean
  isStorageFull?: boolean
  storageSize?: number
  storageUsed?: number
  worlds?: number
  otherStorageHasWorlds?: boolean
  isPreviewBuild?: boolean
  options?: Record<string, boolean>
}

/**
 * Renders the banners for a computer on regular storage with 1024 of 4096 used and one world,
 * unless the case says otherwise. The fields not named here are collected in device and spread
 * last, so they win over those defaults.
 */
function open({
  worlds = 1,
  otherStorageHasWorlds = false,
  isPreviewBuild = false,
  options = {},
  ...device
}: Situation) {
  // The options object goes in as it is, not as a copy; the test of closing a notice reads the
  // same object afterwards.
  const { Game } = gameFacets({
    [DEVICE_INFORMATION_FACET]: {
      platform: WIN32,
      storageType: APPDATA,
      isStorageLow: false,
      isStorageFull: false,
      storageSize: 4096,
      storageUsed: 1024,
      ...device,
    },
    [NOTIFICATION_OPTIONS_FACET]: options,
    [BUILD_SETTINGS_FACET]: { isPreviewBuild },
    [LOCAL_WORLD_LIST_FACET]: {
      localWorlds: Array.from({ length: worlds }, () => ({})),
      otherStorageTypeHasWorlds: otherStorageHasWorlds,
    },
  })
  return show(
    <Game>
      <AllWorldsBanners />
    </Game>,
  )
}

/**
 * Short names for the translation keys that the page text is searched for. Their order is the
 * order in the result, hence 'full space' and never 'space full'.
 */
const notices = {
  external: 'externalStorageWarningText',
  onlyThere: 'changeStorageText',
  hiddenThere: 'alternativeStorageWorldsHiddenText',
  hiddenHere: 'localWorldsHiddenText',
  retail: 'retail.text',
  preview: 'preview.text',
  previewPS5: 'previewPS5.text',
  full: 'fullStorageTag',
  space: 'storageSpace',
}
/**
 * Names all notices found on the page, joined by spaces, or gives an empty string if there are
 * none. A case therefore also fails when a notice shows that it did not expect.
 */
const seen = (page: Element) =>
  Object.entries(notices)
    .filter(([, key]) => page.textContent?.includes(`.${key}`))
    .map(([name]) => name)
    .join(' ')

/**
 * With the default of one world here, this means worlds on both storages; with worlds set to 0,
 * only on the other.
 */
const both = { otherStorageHasWorlds: true }
/**
 * A console shows the 'retail' notice by default, so its flag is set here to leave the storage
 * indicator alone on the page.
 */
const low = { platform: ZENTRO, isStorageLow: true, options: { doNotShowOldWorldsWarning: true } }

// Each row holds a title, a situation and the names expected from seen. The rows with a closed
// notice come in pairs of meaning: a flag silences its own side, while the flag for the other side
// leaves the notice up. The last row has isStorageFull false, so its tag comes from the size of 0
// alone.
it.each<[string, Situation, string]>([
  ['nothing to say', {}, ''],
  ['a computer with little room', { isStorageLow: true }, ''],
  ['external storage', { storageType: EXTERNAL }, 'external'],
  [
    'external storage, told before',
    { storageType: EXTERNAL, options: { doNotShowUsingExternalStorageWarning: true } },
    '',
  ],
  ['worlds only on the other storage', { ...both, worlds: 0 }, 'onlyThere'],
  ['worlds on both', both, 'hiddenThere'],
  ['worlds on both, external in use', { ...both, storageType: EXTERNAL }, 'hiddenHere'],
  [
    'the same after closing the notice about the other side',
    {
      ...both,
      storageType: EXTERNAL,
      options: { doNotShowHiddenAlternativeStorageWorldsWarning: true },
    },
    '',
  ],
  [
    'worlds on both after closing the notice about this side',
    { ...both, options: { doNotShowHiddenLocalWorldsWarning: true } },
    'hiddenThere',
  ],
  ['a console', { platform: ZENTRO }, 'retail'],
  ['a preview on a console', { platform: ZENTRO, isPreviewBuild: true }, 'preview'],
  ['a preview on a PS5', { platform: PS5, isPreviewBuild: true }, 'previewPS5'],
  ['a preview on a computer', { isPreviewBuild: true }, ''],
  ['a console with little room', low, 'space'],
  ['a console with no room', { ...low, isStorageFull: true }, 'full space'],
  ['a console that tells no size', { ...low, storageSize: 0 }, 'full space'],
])('the notices above the worlds: %s', (_, situation, expected) => {
  expect(seen(open(situation))).toBe(expected)
})

// Worlds on both storages with the regular one in use bring up just one notice, so the first close
// button is the right one. The exact comparison also proves that no other flag was set.
it('closing a notice tells the game not to show it again', () => {
  const options = {}
  const page = open({ ...both, options })
  click(page.querySelector('.closeButton')!)
  expect(options).toEqual({ doNotShowHiddenAlternativeStorageWorldsWarning: true })
})
