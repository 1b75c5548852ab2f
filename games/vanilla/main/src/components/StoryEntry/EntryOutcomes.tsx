/*
 * Watches three statuses of one entry, for its deletion, the notice to the owner and the report,
 * and answers their ends with dialogs or a toast. The dialogs have no open state of their own:
 * each is mounted by a status, so it goes away only when its clearing callback has changed that
 * status. Rate limits of all three share one dialog.
 */
import { useLocalization } from '@pallix/localization'
import {
  Mount,
  useFacetCallback,
  useFacetEffect,
  useFacetMap,
  useSharedFacet,
  type Facet,
} from '@pallix/vessa'
import { PostStatus, vantalActionsFacet } from '@vanilla/engine'
import { hasPostingFailed } from '../../helper/storiesStatus'
import { useNotify } from '../../hooks'
import { VantalsRateLimitErrorModal } from '../VantalsErrorModals'
import type { Entry } from './entry'
import { DeleteStoryFailedModals, NotifyStoryFailedModals } from './optionModals'
import { VantalsStoriesReportResultModal } from './VantalsStoriesReportResultModal'

const { Idle, InProgress, RateLimit, Success } = PostStatus

interface EntryOutcomesProps {
  entry: Facet<Entry>
  /** Nobody else tells how the entry's deletion has ended. */
  tellsOfDeletion: boolean
}

/** Tells how what the player has asked for has ended. What has been told is cleared. */
export function EntryOutcomes({ entry, tellsOfDeletion }: EntryOutcomesProps) {
  const { t } = useLocalization('VantalsStories.feedPost')
  const actionsFacet = useSharedFacet(vantalActionsFacet)
  // When someone else tells of the deletion it reads as `Idle` here, so a rate-limited one neither
  // opens the dialog below nor is cleared by `clearRateLimits`.
  const deletion = useFacetMap(
    ({ deleteStatus }) => (tellsOfDeletion ? deleteStatus : Idle),
    [tellsOfDeletion],
    [entry],
  )
  const notice = useFacetMap((entry) => entry.reportToClubOwnerStatus, [], [entry])
  const report = useFacetMap((entry) => entry.reportToZentroStatus, [], [entry])

  const clearDeletion = useFacetCallback(
    ({ id }, actions) =>
      () =>
        actions.clearDeleteStatus(id),
    [],
    [entry, actionsFacet],
  )
  const clearNotice = useFacetCallback(
    ({ id }, actions) =>
      () =>
        actions.clearReportToClubOwnerStatus(id),
    [],
    [entry, actionsFacet],
  )
  const clearReport = useFacetCallback(
    ({ id }, actions) =>
      () =>
        actions.clearReportToZentroStatus(id),
    [],
    [entry, actionsFacet],
  )
  const clearRateLimits = useFacetCallback(
    (deletion, notice, report) => () => {
      // Clears each status that is rate limited and leaves the others. With deletion and notice at
      // `RateLimit` and the report at `InProgress`, the first two are cleared and the running
      // report is kept.
      if (deletion === RateLimit) clearDeletion()
      if (notice === RateLimit) clearNotice()
      if (report === RateLimit) clearReport()
    },
    [clearDeletion, clearNotice, clearReport],
    [deletion, notice, report],
  )
  const notify = useNotify()
  useFacetEffect(
    (notice) => {
      // Only success is told by a toast. It is cleared right after, since a status left at
      // `Success` would bring the toast again the next time this is mounted.
      if (notice !== Success) return
      notify(t('.options.notify.toast'))
      clearNotice()
    },
    [notify, t, clearNotice],
    [notice],
  )

  const isRateLimited = useFacetMap(
    (...statuses) => statuses.includes(RateLimit),
    [],
    [deletion, notice, report],
  )
  // Success and failure both count as ended, and the result dialog tells them apart. `RateLimit`
  // is left out because the shared dialog deals with it.
  const hasReportEnded = useFacetMap(
    (report) => ![Idle, InProgress, RateLimit].includes(report),
    [],
    [report],
  )
  return (
    <>
      <Mount when={useFacetMap(hasPostingFailed, [], [deletion])}>
        <DeleteStoryFailedModals.Component isCommentOptions onClose={clearDeletion} />
      </Mount>
      <Mount when={useFacetMap(hasPostingFailed, [], [notice])}>
        <NotifyStoryFailedModals.Component onClose={clearNotice} />
      </Mount>
      <Mount when={hasReportEnded}>
        <VantalsStoriesReportResultModal.Component reportStatus={report} onClose={clearReport} />
      </Mount>
      <Mount when={isRateLimited}>
        <VantalsRateLimitErrorModal.Component onClickClose={clearRateLimits} />
      </Mount>
    </>
  )
}
