/*
 * Shows the tabs of the stories route and moves between them. The selected tab is read from the
 * route's parameters and not held here, so a change goes through the router and comes back as a
 * new value. The posts facet supplies the unread hint and badge, and the same posts are marked as
 * viewed when the tab changes.
 */
import { useSetFocusedId } from '@pallix/gamepad-visual'
import { useLocalization } from '@pallix/localization'
import { useRouteIsActive, useRouteParams, useRouterAPI } from '@pallix/router'
import { TabBar } from '@pallix/ui'
import { useFacetCallback, useFacetMap, useSharedFacet } from '@pallix/vessa'
import { setVantalStoriesPostsAsViewed, vantalStoriesPostsFacet } from '@vanilla/engine'
import { vantalsStoriesPath } from '../../helper/paths'
import { useFirstTabAlias } from '../../hooks'
import { VantalsStoriesTabs, type StoriesParams } from './tabs'

const NAMESPACE = 'vantals-stories'

export const useFirstFocus = () => useFirstTabAlias(NAMESPACE, VantalsStoriesTabs.Feed)

export function StoriesTabBar() {
  const { t } = useLocalization('VantalsStories')
  const { replace } = useRouterAPI()
  const setFocusedId = useSetFocusedId()
  const params = useRouteParams<StoriesParams>()
  const posts = useSharedFacet(vantalStoriesPostsFacet)

  // Hint and badge can differ: with 3 unread stories and mostRecentStoriesViewed set, the hint
  // still tells of 3 but the badge is gone.
  const tabs = useFacetMap(
    ({ unreadStoryCount, mostRecentStoriesViewed }) => [
      {
        value: VantalsStoriesTabs.Feed,
        label: t('.storyFeed'),
        hint: unreadHint(unreadStoryCount),
        badge: unreadStoryCount > 0 && !mostRecentStoriesViewed ? unreadStoryCount : undefined,
      },
      { value: VantalsStoriesTabs.Timeline, label: t('.timeline') },
      { value: VantalsStoriesTabs.Members, label: t('.members') },
    ],
    [t],
    [posts],
  )
  // One story has a text of its own, and zero gives an empty hint.
  function unreadHint(count: number) {
    if (count === 1) return t('.oneUnreadStoryHint')
    return count > 1 ? t('.unreadStoryHint', [String(count)]) : ''
  }

  const changeTab = useFacetCallback(
    ({ stories }, { vantalId }) =>
      (tab: string) => {
        setVantalStoriesPostsAsViewed(stories)
        // Replacing keeps visited tabs out of the history, so going back leaves the route instead
        // of stepping through them.
        replace(vantalsStoriesPath(tab, vantalId))
        setFocusedId(TabBar.getFocusAlias(NAMESPACE, tab))
      },
    [replace, setFocusedId],
    [posts, params],
  )
  return (
    <TabBar
      tabs={tabs}
      value={useFacetMap(({ tab }) => tab || VantalsStoriesTabs.Feed, [], [params])}
      onChange={changeTab}
      gamepadAliasNamespace={NAMESPACE}
      isActive={useRouteIsActive()}
      narrationTitle={t('.narration.title')}
      enableGamepadShortcuts
    />
  )
}
