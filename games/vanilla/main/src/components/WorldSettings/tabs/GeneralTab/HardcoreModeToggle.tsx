/*
 * Switches hardcore mode on or off in generalData and plays a sound for either direction. The same
 * facet supplies the game mode, which decides whether the switch can be used. Showing the notice
 * and locking the other toggles isn't done here, but by the components that get isHardcoreMode.
 */
import { useLocalization } from '@pallix/localization'
import { useSoundEffectTrigger } from '@pallix/sound-effect'
import { Switch } from '@pallix/ui'
import { useFacetCallback, useFacetMap } from '@pallix/vessa'
import { GameMode } from '@vanilla/engine'
import heart from '../../../../images/worldSettings/hardcore-heart-engraved.png'
import type { GeneralTabProps } from './props'

interface HardcoreModeToggleProps extends Pick<GeneralTabProps, 'generalData'> {
  /**
   * Fixed for the lifetime of a render and not a facet, so it goes into the dependencies below.
   */
  editingWorld: boolean
}

/** A world is made a hardcore one, or not, once and for all. */
export function HardcoreModeToggle({ generalData, editingWorld }: HardcoreModeToggleProps) {
  const { t } = useLocalization('CreateNewWorld.general')
  const play = useSoundEffectTrigger()
  // While a world is created, the switch is open in survival and adventure and disabled in
  // creative. While one is edited, it is disabled in every mode.
  return (
    <Switch
      title={t('.hardcoreModeTitle')}
      description={t('.hardcoreModeDescription')}
      imgSrc={heart}
      soundEffectPressed="ui.hardcore_toggle_press"
      value={useFacetMap(({ isHardcore }) => isHardcore, [], [generalData])}
      onChange={useFacetCallback(
        (general) => (isHardcore: boolean) => {
          // The value is stored first, and the sound then tells which way it went. It comes on top
          // of the sound for the press.
          general.isHardcore = isHardcore
          play(isHardcore ? 'ui.hardcore_enable' : 'ui.hardcore_disable')
        },
        [play],
        [generalData],
      )}
      disabled={useFacetMap(
        ({ gameMode }) =>
          editingWorld || (gameMode !== GameMode.SURVIVAL && gameMode !== GameMode.ADVENTURE),
        [editingWorld],
        [generalData],
      )}
    />
  )
}
