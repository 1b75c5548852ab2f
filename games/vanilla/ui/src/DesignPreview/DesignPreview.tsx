import { useLocalization } from '@pallix/localization'
import { Button, PanelButton, type PanelButtonProps } from '@pallix/ui'
import { IconExternalLink } from '@pallix/ui-icons'
import { useOpenFeedbackPage, useOptOut } from './actions'

export interface DesignPreviewProps extends Pick<PanelButtonProps, 'stackedButtons'> {
  /** The tab of the play screen that it stands in. */
  tab: string
}

/** Tells players that a screen is new, and takes their opinion or lets them go back to the old one. */
export function DesignPreview({ tab, stackedButtons = false }: DesignPreviewProps) {
  const { t } = useLocalization('PlayScreen')
  const horizontal = !stackedButtons
  return (
    <PanelButton
      border
      title={t('.designPreviewTitle')}
      description={t('.designPreviewDescription')}
      stackedButtons={stackedButtons}
      buttons={
        <>
          <Button
            horizontal={horizontal}
            linebreak
            Icon={IconExternalLink}
            inputLegend={t('.designPreviewInputLegend')}
            gamepadIndex={0}
            onClick={useOpenFeedbackPage(tab)}
          >
            {t('.feedbackButton')}
          </Button>
          <PanelButton.ButtonSpacing />
          <Button
            horizontal={horizontal}
            linebreak
            inputLegend={t('.designPreviewInputLegend')}
            gamepadIndex={1}
            onClick={useOptOut(tab)}
          >
            {t('.optOutButton')}
          </Button>
        </>
      }
    />
  )
}
