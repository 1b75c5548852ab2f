/*
 * Draws the button that leads players to the search for new friends. A press first reports itself
 * to telemetry, under the id of the screen it was made on, and then pushes the route of the
 * search.
 */
import { useCallback } from 'react'
import { useLocalization } from '@pallix/localization'
import { useRouterAPI } from '@pallix/router'
import { Button } from '@pallix/ui'
import { useButtonTelemetry } from '@vanilla/ui'

export interface AddFriendsButtonProps {
  screenAnalyticsId: string
}

export function AddFriendsButton({ screenAnalyticsId }: AddFriendsButtonProps) {
  const { t } = useLocalization('AddFriendsButton')
  const { push } = useRouterAPI()
  const reportButton = useButtonTelemetry()
  const search = useCallback(() => {
    reportButton({ button: 'SearchForPlayers', screen: screenAnalyticsId })
    push('/add-friend')
  }, [reportButton, screenAnalyticsId, push])
  const text = t('.searchForFriends')
  return (
    <Button variant="primary" inputLegend={text} gamepadIndex={0} onClick={search}>
      {text}
    </Button>
  )
}
