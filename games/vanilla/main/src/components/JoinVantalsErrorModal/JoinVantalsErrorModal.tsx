/*
 * Turns the result of joining a hosted world into a dialog with a title, paragraphs and one or two
 * buttons. The result comes from the shared joiner facet and is unwrapped, so a change of it
 * renders the component again. Both ways out clear the join state; one also tells the owner, the
 * other goes to the world's settings. Which buttons appear depends on the texts chosen for the
 * result.
 */
import { useLocalization, type TranslateKey } from '@pallix/localization'
import { registerModal } from '@pallix/modal-manager'
import { useRouterAPI } from '@pallix/router'
import {
  NO_VALUE,
  useFacetCallback,
  useFacetMap,
  useFacetUnwrap,
  useFacetWrap,
  useSharedFacet,
  type FacetProp,
} from '@pallix/vessa'
import { JoinVantalWorldResult, networkWorldJoinerFacet } from '@vanilla/engine'
import { useClear, useLastPresent } from '../../hooks'
import { MessageModal, type MessageModalButton } from '../MessageModal'

export interface JoinVantalsErrorModalProps {
  worldId: FacetProp<string>
  /** Called when the player closes it, but not where they go on to the settings. */
  onClose?: () => void
}

/** Tells why a hosted world could not be joined. Up for as long as its screen sees the error. */
export const JoinVantalsErrorModal = registerModal(function JoinVantalsErrorModal({
  worldId,
  onClose,
}: JoinVantalsErrorModalProps) {
  const { t } = useLocalization('JoinVantalsServerError')
  const { push } = useRouterAPI()
  const joiner = useSharedFacet(networkWorldJoinerFacet)
  const currentResult = useFacetMap(({ joinVantalResult }) => joinVantalResult, [], [joiner])
  // Unwrapped to a plain value because the number of paragraphs and buttons depends on it, not
  // only their wording.
  const result = useFacetUnwrap(useLastPresent(currentResult, JoinVantalWorldResult.UnknownError))
  const clear = useClear(networkWorldJoinerFacet, (joiner) => joiner.clearJoinVantalTaskState())
  // Shared by the close button, the header and a click on the overlay, so that each of them clears
  // the state before the owner hears of it.
  const close = () => {
    clear()
    onClose?.()
  }
  // The world id may be a plain string or a facet, so it is wrapped first and read at the click.
  // For the id 'abc' the path is '/vantals-slot-settings/abc/dev-options'.
  const goToSettings = useFacetCallback(
    (worldId) => () => {
      push(`/vantals-slot-settings/${worldId}/dev-options`)
      clear()
    },
    [push, clear],
    [useFacetWrap(worldId)],
  )
  // This has to stay below all the hooks, which must run in the same order on every render.
  if (result === NO_VALUE) return null

  const { title, paragraphs, settingsButton } = getTexts(result, t)
  const closeButton = {
    label: t('.closeButton'),
    gamepadAlias: 'join-vantals-error-modal-back',
    onClick: close,
  }
  // The settings button comes first when there is one. It alone is primary, while the close button
  // is there in either case.
  const buttons: MessageModalButton[] = settingsButton
    ? [
        {
          label: settingsButton,
          variant: 'primary',
          gamepadAlias: 'join-vantals-error-primary-action',
          onClick: goToSettings,
        },
        closeButton,
      ]
    : [closeButton]
  return (
    <MessageModal
      title={title}
      text={paragraphs}
      center
      buttons={buttons}
      onClose={close}
      onOverlayClick={close}
    />
  )
})

interface Texts {
  title: string
  paragraphs: string[]
  /**
   * Its presence also decides whether the dialog offers the way to the settings at all.
   */
  settingsButton?: string
}

function getTexts(result: JoinVantalWorldResult, t: TranslateKey): Texts {
  switch (result) {
    case JoinVantalWorldResult.UnassignedDevVersion:
      // Only the game's own makers come across this one.
      return {
        title: 'Vantal version is unassigned',
        paragraphs: [
          'A non-retail Vantal world must be manually assigned a game version to use.',
          'To assign a version, go to the developer options tab in the Vantal world settings.',
        ],
        settingsButton: 'Go to settings',
      }
    case JoinVantalWorldResult.MemberOfTooManyVantals:
      return {
        title: t('.memberOfTooManyVantals.title'),
        paragraphs: [t('.memberOfTooManyVantals.message')],
      }
    case JoinVantalWorldResult.CannotConnectToVantal:
      return {
        title: t('.cannotConnectToVantal.title'),
        paragraphs: [t('.cannotConnectToVantal.message')],
      }
    // Results without a case of their own share one text, and the second paragraph carries the
    // result itself, so that they can still be told apart.
    default:
      return {
        title: t('.unknown.title'),
        paragraphs: [t('.unknown.message'), t('.unknown.errorCode', [String(result)])],
      }
  }
}
