/*
 * Shows the result code of a local world that failed to start, read from the startup facet. The
 * button and the dialog's own closing share one callback, which clears that result in the game.
 */
import { useLocalization } from '@pallix/localization'
import { registerModal } from '@pallix/modal-manager'
import { NO_VALUE, useFacetMap, useSharedFacet } from '@pallix/vessa'
import { worldStartupFacet } from '@vanilla/engine'
import { useClear } from '../../hooks'
import { MessageModal } from '../MessageModal'

/** The game did not start the world; the number is for those who are asked for help. */
export const UnexpectedLaunchErrorModal = registerModal(function UnexpectedLaunchErrorModal() {
  const { t } = useLocalization('PlayScreen.unexpectedLaunchErrorModal')
  const clear = useClear(worldStartupFacet, (startup) => startup.clearStartLocalWorldResult())
  // Null and undefined give NO_VALUE, so neither word gets into the text. A code of 0 is still
  // shown, as only == null is tested.
  const errorCode = useFacetMap(
    ({ startLocalWorldResult: result }) =>
      result == null ? NO_VALUE : t('.body2', [String(result)]),
    [t],
    [useSharedFacet(worldStartupFacet)],
  )
  return (
    <MessageModal
      title={t('.title')}
      text={[t('.body'), errorCode]}
      center
      buttons={[
        {
          label: t('.close'),
          gamepadAlias: 'pop-up-modal-unexpectedLaunchErrorModal',
          onClick: clear,
        },
      ]}
      onClose={clear}
    />
  )
})
