/*
 * Turns multiplayer on or off for the world, and holds back when an active texture pack is locked
 * to a platform. In that case the decision moves to a modal, which gets the data and the callback
 * it needs to go on. Otherwise the change is tracked and written to multiplayerData, from which
 * the rest of the tab takes its disabled state.
 */
import { some } from '@pallix/gameface-hacks'
import { joinNarration } from '@pallix/narrator'
import { Switch } from '@pallix/ui'
import { useFacetCallback, useFacetMap } from '@pallix/vessa'
import { useLocalization } from '@vanilla/engine'
import { MultiplayerPlatformLockedModal } from '../../modals'
import { isMultiplayerLocked, isMultiplayerOn } from '../../multiplayer'
import { useTrackOption, WorldSettingsTabs } from '../../useTrackOption'
import type { MultiplayerTabProps } from './props'
import { useIsOperatorOnlyReason } from './useIsOperatorOnlyReason'

type MultiplayerSwitchProps = Pick<
  MultiplayerTabProps,
  'multiplayerData' | 'worldPacks' | 'achievementsDisabledMessages' | 'onDeactivatePack'
>

/** Everything else on the tab waits for this one. */
export function MultiplayerSwitch({
  multiplayerData,
  worldPacks,
  achievementsDisabledMessages,
  onDeactivatePack,
}: MultiplayerSwitchProps) {
  const { t } = useLocalization('CreateNewWorld.multiplayer')
  const { t: tAll } = useLocalization('CreateNewWorld.all')
  const track = useTrackOption()
  const askAboutLockedPacks = MultiplayerPlatformLockedModal.useShowModal()
  // Used twice: its value is checked when the switch is turned, and the facet itself goes to the
  // modal, which can thus follow the packs as they change.
  const activePacks = useFacetMap(({ activeTexturePacks }) => activeTexturePacks, [], [worldPacks])
  // MultiplayerTab uses the same isMultiplayerOn, so the switch and the settings below it agree on
  // what counts as on. When multiplayer is off, the narrator also says that achievements would be
  // enabled, if useIsOperatorOnlyReason finds that to apply.
  return (
    <Switch
      title={t('.multiplayerGameTitle')}
      description={t('.multiplayerGameDescription')}
      value={useFacetMap(isMultiplayerOn, [], [multiplayerData])}
      disabled={useFacetMap(isMultiplayerLocked, [], [multiplayerData])}
      onChange={useFacetCallback(
        (multiplayer, packs) => (isOn: boolean) => {
          // Other platforms could not show such a pack.
          if (isOn && some(packs, ({ isPlatformLocked }) => isPlatformLocked)) {
            // With two active packs, one of them locked, turning the switch on only opens the
            // modal: nothing is tracked or written here, and the value stays off. Turning it off
            // never gets this far, whatever the packs.
            askAboutLockedPacks({ multiplayerData, activePacks, onDeactivatePack })
            return
          }
          // Reads the old value from the object that the next line writes to, so the order
          // matters.
          track(WorldSettingsTabs.MultiplayerChanged, multiplayer.multiplayerGame, isOn)
          multiplayer.multiplayerGame = isOn
        },
        [track, askAboutLockedPacks, multiplayerData, activePacks, onDeactivatePack],
        [multiplayerData, activePacks],
      )}
      onNarrationText={t('.narrationMultiplayerAdditionalSettingsEnabled')}
      offNarrationText={useFacetMap(
        (isOnlyReason) =>
          joinNarration(
            t('.narrationMultiplayerAdditionalSettingsDisabled'),
            isOnlyReason && tAll('.narrationSuffixEnablesAchievements'),
          ),
        [t, tAll],
        [useIsOperatorOnlyReason({ multiplayerData, achievementsDisabledMessages })],
      )}
    />
  )
}
