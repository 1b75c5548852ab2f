import { Switch } from '@pallix/ui'
import { useFacetCallback, useFacetMap, useSharedFacet } from '@pallix/vessa'
import { vantalActionsFacet, vantalStoriesSettingsFacet } from '@vanilla/engine'

export interface SettingSwitchProps {
  title: string
  description: string
  field:
    | 'vantalNotificationsStatus'
    | 'vantalEventsStatus'
    | 'vantalCoordinatesStatus'
    | 'vantalTimelineStatus'
  setter:
    | 'setVantalNotificationStatus'
    | 'setVantalEventsStatus'
    | 'setVantalCoordinatesStatus'
    | 'setVantalTimelineStatus'
}

/** Changes a setting in the game's record. It is saved when the player leaves. */
export function SettingSwitch({ title, description, field, setter }: SettingSwitchProps) {
  return (
    <Switch
      title={title}
      description={description}
      value={useFacetMap(
        (settings) => settings[field],
        [field],
        [useSharedFacet(vantalStoriesSettingsFacet)],
      )}
      onChange={useFacetCallback(
        // The game's own value: a second press can be faster than the news of the first.
        (actions, settings) => () => actions[setter](!settings[field]),
        [setter, field],
        [useSharedFacet(vantalActionsFacet), useSharedFacet(vantalStoriesSettingsFacet)],
      )}
    />
  )
}
