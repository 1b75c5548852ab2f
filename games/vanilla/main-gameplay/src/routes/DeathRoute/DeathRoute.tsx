import { useRouterAPI } from '@pallix/router'
import { DeathRouteWithCustomHistory } from './DeathRouteWithCustomHistory'

/** The screen of a player who has died. */
export function DeathRoute() {
  const { goBack, push } = useRouterAPI()
  return <DeathRouteWithCustomHistory historyGoBack={goBack} historyPush={push} />
}
