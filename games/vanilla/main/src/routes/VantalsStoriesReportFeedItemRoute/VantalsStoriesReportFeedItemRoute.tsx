/*
 * Shows the report screen for the post or comment that the address names: a preview next to the
 * form, or a message with a way back when there is nothing to report. `useReportedContent`
 * supplies the content, null while it isn't found, and `useStoryReport` holds what the player
 * enters. Both are called in the route component, above the mounts, so the entries don't depend on
 * the form staying mounted. The same content goes to the title, the preview, the form and the
 * report that is sent.
 */
import { useLocalization } from '@pallix/localization'
import { useRouterAPI } from '@pallix/router'
import { useSemanticColors } from '@pallix/semantic-tokens'
import { EmptyStateMessage, Grid, InputLegend, Switch } from '@pallix/ui'
import { ScrollView } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import { createStaticFacet, Mount, useFacetMap, useFacetState, type Facet } from '@pallix/vessa'
import { VanillaScreenLayout } from '@vanilla/ui'
import { clsx } from 'clsx'
import { useMemo } from 'react'
import {
  SideStoryPostContainer,
  SideStoryPostContainerType,
} from '../../components/SideStoryPostContainer'
import { PostType } from '../../helper/paths'
import { ReportForm } from './ReportForm'
import { usePostType, useReportedContent, type ReportedContent } from './useReportedContent'
import { useStoryReport } from './useStoryReport'
import styles from './VantalsStoriesReportFeedItemRoute.module.css'

/** Tells the network of a post or a comment that shouldn't be there, or of whoever wrote it. */
export function VantalsStoriesReportFeedItemRoute() {
  const { t } = useLocalization('VantalsStories.ReportFeedItem')
  const content = useReportedContent()
  const report = useStoryReport(content)
  // Without content there is no author to name, so the title is that of the error message.
  // Otherwise the type in the address chooses the wording for a comment or for a post.
  const title = useFacetMap(
    (content, type) => {
      if (!content) return t('.error.title')
      const name = [content.authorGamertag]
      return type === PostType.Comment
        ? t('.screenTitle.comment', name)
        : t('.screenTitle.feedItem', name)
    },
    [t],
    [content, usePostType()],
  )
  // Reduces the content to a flag, so that the two mounts below are each other's opposite: when
  // the content goes from null to found, the message gives way to the form.
  const isValid = useFacetMap((content) => content !== null, [], [content])
  // In a narrow window the preview column has size 0 and the form takes all 8, so the form can't
  // rely on the preview being seen.
  return (
    <VanillaScreenLayout
      title={title}
      screenAnalyticsId="VantalsStoriesReportFeedItem"
      gamepadAlias="vantals-stories-report-feed-item"
    >
      {() => (
        <Grid>
          <Spacing size={4} />
          <Mount when={isValid} condition={false}>
            <Grid.Row>
              <Grid.Column wideSize={12} narrowSize={8}>
                <NothingToReport />
              </Grid.Column>
            </Grid.Row>
          </Mount>
          <Mount when={isValid}>
            <Grid.Row fullHeight>
              <Grid.Column wideSize={4} narrowSize={0}>
                <Preview content={content} />
              </Grid.Column>
              <Grid.Column wideSize={8} narrowSize={8}>
                <ScrollView floating delegateFocusFromMemory>
                  <ReportForm report={report} content={content} />
                  <InputLegend.Space extraSpace={<Spacing size={1} />} />
                </ScrollView>
              </Grid.Column>
            </Grid.Row>
          </Mount>
        </Grid>
      )}
    </VanillaScreenLayout>
  )
}

/**
 * Stands in for both the preview and the form, so its button is the way out that this component
 * offers. The array of buttons is memoized to stay the same object between renders until `t` or
 * `goBack` changes.
 */
function NothingToReport() {
  const { t } = useLocalization('VantalsStories.ReportFeedItem')
  const { goBack } = useRouterAPI()
  return (
    <EmptyStateMessage
      title={t('.error.title')}
      text={t('.error.text')}
      buttons={useMemo(
        () => [{ text: t('.error.buttonText'), inputLegend: t('.buttonLegend'), onClick: goBack }],
        [t, goBack],
      )}
    />
  )
}

/**
 * The container expects its type as a facet. This one never changes, as the preview is drawn as a
 * plain story for posts and comments alike, so a single facet outside the component will do.
 */
const story = createStaticFacet(SideStoryPostContainerType.STORY)

/** What is reported, unless the player would rather not see it. */
function Preview({ content }: { content: Facet<ReportedContent | null> }) {
  const { t } = useLocalization('VantalsStories.ReportFeedItem')
  const { border } = useSemanticColors('neutral')
  // The content shows at first. The choice lives in this component alone: it has no effect on the
  // report, and it is lost when the preview is unmounted.
  const [isHidden, setIsHidden] = useFacetState(false)
  // The switch stays outside the mount, or the player couldn't bring the content back after hiding
  // it.
  return (
    <>
      <div className={clsx(styles.box, border.base)}>
        <Switch title={t('.hideContent')} value={isHidden} onChange={setIsHidden} />
      </div>
      <Mount when={isHidden} condition={false}>
        <SideStoryPostContainer
          sender={useFacetMap((content) => content?.authorGamertag ?? '', [], [content])}
          timestamp={useFacetMap((content) => content?.timePosted ?? '', [], [content])}
          content={useFacetMap((content) => content?.body ?? '', [], [content])}
          image={useFacetMap((content) => content?.image ?? '', [], [content])}
          containerType={story}
        />
        <InputLegend.Space />
      </Mount>
    </>
  )
}
