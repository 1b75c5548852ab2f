/*
 * Three waiting dialogs for work that the game does on a world: saving it, duplicating it and
 * making it infinite. They start and end nothing themselves; whoever mounts them decides how long
 * they are up. The first two show a spinner, and the last reads from the game how far the work has
 * come.
 */
import { useLocalization } from '@pallix/localization'
import { registerModal } from '@pallix/modal-manager'
import { Modal } from '@pallix/ui'
import { useFacetMap, useSharedFacet } from '@pallix/vessa'
import { worldOperationsFacet } from '@vanilla/engine'
import { WaitingModal } from '@vanilla/ui'
import { useEditor } from '../../../hooks'

export const SavingWorldModal = registerModal(function SavingWorldModal() {
  const { t } = useLocalization('CreateNewWorld.savingWorldModal')
  return (
    <WaitingModal
      title={t('.header')}
      contentAlias="saving-world-spinner-modal-content-focus"
      closeAlias="saving-world-spinner-modal-close-focus"
    >
      <Modal.Spinner />
    </WaitingModal>
  )
})

export const DuplicatingWorldModal = registerModal(function DuplicatingWorldModal() {
  const { t } = useLocalization('CreateNewWorld.duplicateWorld')
  // A facet, so the title follows the name in the editor's record. `t` is a dependency because the
  // text has to be made anew when the translation function changes.
  const title = useFacetMap(
    (worldName) => t('.header', [worldName]),
    [t],
    [useEditor(({ worldData }) => worldData.general.worldName)],
  )
  return (
    <WaitingModal
      title={title}
      contentAlias="duplicate-world-spinner-modal-content-focus"
      closeAlias="duplicate-world-spinner-modal-close-focus"
    >
      <Modal.Spinner />
    </WaitingModal>
  )
})

export const MakingInfiniteWorldProgressModal = registerModal(
  function MakingInfiniteWorldProgressModal() {
    const { t } = useLocalization('CreateNewWorld.general')
    // Handed to the bar as a facet and not unwrapped, so progress does not have to pass through a
    // render of this component.
    const progress = useFacetMap(
      ({ makeWorldInfiniteProgress }) => makeWorldInfiniteProgress,
      [],
      [useSharedFacet(worldOperationsFacet)],
    )
    return (
      <WaitingModal
        title={t('.makingInfiniteWorldProgressModal')}
        contentAlias="making-world-infinite-progress-content-focus"
        closeAlias="making-world-infinite-progress-close-focus"
      >
        <Modal.Progress percentage={progress} />
      </WaitingModal>
    )
  },
)
