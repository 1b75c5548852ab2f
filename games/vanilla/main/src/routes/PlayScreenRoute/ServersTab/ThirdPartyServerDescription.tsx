/*
 * Describes a featured server in up to three parts: banner and description, a list of activities,
 * and news. The parts read the shared server details themselves through useServerDetails, so
 * nothing is passed down except to the single activities. Activities and news mount only when the
 * details contain them. Each focusable panel joins its texts into one narration, since its labels
 * are separate elements on screen.
 */
import { useLocalization } from '@pallix/localization'
import { joinNarration, NarrationContext } from '@pallix/narrator'
import { useSemanticColors, useSemanticVariants } from '@pallix/semantic-tokens'
import { Typography } from '@pallix/ui'
import { Panel, PanelDescription, PanelLabel } from '@pallix/ui-internal'
import { AspectRatio, Image, Spacing } from '@pallix/ui-primitive'
import { Map, Mount, useFacetMap, type Facet } from '@pallix/vessa'
import type { NetworkWorldActivity } from '@vanilla/engine'
import { clsx } from 'clsx'
import styles from './ServersTab.module.css'
import { useServerDetails } from './useServerDetails'

/** What a featured server tells of itself. */
export function ThirdPartyServerDescription() {
  const { neutral80 } = useSemanticColors()
  // An empty list leaves out the whole part, so that its heading never stands alone.
  const hasActivities = useServerDetails(({ activities }) => activities.length > 0)
  // The title decides alone: news with a description but a null or empty title is not shown.
  const hasNews = useServerDetails(({ newsTitle }) => Boolean(newsTitle))
  return (
    <div className={clsx(styles.block, neutral80.border.base)}>
      <ServerInformation />
      <Mount when={hasActivities}>
        <ServerActivities />
      </Mount>
      <Mount when={hasNews}>
        <ServerNews />
      </Mount>
    </div>
  )
}

function ServerInformation() {
  const { t } = useLocalization('PlayScreen.serverTab')
  const { neutral80 } = useSemanticColors()
  return (
    <>
      <div className={clsx(styles.banner, neutral80.border.base)}>
        <Image
          src={useServerDetails(({ imagePath }) => imagePath)}
          aspectRatio={AspectRatio['10:3']}
        />
      </div>
      <Panel
        focusable
        role="neutral80"
        narrationText={useServerDetails(
          ({ name, description }) => joinNarration(name, t('.narrationRoleTextBlock'), description),
          [t],
        )}
      >
        <PanelLabel>{useServerDetails(({ name }) => name)}</PanelLabel>
        <Spacing size={1} />
        <PanelDescription>{useServerDetails(({ description }) => description)}</PanelDescription>
      </Panel>
    </>
  )
}

function ServerActivities() {
  const { t } = useLocalization('PlayScreen.serverTab')
  const activities = useServerDetails(({ activities }) => activities)
  // Kept as a facet, so that the entries can speak the right total when the list grows or shrinks.
  const count = useFacetMap(({ length }) => length, [], [activities])
  // The heading panel below is not focusable, so focus does not land on it. The context carries
  // the title and the group role for the narration of the activities inside it.
  return (
    <NarrationContext
      text={joinNarration(t('.narrationTitleActivities'), t('.narrationRoleGroup'))}
    >
      <Panel role="neutral80" compact>
        <Spacing size={3} />
        <PanelLabel>{t('.Activities')}</PanelLabel>
      </Panel>
      <Map array={activities}>
        {(activity, index) => <ServerActivity activity={activity} index={index} count={count} />}
      </Map>
    </NarrationContext>
  )
}

interface ServerActivityProps {
  /**
   * The activity and the count are facets and can change while the entry stays mounted; the index
   * is a plain number fixed for each render.
   */
  activity: Facet<NetworkWorldActivity>
  index: number
  count: Facet<number>
}

function ServerActivity({ activity, index, count }: ServerActivityProps) {
  const { t } = useLocalization('PlayScreen.serverTab')
  const { neutral80 } = useSemanticColors()
  const { dimmer } = useSemanticVariants()
  // Used twice below: to decide whether there is an image at all, and as its source.
  const image = useFacetMap(({ imagePath }) => imagePath, [], [activity])
  // The narration ends with the place in the list, counted from 1: index 0 of 3 activities passes
  // '1' and '3' to the text. The index is a dependency because it is not a facet. A null or empty
  // image path leaves out the frame too, so the text does not sit beside an empty box.
  return (
    <Panel
      compact
      focusable
      role="neutral80"
      narrationText={useFacetMap(
        ({ title, subtitle, description }, count) =>
          joinNarration(
            title,
            subtitle,
            description,
            t('.sectionEnumeration', [String(index + 1), String(count)]),
          ),
        [t, index],
        [activity, count],
      )}
    >
      <Spacing size={3} />
      <div className={styles.activity}>
        <Mount when={useFacetMap(Boolean, [], [image])}>
          <div className={clsx(styles.activityImage, neutral80.border.base)}>
            <Image src={image} aspectRatio={AspectRatio['1:1']} />
          </div>
        </Mount>
        <div className={styles.activityText}>
          <PanelLabel>{useFacetMap(({ title }) => title, [], [activity])}</PanelLabel>
          <Typography type="captionShort" variant={dimmer}>
            {useFacetMap(({ subtitle }) => subtitle, [], [activity])}
          </Typography>
          <Spacing size={2} />
          <PanelDescription>
            {useFacetMap(({ description }) => description, [], [activity])}
          </PanelDescription>
        </div>
      </div>
      <Spacing size={3} />
    </Panel>
  )
}

function ServerNews() {
  const { t } = useLocalization('PlayScreen.serverTab')
  const { dimmer } = useSemanticVariants()
  // The visible heading is the fixed news label, and the server's own news title stands below it
  // as a caption. That title may be null in the data, so the caption falls back to an empty text.
  return (
    <Panel
      focusable
      role="neutral80"
      narrationText={useServerDetails(({ newsTitle, newsDescription }) =>
        joinNarration(t('.newsTitle'), newsTitle, newsDescription),
      )}
    >
      <PanelLabel>{t('.newsTitle')}</PanelLabel>
      <Typography type="captionShort" variant={dimmer}>
        {useServerDetails(({ newsTitle }) => newsTitle ?? '')}
      </Typography>
      <Spacing size={1} />
      <PanelDescription>
        {useServerDetails(({ newsDescription }) => newsDescription)}
      </PanelDescription>
    </Panel>
  )
}
