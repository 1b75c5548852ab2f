/*
 * Switches the edit screen to its JSON UI variant. An unchanged world is switched at once; a
 * changed one brings up a dialog first, and its callback runs the very same switch. That switch
 * saves nothing.
 */
import { Mount, useFacetCallback, useSharedFacet } from '@pallix/vessa'
import { ScreenName, screenTechStackFacet, UITechStack, worldEditorFacet } from '@vanilla/engine'
import { useButtonTelemetry } from '@vanilla/ui'
import { OptBackModal } from '../../../components/WorldSettings/modals'
import { SCREEN, useForgetOptions } from '../telemetry'

/** Gives the world over to the game's older screen, which then shows in place of this one. */
export function useOptOut(worldId: string) {
  const { isVisible, show, hide } = OptBackModal.useModal()
  const reportButton = useButtonTelemetry()
  const forgetOptions = useForgetOptions()
  const optOutOfPallixUI = useFacetCallback(
    (editor, techStack) => () => {
      reportButton({ screen: SCREEN, button: 'OptOut' })
      forgetOptions()
      // The world is closed before the other screen is selected, so this one has given it up by
      // the time the other takes over. The gathered options are forgotten because nothing is saved
      // here.
      editor.closeWorld(worldId)
      techStack.selectTechStackForScreen(ScreenName.EditWorldScreen, UITechStack.JsonUI)
    },
    [reportButton, forgetOptions, worldId],
    [useSharedFacet(worldEditorFacet), useSharedFacet(screenTechStackFacet)],
  )
  const optOut = useFacetCallback(
    ({ worldHasBeenModified }) =>
      () =>
        worldHasBeenModified ? show() : optOutOfPallixUI(),
    [show, optOutOfPallixUI],
    [useSharedFacet(worldEditorFacet)],
  )
  const optOutQuestion = (
    <Mount when={isVisible}>
      <OptBackModal.Component closeModal={hide} optOutCallback={optOutOfPallixUI} />
    </Mount>
  )
  return { optOut, optOutQuestion }
}
