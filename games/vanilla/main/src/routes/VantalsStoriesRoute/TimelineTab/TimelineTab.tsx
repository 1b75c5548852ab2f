/*
 * Decides which of several views the timeline tab shows: a message about the connection, a failure
 * with a retry, a reason why there is nothing to see, the chart, or nothing at all. The online
 * state, the settings and the sessions are reduced to one word, and a switch turns that word into
 * a view. The failure view reads the same two fetch states again when it builds its retry, so it
 * asks only for the parts that failed.
 */
import { useRouteParams } from '@pallix/router'
import { EmptyStateMessage, Grid } from '@pallix/ui'
import { useFacetCallback, useFacetMap, useFacetUnwrap, useSharedFacet } from '@pallix/vessa'
import {
  FetchStatus,
  sessionsFacet,
  useLocalization,
  vantalActionsFacet,
  vantalStoriesSettingsFacet,
} from '@vanilla/engine'
import { useVantalsEmptyStateImageClass } from '../../../components/messageArt'
import {
  StoriesNoInternetMessage,
  StoriesUnknownErrorMessage,
} from '../../../components/StoriesMessages'
import { useIsOnline } from '../../../hooks'
import genericEmpty from '../../../images/vantalsStories/generic-empty.png'
import { hasFetchFailed } from '../../../helper/storiesStatus'
import { MessageRow } from '../MessageRow'
import type { StoriesParams } from '../tabs'
import { PlayerTimeline } from './PlayerTimeline'

/** Who played when on a hosted server. */
export const TimelineTab = () => (
  <Grid noGutters>
    <TimelineContent />
  </Grid>
)

function TimelineContent() {
  // The order of the checks decides which message wins. Offline comes before failed, since a retry
  // would be of no use without a connection, and failed comes before off, since a status that
  // could not be fetched says nothing reliable.
  const state = useFacetUnwrap(
    useFacetMap(
      (isOnline, { currentFetchState, vantalTimelineStatus }, { sessions, fetchSessionStatus }) => {
        if (!isOnline) return 'offline'
        if (hasFetchFailed(currentFetchState) || hasFetchFailed(fetchSessionStatus)) return 'failed'
        // A status that is not set may just not have arrived, so while the settings are in
        // progress nothing is shown instead of a message that the timeline is off.
        if (!vantalTimelineStatus) {
          return currentFetchState === FetchStatus.InProgress ? undefined : 'timelineOff'
        }
        // An empty list counts as empty only after a successful fetch; before that the chart is
        // shown, so the message does not flash up while sessions load.
        const isEmpty = fetchSessionStatus === FetchStatus.Success && sessions.length === 0
        return isEmpty ? 'timelineEmpty' : 'chart'
      },
      [],
      [useIsOnline(), useSharedFacet(vantalStoriesSettingsFacet), useSharedFacet(sessionsFacet)],
    ),
  )
  switch (state) {
    case 'offline':
      return (
        <MessageRow>
          <StoriesNoInternetMessage />
        </MessageRow>
      )
    case 'failed':
      return (
        <MessageRow>
          <Failure />
        </MessageRow>
      )
    case 'timelineOff':
    case 'timelineEmpty':
      return (
        <MessageRow>
          <NothingToShow reason={state} />
        </MessageRow>
      )
    case 'chart':
      return (
        <Grid.Row fullHeight>
          <Grid.Column wideSize={12} narrowSize={8}>
            <PlayerTimeline />
          </Grid.Column>
        </Grid.Row>
      )
    // Reached while the settings are loading, and also while the facet has no value yet.
    default:
      return null
  }
}

/** Offers to fetch what is missing. */
function Failure() {
  const { t } = useLocalization('VantalsStories')
  // Both checks stand on their own, so one press can start two fetches. The settings are asked for
  // by the id from the route, the sessions without one.
  const retry = useFacetCallback(
    (actions, { currentFetchState }, { fetchSessionStatus }, { vantalId }) =>
      () => {
        if (hasFetchFailed(currentFetchState)) actions.fetchSettings(vantalId)
        if (hasFetchFailed(fetchSessionStatus)) actions.fetchSessions()
      },
    [],
    [
      useSharedFacet(vantalActionsFacet),
      useSharedFacet(vantalStoriesSettingsFacet),
      useSharedFacet(sessionsFacet),
      useRouteParams<StoriesParams>(),
    ],
  )
  return <StoriesUnknownErrorMessage pageName={t('.timeline')} onClick={retry} />
}

/**
 * The keys are the very words that the state uses, so the state can be passed on as the reason; a
 * new reason needs the same name in both places.
 */
const reasons = {
  timelineOff: { title: '.messages.timelineOff.title', text: '.messages.timelineOff.body' },
  timelineEmpty: { title: '.messages.timelineEmpty.title', text: '.messages.timelineEmpty.body' },
}

function NothingToShow({ reason }: { reason: keyof typeof reasons }) {
  const { t } = useLocalization('VantalsStories')
  const { title, text } = reasons[reason]
  return (
    <EmptyStateMessage
      title={t(title)}
      text={t(text)}
      imgSrc={genericEmpty}
      imgClass={useVantalsEmptyStateImageClass()}
    />
  )
}
