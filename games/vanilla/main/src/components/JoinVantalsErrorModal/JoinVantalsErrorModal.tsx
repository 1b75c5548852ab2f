import { useLocalization } from '@pallix/localization'
import { registerModal } from '@pallix/modal-manager'
import { useRouterAPI } from '@pallix/router'
import { Typography } from '@pallix/typography'
import { Button, Modal } from '@pallix/ui'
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
import { useLastPresent } from '../../hooks'

const SETTINGS_ALIAS = 'join-vantals-error-primary-action'
const CLOSE_ALIAS = 'join-vantals-error-modal-back'

export interface JoinVantalsErrorModalProps {
  worldId: FacetProp<string>
}

/** Tells why a hosted world could not be joined. Up for as long as its screen sees the error. */
export const JoinVantalsErrorModal = registerModal(function JoinVantalsErrorModal({
  worldId,
}: JoinVantalsErrorModalProps) {
  const { t } = useLocalization('JoinVantalsServerError')
  const { push } = useRouterAPI()
  const joiner = useSharedFacet(networkWorldJoinerFacet)
  const currentResult = useFacetMap(({ joinVantalResult }) => joinVantalResult, [], [joiner])
  const result = useFacetUnwrap(useLastPresent(currentResult, JoinVantalWorldResult.UnknownError))
  const close = useFacetCallback((joiner) => () => joiner.clearJoinVantalTaskState(), [], [joiner])
  const goToSettings = useFacetCallback(
    (worldId) => () => {
      push(`/vantals-slot-settings/${worldId}/dev-options`)
      close()
    },
    [push, close],
    [useFacetWrap(worldId)],
  )
  if (result === NO_VALUE) return null

  const { title, paragraphs, settingsButton } = getTexts(result, t)
  return (
    <Modal defaultFocusAlias={settingsButton ? SETTINGS_ALIAS : CLOSE_ALIAS} onOverlayClick={close}>
      <Modal.Header onClose={close}>{title}</Modal.Header>
      <Modal.Content>
        <Modal.Paragraphs center narrationText={paragraphs.join('. ')}>
          {paragraphs.map((text) => (
            <Typography key={text} type="captionLong" align="center">
              {text}
            </Typography>
          ))}
        </Modal.Paragraphs>
      </Modal.Content>
      <Modal.Buttons>
        {settingsButton && (
          <Button
            variant="primary"
            gamepadAlias={SETTINGS_ALIAS}
            onClick={goToSettings}
            inputLegend={settingsButton}
          >
            {settingsButton}
          </Button>
        )}
        <Button gamepadAlias={CLOSE_ALIAS} onClick={close} inputLegend={t('.closeButton')}>
          {t('.closeButton')}
        </Button>
      </Modal.Buttons>
    </Modal>
  )
})

interface Texts {
  title: string
  paragraphs: string[]
  settingsButton?: string
}

function getTexts(
  result: JoinVantalWorldResult,
  t: (key: string, parameters?: string[]) => string,
): Texts {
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
    default:
      return {
        title: t('.unknown.title'),
        paragraphs: [t('.unknown.message'), t('.unknown.errorCode', [String(result)])],
      }
  }
}
