/*
 * Shows the members of the server, or a message in their place when they can't be had. The status
 * of the members' request is read as trouble, and its value mounts the offline message, the
 * failure message or the list. Trying again only repeats the request; the tab then follows the new
 * status through the shared players.
 */
import { useLocalization } from '@pallix/localization'
import { Grid } from '@pallix/ui'
import { Mount, useFacetCallback, useFacetMap, useSharedFacet } from '@pallix/vessa'
import { vantalActionsFacet, vantalStoriesPlayersFacet } from '@vanilla/engine'
import {
  StoriesNoInternetMessage,
  StoriesUnknownErrorMessage,
} from '../../../components/StoriesMessages'
import { useStoriesTrouble } from '../../../hooks'
import { MAX_RENDERED_MEMBERS } from '../memberLimit'
import { MessageRow } from '../MessageRow'
import { Members } from './Members'

export interface MemberTabProps {
  /**
   * Limits the list and also decides when the banner about too many members appears. Left out, it
   * is MAX_RENDERED_MEMBERS.
   */
  maximumDisplayedMembers?: number
}

/** The people of a hosted server. */
export function MemberTab({ maximumDisplayedMembers = MAX_RENDERED_MEMBERS }: MemberTabProps) {
  const { t } = useLocalization('VantalsStories')
  const trouble = useStoriesTrouble(
    useFacetMap(
      ({ fetchMembersStatus }) => fetchMembersStatus,
      [],
      [useSharedFacet(vantalStoriesPlayersFacet)],
    ),
  )
  const retry = useFacetCallback(
    (actions) => () => actions.fetchMembers(),
    [],
    [useSharedFacet(vantalActionsFacet)],
  )
  return (
    <Grid noGutters>
      <Mount when={trouble} condition="offline">
        <MessageRow>
          <StoriesNoInternetMessage />
        </MessageRow>
      </Mount>
      <Mount when={trouble} condition="failed">
        <MessageRow>
          <StoriesUnknownErrorMessage pageName={t('.members')} onClick={retry} />
        </MessageRow>
      </Mount>
      <Mount when={trouble} condition="none">
        <Members limit={maximumDisplayedMembers} />
      </Mount>
    </Grid>
  )
}
