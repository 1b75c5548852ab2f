import { useCallback } from 'react'
import { useLocalization } from '@pallix/localization'
import { registerModal } from '@pallix/modal-manager'
import { useRouterAPI } from '@pallix/router'
import { Typography } from '@pallix/typography'
import { Button, Modal } from '@pallix/ui'

const SETTINGS_ALIAS = 'backButton'

export interface MobileDataBlockedModalProps {
  /** Joins, with mobile data allowed this once. */
  joinServer: () => void
  /** Takes the dialog away. */
  onClose: () => void
}

/** Comes before a join that would cost the player mobile data. */
export const MobileDataBlockedModal = registerModal(function MobileDataBlockedModal({
  joinServer,
  onClose,
}: MobileDataBlockedModalProps) {
  const { t } = useLocalization('MobileDataBlockedModal')
  const { push } = useRouterAPI()
  const changeSettings = useCallback(() => {
    onClose()
    push('/settings/general')
  }, [onClose, push])
  const playOnce = useCallback(() => {
    joinServer()
    onClose()
  }, [joinServer, onClose])
  return (
    <Modal defaultFocusAlias={SETTINGS_ALIAS}>
      <Modal.Header onClose={onClose}>{t('.title')}</Modal.Header>
      <Modal.Content>
        <Modal.Paragraphs
          gamepadIndex={0}
          narrationText={`${t('.onlyWifi')}. ${t('.costWarning')}`}
        >
          <Typography type="captionLong">{t('.onlyWifi')}</Typography>
          <Typography type="captionLong">{t('.costWarning')}</Typography>
        </Modal.Paragraphs>
      </Modal.Content>
      <Modal.Buttons>
        <Button
          variant="primary"
          gamepadAlias={SETTINGS_ALIAS}
          delayedClick
          onClick={changeSettings}
          inputLegend={t('.changeSettings')}
        >
          {t('.changeSettings')}
        </Button>
        <Button delayedClick onClick={playOnce} inputLegend={t('.playOnceWithData')}>
          {t('.playOnceWithData')}
        </Button>
      </Modal.Buttons>
    </Modal>
  )
})
