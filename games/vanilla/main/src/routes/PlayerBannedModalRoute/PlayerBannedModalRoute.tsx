/*
 * Tells a banned player why they are banned, for how long, and lets them open the page with more
 * about it. The facts are read from the query of the route and turned into translated texts, which
 * are both shown and joined into one narration. The engine is needed only for opening the page.
 */
import { useLocalization } from '@pallix/localization'
import { RenderTrackingEvent } from '@pallix/render-tracking'
import { useRouterAPI } from '@pallix/router'
import { Typography } from '@pallix/typography'
import { Button, Modal } from '@pallix/ui'
import { NO_VALUE, useFacetCallback, useFacetUnwrap, useSharedFacet } from '@pallix/vessa'
import { playerBannedFacet } from '@vanilla/engine'
import { useActOnce, useOwnQuery } from '../../hooks'
import { getBanTimeRemainingBody } from './getBanTimeRemainingBody'

/**
 * Shared by the modal and its button, so that the focus starts on the button.
 */
const INFORMATION_ALIAS = 'player-banned-information'

/** The game brings this up for banned players. All it tells comes with the address. */
export function PlayerBannedModalRoute() {
  const { t } = useLocalization('PlayerBannedModalRoute')
  const { goBack } = useRouterAPI()
  const openOnce = useActOnce()
  // The press goes through `openOnce` and not straight to the game, so that repeated presses don't
  // each ask for the page.
  const openInformation = useFacetCallback(
    (playerBanned) => () => openOnce(() => playerBanned.openBannedInfoPage()),
    [openOnce],
    [useSharedFacet(playerBannedFacet)],
  )
  const query = useFacetUnwrap(useOwnQuery('/player-banned-modal'))
  // Has to stay below the hooks, which must all run even while there is no query yet.
  if (query === NO_VALUE) return null

  // The flags come as text, and only '1' means yes. '0', 'true' or a missing entry all count as
  // no.
  const isPermanent = query.get('isPermanent') === '1'
  const banType = t(isPermanent ? '.permanent' : '.temporary')
  // The reason is itself part of the translation key. A missing or empty one falls back to
  // `.unknownReportArea`.
  const reason = t(`.${query.get('banReason') || 'unknownReportArea'}`)
  const body = t('.body', [banType, reason])
  const body2 = t('.body2', [t('.close'), banType])
  // With '3' left and `isHours` at '1' this gives `.body.hours` filled with '3'. It is empty when
  // no time is known, and the paragraph below is then left out.
  const timeRemaining = getBanTimeRemainingBody(t, {
    isPermanent,
    timeRemaining: query.get('timeRemaining'),
    isHours: query.get('isHours') === '1',
  })
  return (
    <Modal defaultFocusAlias={INFORMATION_ALIAS}>
      <Modal.Header onClose={goBack}>{t('.title', [banType])}</Modal.Header>
      <Modal.Content>
        <Modal.Paragraphs
          gamepadIndex={0}
          spaceBetweenParagraphs={4}
          narrationText={`${body}. ${body2} . ${timeRemaining}`}
        >
          <Typography type="captionLong">{body}</Typography>
          <Typography type="captionLong">{body2}</Typography>
          {timeRemaining !== '' && <Typography type="captionLong">{timeRemaining}</Typography>}
        </Modal.Paragraphs>
        <RenderTrackingEvent type="contentful" renderingCompleted />
        <RenderTrackingEvent type="meaningful" renderingCompleted />
      </Modal.Content>
      <Modal.Buttons>
        <Button
          variant="primary"
          gamepadIndex={0}
          gamepadAlias={INFORMATION_ALIAS}
          delayedClick
          onClick={openInformation}
          inputLegend={t('.close')}
        >
          {t('.close')}
        </Button>
      </Modal.Buttons>
    </Modal>
  )
}
