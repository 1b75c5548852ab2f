/*
 * Holds the entries of one report and sends them at most once for each mount of the screen. The
 * form writes the target, the two reasons and the comment through the setters; the target and the
 * reason that really count are derived from these, and `send` uses the derived ones. A report that
 * goes out also leaves the screen.
 */
import { useRouterAPI } from '@pallix/router'
import {
  useFacetCallback,
  useFacetMap,
  useFacetState,
  useSharedFacet,
  type Facet,
} from '@pallix/vessa'
import { vantalActionsFacet } from '@vanilla/engine'
import { useRef } from 'react'
import { PostType } from '../../helper/paths'
import { getReason, type ReportReason, type ReportTarget, type SomethingElse } from './choices'
import { usePostType, type ReportedContent } from './useReportedContent'

/** What the player has entered so far, and the way to send it. */
export function useStoryReport(content: Facet<ReportedContent | null>) {
  const { goBack } = useRouterAPI()
  // Undefined means that the player hasn't chosen, and `target` then follows `item`, even if the
  // address changes.
  const [chosenTarget, setTarget] = useFacetState<ReportTarget | undefined>(undefined)
  const [reason, setReason] = useFacetState<ReportReason | undefined>(undefined)
  const [otherReason, setOtherReason] = useFacetState<SomethingElse | undefined>(undefined)
  const [comment, setComment] = useFacetState('')

  const item = useFacetMap(
    (type): ReportTarget => (type === PostType.Comment ? 'comment' : 'feedItem'),
    [],
    [usePostType()],
  )
  const target = useFacetMap((chosen, item) => chosen ?? item, [], [chosenTarget, item])
  // `somethingElse` with `fraud` gives `fraud`, while `harassment` with a leftover `fraud` gives
  // `harassment`.
  const reasonToSend = useFacetMap(getReason, [], [reason, otherReason])

  /** The screen stays for a moment, and a second press would report it again. */
  const hasSent = useRef(false)
  const send = useFacetCallback(
    (actions, content, target, reason, comment) => () => {
      // These checks come before the flag is set, so a press without a reason doesn't use up the
      // one report.
      if (!content || !reason || hasSent.current) return
      hasSent.current = true
      const { authorGamertag, postId, parentPostId } = content
      // The author's name comes first in this action. Posts and comments share the other one,
      // where a post has an empty parent id.
      if (target === 'gamertag') {
        actions.reportGamertagToZentro(authorGamertag, postId, parentPostId, reason, comment)
      } else {
        actions.reportFeedItemToZentro(postId, parentPostId, reason, comment)
      }
      // How it ends is told where the post or comment is shown.
      goBack()
    },
    [goBack],
    [useSharedFacet(vantalActionsFacet), content, target, reasonToSend, comment],
  )
  return {
    ...{ item, target, reason, otherReason, comment, reasonToSend },
    ...{ setTarget, setReason, setOtherReason, setComment, send },
  }
}

export type StoryReport = ReturnType<typeof useStoryReport>
