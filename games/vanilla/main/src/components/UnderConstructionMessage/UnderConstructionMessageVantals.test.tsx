// @vitest-environment jsdom
import { FeatureFlagsProvider } from '@pallix/feature-flag'
import { gameFacets, leave, show } from '@pallix/testing'
import {
  BUILD_SETTINGS_FACET,
  FeatureFlag,
  UNPAIRED_VANTALS_LIST_FACET,
  VANTALS_LIST_FACET,
  VantalsListState,
} from '@vanilla/engine'
import { afterEach, expect, it } from 'vitest'
import { UnderConstructionMessageVantals } from '.'

afterEach(leave)

/**
 * The page under test shows localization keys in place of translated texts, so parts of the keys
 * can be searched for.
 */
const AVAILABLE = 'underConstructionMessageVantalsAvailable'
const UNAVAILABLE = 'underConstructionMessageVantalsUnavailable'
const { Idle, Loading } = VantalsListState

/**
 * What a row leaves out takes the value of the good case: {} means a preview build, the flag
 * switched on, no server yet and one unpaired entry to make it from.
 */
interface Situation {
  isPreviewBuild?: boolean
  flags?: string[]
  vantals?: object[] | null
  unpaired?: object[] | null
  /**
   * Goes to the unpaired list alone, so the loading row also shows that one list still loading is
   * enough to hold back the answer.
   */
  state?: VantalsListState
}

it.each<[string, Situation, string]>([
  ['a first preview server can be made', {}, AVAILABLE],
  ['there is one already', { vantals: [{}] }, UNAVAILABLE],
  ['the list is missing', { vantals: null }, UNAVAILABLE],
  ['there is no subscription to make it from', { unpaired: [] }, UNAVAILABLE],
  ['the lists are still loading', { state: Loading }, ''],
  ['the build is no preview', { isPreviewBuild: false }, UNAVAILABLE],
  ['hosted worlds are switched off', { flags: [] }, UNAVAILABLE],
])('says what is possible when %s', (_, situation, expected) => {
  // The vantals are compared with undefined and not defaulted with ??, because null is a case of
  // its own and has to reach the component.
  const { Game } = gameFacets({
    [BUILD_SETTINGS_FACET]: { isPreviewBuild: situation.isPreviewBuild ?? true },
    [VANTALS_LIST_FACET]: {
      state: Idle,
      vantals: situation.vantals === undefined ? [] : situation.vantals,
    },
    [UNPAIRED_VANTALS_LIST_FACET]: {
      state: situation.state ?? Idle,
      vantals: situation.unpaired ?? [{}],
    },
  })
  const page = show(
    <Game>
      <FeatureFlagsProvider value={situation.flags ?? [FeatureFlag.HasVantalsEnabled]}>
        <UnderConstructionMessageVantals />
      </FeatureFlagsProvider>
    </Game>,
  )
  // The title is there in each case, so a row that expects neither message cannot pass on a page
  // that drew nothing.
  expect(page.textContent).toContain('underConstructionTitle')
  const shown = [AVAILABLE, UNAVAILABLE].filter((key) => page.textContent?.includes(key))
  expect(shown.join()).toBe(expected)
})
