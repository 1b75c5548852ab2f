/*
 * Four modals that put a question or a notice before the start of a world. They know nothing of
 * the world: whoever shows one passes callbacks, and the modal reports the choice through them.
 * Apart from the storage notice, which only closes, each button and the modal's own close run the
 * closing first and one callback after it.
 */
import { useLocalization } from '@pallix/localization'
import { registerModal, useCloseThisModal } from '@pallix/modal-manager'
import { Modal } from '@pallix/ui'
import { useFacetCallback, useFacetState } from '@pallix/vessa'
import { MessageModal } from '../MessageModal'

/*
 * What players are told before a world starts. Each closes first and then goes on, so that what comes
 * next can show a modal of its own. `onClose` is called when they turn back.
 */

export const OutOfStorageModal = registerModal(function OutOfStorageModal() {
  // There is nothing to decide here, so the modal takes no callbacks, and whoever shows it is not
  // told when it closes.
  const { t } = useLocalization('PlayScreen.outOfStorageModal')
  const close = useCloseThisModal()
  return (
    <MessageModal
      title={t('.title')}
      text={t('.body')}
      buttons={[
        {
          label: t('.close'),
          inputLegend: t('.closeInputLegend'),
          gamepadAlias: 'pop-up-modal-outOfStorageModal',
          onClick: close,
        },
      ]}
      onClose={close}
      onOverlayClick={close}
    />
  )
})

/**
 * One press leads to one of these callbacks, never to two: changing the skin does not also
 * continue or count as turning back.
 */
export interface NonMultiplayerSkinModalProps {
  onContinue: () => void
  onChangeSkin: () => void
  onClose: () => void
}

export const NonMultiplayerSkinModal = registerModal(function NonMultiplayerSkinModal({
  onContinue,
  onChangeSkin,
  onClose,
}: NonMultiplayerSkinModalProps) {
  const { t } = useLocalization('PlayScreen.nonMultiplayerSkinModal')
  const close = useCloseThisModal()
  return (
    <MessageModal
      title={t('.title')}
      text={t('.body')}
      center
      buttons={[
        {
          label: t('.continueAction'),
          variant: 'primary',
          gamepadAlias: 'pop-up-modal-nonMultiplayerSkinModal',
          onClick: inOrder(close, onContinue),
        },
        { label: t('.changeAction'), onClick: inOrder(close, onChangeSkin) },
      ]}
      onClose={inOrder(close, onClose)}
    />
  )
})

export interface ExperimentalWorldLoadingModalProps {
  onLoadWorld: () => void
  onClose: () => void
}

/**
 * Going back is the primary button here, and it does the same as closing the modal. Loading the
 * world takes the other button.
 */
export const ExperimentalWorldLoadingModal = registerModal(function ExperimentalWorldLoadingModal({
  onLoadWorld,
  onClose,
}: ExperimentalWorldLoadingModalProps) {
  const { t } = useLocalization('PlayScreen.experimentalWorldLoadingModal')
  const close = useCloseThisModal()
  return (
    <MessageModal
      title={t('.title')}
      text={[t('.bodyFirstParagraph'), t('.bodySecondParagraph')]}
      buttons={[
        {
          label: t('.goBackButtonText'),
          inputLegend: t('.back'),
          variant: 'primary',
          gamepadAlias: 'pop-up-modal-experimentalWorldLoadingModal',
          onClick: inOrder(close, onClose),
        },
        {
          label: t('.loadWorld'),
          inputLegend: t('.action'),
          onClick: inOrder(close, onLoadWorld),
        },
      ]}
      onClose={inOrder(close, onClose)}
    />
  )
})

export interface UpdateWorldModalProps {
  onContinue: () => void
  /**
   * Called in place of onContinue, not in addition to it, so it has to see to both the copy and
   * the start.
   */
  onCopyWorldAndContinue: () => void
  onClose: () => void
}

/** Offers a copy of a world that the next start changes for good. */
export const UpdateWorldModal = registerModal(function UpdateWorldModal({
  onContinue,
  onCopyWorldAndContinue,
  onClose,
}: UpdateWorldModalProps) {
  const { t } = useLocalization('PlayScreen.updateWorldModal')
  const close = useCloseThisModal()
  // Ticked from the beginning: a player who presses the button straight away gets the copy and has
  // to untick the box to go without one.
  const [isCopyWanted, setIsCopyWanted] = useFacetState(true)
  // Built from the checkbox's facet, so a press acts on its current value. With the box ticked it
  // runs close and then onCopyWorldAndContinue; unticked, close and then onContinue.
  const goOn = useFacetCallback(
    (isCopyWanted) => () => {
      close()
      if (isCopyWanted) onCopyWorldAndContinue()
      else onContinue()
    },
    [close, onCopyWorldAndContinue, onContinue],
    [isCopyWanted],
  )
  return (
    <MessageModal
      title={t('.title')}
      text={t('.body')}
      aboveButtons={
        <Modal.Checkbox
          title={t('.checkboxTitle')}
          value={isCopyWanted}
          onChange={setIsCopyWanted}
        />
      }
      buttons={[
        {
          label: t('.action'),
          variant: 'primary',
          gamepadAlias: 'pop-up-modal-updateWorld',
          waitsToBeRead: true,
          onClick: goOn,
        },
      ]}
      onClose={inOrder(close, onClose)}
    />
  )
})

/**
 * Joins actions into one handler that runs them from left to right in the same turn. It does not
 * wait for promises, and if one action throws, those after it do not run. Whatever the handler is
 * called with is dropped, so a callback gets no click event.
 */
const inOrder =
  (...actions: (() => void)[]) =>
  () =>
    actions.forEach((act) => act())
