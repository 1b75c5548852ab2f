/*
 * Shows a modal that warns of the cost of mobile data and lets the player go back, open the
 * settings or use the data once. Each handler first reports its own action and then navigates.
 * Closing the modal and pressing the main button lead to the same place but are told apart in
 * telemetry. Only playOnce changes an option of the game.
 */
import { useLocalization } from '@pallix/localization'
import { useRouterAPI } from '@pallix/router'
import { FontWeight, Typography } from '@pallix/typography'
import { Button, Link, Modal } from '@pallix/ui'
import { useFacetCallback, useSharedFacet } from '@pallix/vessa'
import { optionsFacet } from '@vanilla/engine'
import { useReportPress } from '@vanilla/ui'
import styles from './MobileDataBlockedModalRoute.module.css'

/**
 * Used by the modal as its default focus and by the button as its alias. The two have to match, so
 * that focus starts on the answer that uses no data.
 */
const BACK_ALIAS = 'backButton'

/** The game brings this up when it has refused to go online over mobile data. */
export function MobileDataBlockedModalRoute() {
  const { t } = useLocalization('MobileDataBlockedModalRoute')
  const { goBack, replace } = useRouterAPI()
  const reportPress = useReportPress()
  // Puts the common prefix before the action: 'Go_Back_Button' is reported as
  // 'MobileDataBlockedModal_Go_Back_Button'.
  const report = (action: string) => reportPress(`MobileDataBlockedModal_${action}`)
  // Giving permission is a plain assignment on the options object. The void keeps the arrow
  // function from returning the assigned true.
  const allowOnce = useFacetCallback(
    (options) => () => void (options.useMobileDataOnce = true),
    [],
    [useSharedFacet(optionsFacet)],
  )
  const close = () => {
    report('Close_Button_Or_Unfocus')
    goBack()
  }
  // Replaces the modal's route instead of adding to it, so that going back from the settings does
  // not bring the warning up again.
  const changeSettings = () => {
    report('Settings_Page_Link')
    replace('/mobile-data-blocked-modal/links/settings-page')
  }
  const stay = () => {
    report('Go_Back_Button')
    goBack()
  }
  // The permission is set before the navigation, so it is already in place when the previous
  // screen takes over.
  const playOnce = () => {
    report('Use_Data_Once_Button')
    allowOnce()
    goBack()
  }
  return (
    <Modal defaultFocusAlias={BACK_ALIAS}>
      <Modal.Header onClose={close}>{t('.title')}</Modal.Header>
      <Modal.Content>
        <Modal.Paragraphs
          gamepadIndex={0}
          narrationText={`${t('.onlyWifi')}. ${t('.costWarning')}`}
        >
          <Typography type="captionLong">{t('.onlyWifi')}</Typography>
          <Typography type="captionLong" fontWeight={FontWeight.Bold}>
            {t('.costWarning')}
          </Typography>
        </Modal.Paragraphs>
        <div className={styles.settings}>
          <Typography type="captionLong">
            <Link withUnderlinePolyfill gamepadIndex={1} onClick={changeSettings}>
              {t('.changeSettings')}
            </Link>
          </Typography>
        </div>
      </Modal.Content>
      <Modal.Buttons>
        <Button
          variant="primary"
          gamepadAlias={BACK_ALIAS}
          delayedClick
          onClick={stay}
          inputLegend={t('.goBack')}
        >
          {t('.goBack')}
        </Button>
        <Button delayedClick onClick={playOnce} inputLegend={t('.playOnceWithData')}>
          {t('.playOnceWithData')}
        </Button>
      </Modal.Buttons>
    </Modal>
  )
}
