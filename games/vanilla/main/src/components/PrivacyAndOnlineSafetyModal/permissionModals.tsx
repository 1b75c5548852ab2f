/*
 * Defines the three permission dialogs, which differ only in the messages they list. Each passes
 * its localization keys to `Instructions`, which shows them as paragraphs, builds one narration
 * from them and puts both into the common dialog. `PrivacyAndOnlineSafetyModal` picks among the
 * three, so they take the same props. The keys also steer the layout, by their endings and in one
 * case by the whole key.
 */
import { useLocalization } from '@pallix/localization'
import { registerModal } from '@pallix/modal-manager'
import { NARRATION_SEPARATOR } from '@pallix/narrator'
import { Typography } from '@pallix/typography'
import { Modal } from '@pallix/ui'
import { Spacing } from '@pallix/ui-primitive'
import { useFacetMap, type Facet } from '@pallix/vessa'
import styles from './PrivacyAndOnlineSafetyModal.module.css'
import { RenderPrivacySettingsInstructionsModal } from './RenderPrivacySettingsInstructionsModal'

export interface PrivacyPermissionModalProps {
  closeCallback: () => void
  /** The page about the settings can be opened on this device. */
  isBrowserFriendly: Facet<boolean>
}

/**
 * For a player who may read stories but not play.
 */
export const PrivacyMissingMultiplayerPermissionModal = registerModal(
  function PrivacyMissingMultiplayerPermissionModal(props: PrivacyPermissionModalProps) {
    return (
      <Instructions
        {...props}
        paragraphs={['.fromOnlineSafety', '.toAccessVantals', '.multiplayerPermissionMessage']}
      />
    )
  },
)

/**
 * The reverse case: playing is allowed, stories are not.
 */
export const PrivacyMissingClubPermissionModal = registerModal(
  function PrivacyMissingClubPermissionModal(props: PrivacyPermissionModalProps) {
    return (
      <Instructions
        {...props}
        paragraphs={['.fromOnlineSafety', '.toAccessVantalsStories', '.clubPermissionMessage']}
      />
    )
  },
)

/**
 * Joins the steps of the other two under numbers. The order matters, as each message belongs to
 * the numbered line before it: the second and fourth keys are headings, the third and fifth are
 * set in.
 */
export const PrivacyMissingBothPermissionsModal = registerModal(
  function PrivacyMissingBothPermissionsModal(props: PrivacyPermissionModalProps) {
    return (
      <Instructions
        {...props}
        isNumbered
        paragraphs={[
          '.fromOnlineSafety',
          '.toAccessVantalsNumbered',
          '.multiplayerPermissionMessage',
          '.toAccessVantalsStoriesNumbered',
          '.clubPermissionMessage',
        ]}
      />
    )
  },
)

interface InstructionsProps extends PrivacyPermissionModalProps {
  /**
   * Localization keys in reading order. Each also serves as its element's React key, so none may
   * appear twice. When numbered, a key has to end in `Message` to be set in; renaming one changes
   * the layout.
   */
  paragraphs: readonly string[]
  /** Two settings are to be changed: each message is set in under its number. */
  isNumbered?: boolean
}

function Instructions({
  closeCallback,
  isBrowserFriendly,
  paragraphs,
  isNumbered = false,
}: InstructionsProps) {
  const { t } = useLocalization('PrivacyAndOnlineSafetyModal')
  // Reads the paragraphs as one text, in the order shown. Where the page cannot be opened, a hint
  // about the code comes last, so three paragraphs make four spoken parts there and three
  // elsewhere.
  const narration = useFacetMap(
    (isBrowserFriendly) =>
      [...paragraphs, ...(isBrowserFriendly ? [] : ['.qrCodeHint'])]
        .map((key) => t(key))
        .join(NARRATION_SEPARATOR),
    [paragraphs, t],
    [isBrowserFriendly],
  )
  // Numbering also asks for the extra gap above the address. Inside the list, the second numbered
  // heading gets its own gap, which sets it apart from the message before it.
  return (
    <RenderPrivacySettingsInstructionsModal
      onClose={closeCallback}
      isBrowserFriendly={isBrowserFriendly}
      addExtraSpace={isNumbered}
    >
      <Modal.Paragraphs gamepadIndex={0} spaceBetweenParagraphs={null} narrationText={narration}>
        {paragraphs.map((key) => (
          <div
            key={key}
            className={isNumbered && key.endsWith('Message') ? styles.indented : undefined}
          >
            {key === '.toAccessVantalsStoriesNumbered' && <Spacing size={4} />}
            <Typography type="captionLong">{t(key)}</Typography>
          </div>
        ))}
      </Modal.Paragraphs>
    </RenderPrivacySettingsInstructionsModal>
  )
}
