/*
 * Shows the friends button of the navigation bar and reports each press before handing it on to
 * the caller. The number on the button counts friends online, while the report carries the length
 * of the whole list.
 */
import { NavigationBarLayout } from '@pallix/ui'
import { useFacetCallback, useFacetMap } from '@pallix/vessa'
import { useGetFriends, useShouldHideAmountOfFriendsOnline } from '../friends'
import { useButtonTelemetry } from '../hooks'

export interface FriendsButtonProps {
  onClick: () => void
  screenAnalyticsId: string
}

/** Opens the drawer, and says how many friends are online. */
export function FriendsButton({ onClick, screenAnalyticsId }: FriendsButtonProps) {
  const { friends, friendsOnline } = useGetFriends()
  const reportButton = useButtonTelemetry()
  const report = useFacetCallback(
    (friends) => () => {
      // Sent as text: three friends with one online are reported as '3', though the button shows
      // 1.
      const friendsCount = String(friends.length)
      reportButton({ button: 'Friends', screen: screenAnalyticsId, details: { friendsCount } })
    },
    [reportButton, screenAnalyticsId],
    [friends],
  )
  return (
    <NavigationBarLayout.FriendsButton
      onClick={() => {
        report()
        onClick()
      }}
      friendsOnline={useFacetMap(({ length }) => length, [], [friendsOnline])}
      displayAmountOfOnlineFriends={useFacetMap(
        (isHidden) => !isHidden,
        [],
        [useShouldHideAmountOfFriendsOnline()],
      )}
    />
  )
}
