import { useRouterAPI } from '@pallix/router'
import { useFacetCallback, useSharedFacet } from '@pallix/vessa'
import { DaylightCycleEnum, GameMode, notificationsFacet } from '@vanilla/engine'
import type { WorldSettingsProps } from '../../props'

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
  return useFacetCallback(
    (general, advanced, cheats, notifications) => (redirect: boolean) => {
      general.gameMode = GameMode.CREATIVE
      advanced.useFlatWorld = true
      Object.assign(cheats, {
        cheatsEnabled: true,
        daylightCycle: DaylightCycleEnum.ALWAYS_DAY,
        mobSpawning: false,
        weather: false,
        keepInventory: true,
      })
      notifications.queueSnackbar('Test world settings applied')
      if (redirect) replace('/create-new-world/general')
    },
    [replace],
    [generalData, advancedData, cheatsData, useSharedFacet(notificationsFacet)],
  )
}
