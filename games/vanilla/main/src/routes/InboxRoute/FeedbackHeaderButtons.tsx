/*
 * Draws a button for the main feedback page and one for the ideas page, each opening its link
 * through useOpenLink.
 */
import { useLocalization } from '@pallix/localization'
import { Button } from '@pallix/ui'
import { IconExternalLink } from '@pallix/ui-icons'
import { Spacing } from '@pallix/ui-primitive'
import { WebBrowserLink } from '@vanilla/engine'
import { useOpenLink } from '../../hooks'
import styles from './InboxRoute.module.css'

/** Lead to the game's web pages about what players like and wish for. */
export function FeedbackHeaderButtons() {
  const { t } = useLocalization('InboxRoute')
  return (
    <>
      <div className={styles.feedbackButtons}>
        <LinkButton text={t('.feedbackMainButton')} link={WebBrowserLink.PlayerFeedbackMain} />
        <Spacing size={2} />
        <LinkButton text={t('.feedbackIdeasButton')} link={WebBrowserLink.PlayerFeedbackIdeas} />
      </div>
      <Spacing size={2} />
    </>
  )
}

/**
 * Being a component lets it call the useOpenLink hook once per link, at the top level as hooks
 * require. The text serves as both the label and the input legend.
 */
const LinkButton = ({ text, link }: { text: string; link: WebBrowserLink }) => (
  <Button
    horizontal
    linebreak
    imgSrc={IconExternalLink.imgSrc}
    inputLegend={text}
    onClick={useOpenLink(link)}
  >
    {text}
  </Button>
)
