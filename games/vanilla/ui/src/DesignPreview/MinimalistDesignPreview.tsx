/*
 * Offers a feedback button with a short explanation under it, in a compact panel without the
 * opt-out that DesignPreview has. The tab goes to useOpenFeedbackPage, which reports the press and
 * then opens that tab's page.
 */
import { useLocalization } from '@pallix/localization'
import { useSemanticVariants } from '@pallix/semantic-tokens'
import { Button, Typography } from '@pallix/ui'
import { IconExternalLink } from '@pallix/ui-icons'
import { Panel } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import { useOpenFeedbackPage } from './actions'

export interface MinimalistDesignPreviewProps {
  /**
   * A tab without a page of its own opens the general one for the play screen.
   */
  tab: string
  borderless?: boolean
  transparent?: boolean
}

/** The small form, for feedback alone. */
export function MinimalistDesignPreview({
  tab,
  borderless = false,
  transparent = false,
}: MinimalistDesignPreviewProps) {
  const { t } = useLocalization('PlayScreen')
  const { dimmest } = useSemanticVariants()
  // Used twice, as the panel's narration and as the visible text, so both say the same.
  const description = t('.designPreviewShortDescription')
  return (
    <Panel compact border={!borderless} isTransparent={transparent} narrationText={description}>
      <Spacing size={3} />
      <Button
        linebreak
        Icon={IconExternalLink}
        inputLegend={t('.designPreviewInputLegend')}
        gamepadIndex={0}
        onClick={useOpenFeedbackPage(tab)}
      >
        {t('.feedbackButton')}
      </Button>
      <Spacing size={2} />
      <Typography type="captionShort" role="neutral" variant={dimmest} align="center">
        {description}
      </Typography>
      <Spacing size={3} />
    </Panel>
  )
}
