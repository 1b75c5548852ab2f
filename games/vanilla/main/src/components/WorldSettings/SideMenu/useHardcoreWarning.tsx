/*
 * Gives its caller a gate for actions and the modal that belongs to it. whenAgreed runs an action
 * at once, or stores it and shows the modal, whose onSubmit then runs what was stored; cancelling
 * just hides the modal.
 */
import { Mount, useFacetCallback, useSharedFacet, type Facet } from '@pallix/vessa'
import { notificationOptionsFacet } from '@vanilla/engine'
import { noop } from 'es-toolkit'
import { useCallback, useRef } from 'react'
import { useModalOfScreen } from '../../../hooks'
import { useWorldMode } from '../contexts'
import { HardcoreModeWorldWarningModal } from '../modals'

/** Has the player agree before anything creates a hardcore world, until they wish to hear no more of it. */
export function useHardcoreWarning(isHardcoreMode: Facet<boolean>) {
  const mode = useWorldMode()
  const { isVisible, show, hide } = useModalOfScreen(HardcoreModeWorldWarningModal)
  const heldBack = useRef(noop)
  const createWorld = useCallback(() => heldBack.current(), [])
  const isSilenced = useFacetCallback(
    (options) => () => options.doNotShowHardcoreModeWarning,
    [],
    [useSharedFacet(notificationOptionsFacet)],
    false,
  )
  const whenAgreed = useFacetCallback(
    (isHardcoreMode) => (create: () => void) => {
      if (mode === 'edit' || !isHardcoreMode || isSilenced()) return create()
      // Stored before the modal is shown; a later call replaces it, so the action last asked for
      // is the one that runs.
      heldBack.current = create
      show()
    },
    [mode, isSilenced, show],
    [isHardcoreMode],
  )
  const warning = (
    <Mount when={isVisible}>
      <HardcoreModeWorldWarningModal.Component onSubmit={createWorld} onCancel={hide} />
    </Mount>
  )
  return { whenAgreed, warning }
}
