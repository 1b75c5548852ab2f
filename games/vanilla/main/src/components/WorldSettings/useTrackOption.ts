import { useFacetCallback, useSharedFacet } from '@pallix/vessa'
import { telemetryFacet } from '@vanilla/engine'
import { useWorldMode } from './contexts'

/** The settings whose changes are reported when a stored world is saved. */
export enum WorldSettingsTabs {
  GameModeChanged = 'game_mode_changed',
  DifficultyChanged = 'difficulty_changed',
  DaylightCycleChanged = 'daylight_cycle_changed',
  CheatsChanged = 'cheats_changed',
  MultiplayerChanged = 'multiplayer_changed',
}

/** Notes a change for that report. For a world that is still to be made it does nothing. */
export function useTrackOption() {
  const mode = useWorldMode()
  return useFacetCallback(
    (telemetry) =>
      (option: WorldSettingsTabs, before: number | boolean, after: number | boolean) => {
        if (mode === 'edit') telemetry.trackOptionChanged(option, Number(before), Number(after))
      },
    [mode],
    [useSharedFacet(telemetryFacet)],
  )
}
