/*
 * Builds a callback that overwrites parts of the three world records in place and tells the player
 * so. Nothing here creates the world, whatever the name says.
 */
import { useRouterAPI } from '@pallix/router'
import { useFacetCallback } from '@pallix/vessa'
import { DaylightCycleEnum, GameMode } from '@vanilla/engine'
import type { WorldSettingsProps } from '../../props'
import { useNotify } from '../../../../hooks'

export type TestSettingsProps = Pick<
  WorldSettingsProps,
  'generalData' | 'advancedData' | 'cheatsData'
>

/** Gives a new world the settings that developers test with: flat, bright and empty. The player creates it. */
export function useSetTestSettingsAndCreateWorld({
  generalData,
  advancedData,
  cheatsData,
}: TestSettingsProps) {
  const { replace } = useRouterAPI()
  const notify = useNotify()
  // The records arrive as facet values, so the callback works on the current ones. Pass true to go
  // on to the general tab, false to stay.
  return useFacetCallback(
    (general, advanced, cheats) => (redirect: boolean) => {
      general.gameMode = GameMode.CREATIVE
      advanced.useFlatWorld = true
      // Merges into the existing record, so cheats not listed here, such as the tick speed, keep
      // their values.
      Object.assign(cheats, {
        cheatsEnabled: true,
        daylightCycle: DaylightCycleEnum.ALWAYS_DAY,
        mobSpawning: false,
        weather: false,
        keepInventory: true,
      })
      notify('Test world settings applied')
      if (redirect) replace('/create-new-world/general')
    },
    [notify, replace],
    [generalData, advancedData, cheatsData],
  )
}
