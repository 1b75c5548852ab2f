/*
 * Asks the player to choose between staying and going on, in several dialogs that differ only in
 * their texts and in what follows. A table holds the translation keys and button looks of each
 * question, and one shared component turns an entry into a message dialog. Each registered modal
 * picks its entry and binds the two outcomes. Staying just closes; going on closes first and then
 * acts. Some modals close themselves through the modal manager, while the others rely on a closing
 * callback from whoever shows them.
 */
import { useLocalization } from '@pallix/localization'
import { registerModal, useCloseThisModal } from '@pallix/modal-manager'
import type { PackType } from '@vanilla/engine'
import { MessageModal, type MessageModalButton } from '../../MessageModal'

/**
 * A button without its handler, since the table is fixed while the handlers differ with each
 * showing. The label and legend are translation keys in the table and finished texts after
 * translation.
 */
type Answer = Omit<MessageModalButton, 'onClick'>

interface QuestionTexts {
  title: string
  text: string
  /** Has the focus. Closing the dialog means the same. */
  stay: Answer
  goOn: Answer
  /** A click beside the dialog is no answer. */
  ignoresOverlay?: boolean
}

/**
 * Checked with satisfies rather than annotated, so that the entry names stay known to the
 * compiler: a new entry can be asked about at once, and a misspelt name does not compile.
 */
const questions = {
  leaveForMarketplace: {
    title: '.leavingCNWForMarketplaceModal.title',
    text: '.leavingCNWForMarketplaceModal.message',
    stay: {
      label: '.leavingCNWForMarketplaceModal.cancel',
      gamepadAlias: 'leaving-cnw-for-marketplace-modal-cancel',
    },
    goOn: { label: '.leavingCNWForMarketplaceModal.continue', variant: 'primary' },
  },
  loseYourChanges: {
    title: '.loseYourChangesModal.title',
    text: '.loseYourChangesModal.message',
    stay: {
      label: '.loseYourChangesModal.continueButton',
      inputLegend: '.loseYourChangesModal.continueInputLegend',
      gamepadAlias: 'vek-modal-continue',
    },
    goOn: {
      label: '.loseYourChangesModal.leaveButton',
      inputLegend: '.loseYourChangesModal.leaveInputLegend',
      variant: 'destructive',
    },
    ignoresOverlay: true,
  },
  deleteWorld: {
    title: '.deleteWorldModal.title',
    text: '.deleteWorldModal.message',
    stay: {
      label: '.deleteWorldModal.continueButton',
      inputLegend: '.deleteWorldModal.continueInputLegend',
      gamepadAlias: 'vek-modal-continue',
    },
    goOn: {
      label: '.deleteWorldModal.deleteButton',
      inputLegend: '.deleteWorldModal.deleteInputLegend',
      variant: 'destructive',
    },
  },
  optBack: {
    title: '.optBackModal.title',
    text: '.optBackModal.message',
    stay: {
      label: '.optBackModal.stayButton',
      inputLegend: '.optBackModal.stayInputLegend',
      variant: 'primary',
      gamepadAlias: 'stay-button-alias',
    },
    goOn: {
      label: '.optBackModal.goBackButton',
      waitsToBeRead: true,
      inputLegend: '.optBackModal.goBackInputLegend',
    },
  },
  activateWithoutDependencies: {
    title: '.resourcePacksDependencyWarningModal.title',
    text: '.resourcePacksDependencyWarningModal.body',
    stay: {
      label: '.resourcePacksDependencyWarningModal.goBackButton',
      inputLegend: '.resourcePacksDependencyWarningModal.closeInputLegend',
      variant: 'primary',
      gamepadAlias: 'rpl-modal-go-back',
    },
    goOn: { label: '.resourcePacksDependencyWarningModal.activatePackButton' },
  },
  activatePack: {
    title: '.behaviorPacksRemoveModal.activateTitle',
    text: '.behaviorPacksRemoveModal.messageActivate',
    stay: {
      label: '.behaviorPacksRemoveModal.dontAddPackLabel',
      variant: 'primary',
      gamepadAlias: 'behavior-packs-modal-confirm',
    },
    goOn: { label: '.behaviorPacksRemoveModal.addPackLabel', waitsToBeRead: true },
  },
  deactivatePack: {
    title: '.behaviorPacksRemoveModal.deactivateTitle',
    text: '.behaviorPacksRemoveModal.messageDeactivate',
    stay: {
      label: '.behaviorPacksRemoveModal.keepLabel',
      variant: 'primary',
      gamepadAlias: 'behavior-packs-modal-confirm',
    },
    goOn: { label: '.behaviorPacksRemoveModal.removeLabel', waitsToBeRead: true },
  },
} satisfies Record<string, QuestionTexts>

interface QuestionProps {
  about: keyof typeof questions
  /**
   * Runs for both answers, and also when the dialog is closed, so it should do nothing but close.
   */
  onStay: () => void
  /**
   * Runs only for the second button, after onStay.
   */
  onGoOn: () => void
}

/** Asks before something that the player may not want. The dialog is gone when it happens. */
function Question({ about, onStay, onGoOn }: QuestionProps) {
  const { t } = useLocalization('CreateNewWorld')
  // The annotation widens the entry to the common shape. Without it ignoresOverlay could not be
  // read here, as only one of the entries has that field.
  const { title, text, stay, goOn, ignoresOverlay }: QuestionTexts = questions[about]
  // A missing legend falls back to the key of the label before either is translated:
  // '.behaviorPacksRemoveModal.addPackLabel' serves as both. The other fields, such as variant,
  // gamepadAlias and waitsToBeRead, pass through untouched.
  const translate = ({ label, inputLegend = label, ...answer }: Answer): Answer => ({
    ...answer,
    label: t(label),
    inputLegend: t(inputLegend),
  })
  return (
    <MessageModal
      title={t(title)}
      text={t(text)}
      center
      buttons={[
        { ...translate(stay), onClick: onStay },
        {
          ...translate(goOn),
          // The order matters: onGoOn may bring up another dialog or leave the screen, and this
          // question has to be out of the way by then.
          onClick: () => {
            onStay()
            onGoOn()
          },
        },
      ]}
      onClose={onStay}
      onOverlayClick={ignoresOverlay ? undefined : onStay}
    />
  )
}

/** For those who listen: the store is another screen, and opens in place of this one. */
export const LeavingCNWForMarketplaceModal = registerModal(function LeavingCNWForMarketplaceModal({
  onAccept,
}: {
  onAccept: () => void
}) {
  // The hook sits directly in the props, which is allowed because it runs on every render and
  // under no condition.
  return <Question about="leaveForMarketplace" onStay={useCloseThisModal()} onGoOn={onAccept} />
})

/** Before the settings of a world that was never created are lost. */
export const LoseYourChangesModal = registerModal(function LoseYourChangesModal({
  onLeave,
  onClose,
}: {
  /**
   * Comes after onClose, so a player who leaves triggers both callbacks, in that order.
   */
  onLeave: () => void
  /**
   * Must take the dialog down, as nothing here does so on its own. A call does not mean that the
   * player stays, for it also comes just before onLeave.
   */
  onClose: () => void
}) {
  return <Question about="loseYourChanges" onStay={onClose} onGoOn={onLeave} />
})

/** Before a stored world is gone for good. */
export const DeleteWorldModal = registerModal(function DeleteWorldModal({
  deleteWorld,
  closeModal,
}: {
  deleteWorld: () => void
  /**
   * Called for either answer, and before deleteWorld when the world is to go.
   */
  closeModal: () => void
}) {
  return <Question about="deleteWorld" onStay={closeModal} onGoOn={deleteWorld} />
})

export interface OptBackModalProps {
  closeModal: () => void
  /**
   * Called after closeModal, and only when the player chooses to go back to the older screen.
   */
  optOutCallback: () => void
}

/** Before a changed world is given over to the older screen. */
export const OptBackModal = registerModal(function OptBackModal({
  closeModal,
  optOutCallback,
}: OptBackModalProps) {
  return <Question about="optBack" onStay={closeModal} onGoOn={optOutCallback} />
})

export interface ResourcePacksDependencyWarningModalProps {
  packId: string
  /**
   * Gets the packId that the modal was shown with, so one handler can serve many packs.
   */
  onAccept: (packId: string) => void
}

/** Before a pack is activated without the packs that it needs. */
export const ResourcePacksDependencyWarningModal = registerModal(
  function ResourcePacksDependencyWarningModal({
    packId,
    onAccept,
  }: ResourcePacksDependencyWarningModalProps) {
    return (
      <Question
        about="activateWithoutDependencies"
        onStay={useCloseThisModal()}
        onGoOn={() => onAccept(packId)}
      />
    )
  },
)

export interface BehaviorPacksConfirmationModalProps {
  packId: string
  packType: PackType
  /**
   * Chooses the texts only. It is not handed on to onAccept.
   */
  type: 'activate' | 'deactivate'
  /**
   * Gets the same arguments for both directions, so whoever shows the modal must pass a handler
   * that already knows whether to activate or deactivate.
   */
  onAccept: (packId: string, packType: PackType) => void
}

/** Before a pack changes what is stored in the world. */
export const BehaviorPacksConfirmationModal = registerModal(
  function BehaviorPacksConfirmationModal({
    packId,
    packType,
    type,
    onAccept,
  }: BehaviorPacksConfirmationModalProps) {
    // Everything but 'deactivate' gets the texts for activating.
    return (
      <Question
        about={type === 'deactivate' ? 'deactivatePack' : 'activatePack'}
        onStay={useCloseThisModal()}
        onGoOn={() => onAccept(packId, packType)}
      />
    )
  },
)
