import { useLocalization } from '@pallix/localization'
import { Button } from '@pallix/ui'
import { IconExternalLink } from '@pallix/ui-icons'
import { Spacing } from '@pallix/ui-primitive'
import { useFacetCallback, useSharedFacet } from '@pallix/vessa'
import { webBrowserFacet, WebBrowserLink } from '@vanilla/engine'
import styles from './InboxRoute.module.css'

/** Lead to the game's web pages about what players like and wish for. */
export function FeedbackHeaderButtons() {
  const { t } = useLocalization('InboxRoute')
  const openLink = useFacetCallback(
    (browser) => (link: WebBrowserLink) => browser.openLink(link),
    [],
    [useSharedFacet(webBrowserFacet)],
  )
  const renderButton = (text: string, link: WebBrowserLink) => (
    <Button
      horizontal
      imgSrc={IconExternalLink.imgSrc}
      inputLegend={text}
      onClick={() => openLink(link)}
    >
      {text}
    </Button>
  )
  return (
    <>
      <div className={styles.feedbackButtons}>
        {renderButton(t('.feedbackMainButton'), WebBrowserLink.PlayerFeedbackMain)}
        <Spacing size={2} />
        {renderButton(t('.feedbackIdeasButton'), WebBrowserLink.PlayerFeedbackIdeas)}
      </div>
      <Spacing size={2} />
    </>
  )
}
