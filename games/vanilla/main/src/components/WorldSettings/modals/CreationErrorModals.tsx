/*
 * Tells the player that a world could not be created, or that its template can't be used. The two
 * creation modals read their error code from the same shared `createNewWorldFacet`, look up its
 * texts in a table and hand them to `CreationError`, which draws the message. Closing either one
 * calls `clearErrors` on that facet instead of a handler from the opener. The template modal
 * stands apart: it has fixed texts, reads nothing from the facet and leaves closing to its
 * `onClose` prop.
 */
import { useLocalization } from '@pallix/localization'
import { registerModal } from '@pallix/modal-manager'
import { NO_VALUE, useFacetMap, useFacetUnwrap, useSharedFacet, type NoValue } from '@pallix/vessa'
import { createNewWorldFacet, CreateOnVantalsError, CreateWorldError } from '@vanilla/engine'
import { useClear, useLastPresent } from '../../../hooks'
import { MessageModal } from '../../MessageModal'

/**
 * Localization keys, not finished texts. They start with a dot because `CreationError` resolves
 * them below `CreateNewWorld`.
 */
interface ErrorTexts {
  title: string
  /** Paragraphs. */
  text: readonly string[]
}

/**
 * Stands in for each code without an entry in its table. `CreationError` uses it for both kinds of
 * creation, so a failure on this device can show it too.
 */
const unknown: ErrorTexts = {
  title: '.createOnVantalsError.unknown.title',
  text: ['.createOnVantalsError.unknown.message'],
}

/**
 * Partial on purpose: a code that is left out, such as `UNKNOWN`, compiles and ends in the general
 * texts.
 */
const vantalsErrors: Partial<Record<CreateOnVantalsError, ErrorTexts>> = {
  [CreateOnVantalsError.UNASSIGNED_DEV_VERSION]: {
    title: '.createOnVantalsError.unassignedDevVersion.title',
    text: [
      '.createOnVantalsError.unassignedDevVersion.message',
      '.createOnVantalsError.unassignedDevVersion.message2',
    ],
  },
  [CreateOnVantalsError.MEMBER_OF_TOO_MANY_VANTALS]: {
    title: '.createOnVantalsError.memberOfTooManyVantals.title',
    text: ['.createOnVantalsError.memberOfTooManyVantals.message'],
  },
  [CreateOnVantalsError.CANNOT_CONNECT_TO_VANTAL]: {
    title: '.createOnVantalsError.cannotConnectToVantal.title',
    text: ['.createOnVantalsError.cannotConnectToVantal.message'],
  },
  [CreateOnVantalsError.CROSS_PLATFORM_RESTRICTED]: {
    title: '.createOnVantalsError.crossPlatformRestricted.title',
    text: [
      '.createOnVantalsError.crossPlatformRestricted.message',
      '.createOnVantalsError.crossPlatformRestricted.message2',
    ],
  },
}

const worldErrors: Partial<Record<CreateWorldError, ErrorTexts>> = {
  [CreateWorldError.NOT_ENOUGH_STORAGE]: {
    title: '.createWorldError.notEnoughStorage.title',
    text: ['.createWorldError.notEnoughStorage.message'],
  },
}

/** Up while the game keeps the error of a creation on the hosted-server service. */
export const CreateOnVantalsErrorModal = registerModal(function CreateOnVantalsErrorModal() {
  // The second argument is the code to go by when there has been none. `UNKNOWN` has no entry in
  // the table, so it leads to the general texts.
  const error = useLastPresent(
    useFacetMap(
      ({ createOnVantalsError }) => createOnVantalsError,
      [],
      [useSharedFacet(createNewWorldFacet)],
    ),
    CreateOnVantalsError.UNKNOWN,
  )
  return (
    <CreationError
      texts={useFacetUnwrap(useFacetMap((error) => vantalsErrors[error], [], [error]))}
      closeLabel=".createOnVantalsError.close"
      closeAlias="create-on-vantals-error-back"
    />
  )
})

/** Up while the game keeps the error of a creation on this device. */
export const CreateWorldErrorModal = registerModal(function CreateWorldErrorModal() {
  // Here the code to go by is `NOT_ENOUGH_STORAGE`, the one code that has texts in `worldErrors`.
  const error = useLastPresent(
    useFacetMap(
      ({ createWorldError }) => createWorldError,
      [],
      [useSharedFacet(createNewWorldFacet)],
    ),
    CreateWorldError.NOT_ENOUGH_STORAGE,
  )
  return (
    <CreationError
      texts={useFacetUnwrap(useFacetMap((error) => worldErrors[error], [], [error]))}
      closeLabel=".createWorldError.close"
      closeAlias="create-world-error-back"
    />
  )
})

/** The template that the new world was to be made from can't be used. */
export const TemplateErrorModal = registerModal(function TemplateErrorModal({
  onClose,
}: {
  onClose: () => void
}) {
  const { t } = useLocalization('StartFromTemplateRoute.ErrorModal')
  return (
    <MessageModal
      title={t('.somethingWentWrong.title')}
      text={t('.somethingWentWrong.message')}
      center
      buttons={[{ label: t('.close'), onClick: onClose }]}
      onClose={onClose}
    />
  )
})

interface CreationErrorProps {
  /**
   * `NoValue` while the facet has nothing to give, undefined when the table has no entry for the
   * code.
   */
  texts: ErrorTexts | NoValue | undefined
  closeLabel: string
  closeAlias: string
}

function CreationError({ texts, closeLabel, closeAlias }: CreationErrorProps) {
  const { t } = useLocalization('CreateNewWorld')
  // Both the button and `onClose` run this, so either way out clears the error in the shared
  // record.
  const clear = useClear(createNewWorldFacet, (creation) => creation.clearErrors())
  // `NO_VALUE` has to be ruled out by name: the check for undefined alone would let it through,
  // and it has no `title` or `text` to take.
  const { title, text } = texts && texts !== NO_VALUE ? texts : unknown
  return (
    <MessageModal
      title={t(title)}
      text={text.map((paragraph) => t(paragraph))}
      center
      buttons={[{ label: t(closeLabel), gamepadAlias: closeAlias, onClick: clear }]}
      onClose={clear}
    />
  )
}
