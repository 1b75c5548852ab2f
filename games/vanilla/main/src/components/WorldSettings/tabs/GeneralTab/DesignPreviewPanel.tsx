/*
 * Offers two ways out of the new screen: a link to the feedback page, which is reported to
 * telemetry, and a button that hands over to onOptOut. The panel keeps no state of its own, and
 * leaving the screen is up to the caller. GeneralTab mounts it only while a world is edited, and
 * only in development or preview builds.
 */
import { useLocalization } from '@pallix/localization'
import { Button, PanelButton } from '@pallix/ui'
import { IconExternalLink } from '@pallix/ui-icons'
import { useFacetCallback, useSharedFacet } from '@pallix/vessa'
import { WebBrowserLink, webBrowserFacet } from '@vanilla/engine'
import { useButtonTelemetry } from '@vanilla/ui'
import type { WorldSettingsProps } from '../../props'

/** Tells players that this screen is new, and takes their opinion or lets them go back to the old one. */
export function DesignPreviewPanel({ onOptOut }: Pick<WorldSettingsProps, 'onOptOut'>) {
  const { t } = useLocalization('CreateNewWorld.general')
  const reportButton = useButtonTelemetry()
  const openFeedback = useFacetCallback(
    (webBrowser) => () => {
      // Reported before the browser is asked to open the page. The screen name is fixed, which
      // fits as long as the panel is mounted for editing only.
      reportButton({ button: 'Feedback', screen: 'EditWorld' })
      webBrowser.openLink(WebBrowserLink.EditWorldScreenFeedbackPage)
    },
    [reportButton],
    [useSharedFacet(webBrowserFacet)],
  )
  // The gamepad indexes follow the order of the buttons, so keep them in step when one is added or
  // moved.
  return (
    <PanelButton
      title={t('.designPreviewTitle')}
      description={t('.designPreviewDescription')}
      buttons={
        <>
          <Button
            horizontal
            linebreak
            Icon={IconExternalLink}
            inputLegend={t('.designPreviewInputLegend')}
            gamepadIndex={0}
            onClick={openFeedback}
          >
            {t('.feedbackButton')}
          </Button>
          <PanelButton.ButtonSpacing />
          <Button
            horizontal
            linebreak
            inputLegend={t('.designPreviewInputLegend')}
            gamepadIndex={1}
            onClick={onOptOut}
          >
            {t('.optOutButton')}
          </Button>
        </>
      }
    />
  )
}
