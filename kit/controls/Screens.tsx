/*
 * Registers two routes whose screens are built from the same frame and the same counting button.
 * Each screen also has a button that changes the route, by a push on the way there and by the
 * router's goBack on the way back. The second screen starts a timer when it mounts and shows one
 * more button when the timer fires.
 */
import { useEffect, type ReactNode } from 'react'
import { Route, Switch, useRouterAPI } from '@pallix/router'
import { Button, RouteSlideTransition, Typography } from '@pallix/ui'
import { Mount, useFacetMap, useFacetState } from '@pallix/vessa'
import { Ground } from '../Ground'
import styles from './controls.module.css'

const PATH = '/kit/Screens'

/**
 * Two screens that give their buttons the same names. The first stays mounted under the second, where
 * a button comes late; `?at=/kit/Screens/friends?alias=late` sends the focus to it.
 */
export default function Screens() {
  return (
    <Switch>
      <Route route={PATH} component={Worlds} transitionComponent={RouteSlideTransition} />
      <Route
        route={`${PATH}/friends`}
        component={Friends}
        transitionComponent={RouteSlideTransition}
      />
    </Switch>
  )
}

/** It counts how often it was pressed. */
function PlayButton() {
  // The state belongs to the instance, so the button on each screen keeps its own count although
  // both carry the alias play.
  const [count, setCount] = useFacetState(0)
  return (
    <Button gamepadAlias="play" onClick={() => setCount((count) => count + 1)} inputLegend="Play">
      {useFacetMap((count) => `Play: ${count}`, [], [count])}
    </Button>
  )
}

function Screen({ title, children }: { title: string; children: ReactNode }) {
  return (
    <Ground>
      <div className={styles.narrow}>
        <Typography type="header5A">{title}</Typography>
        {children}
      </div>
    </Ground>
  )
}

function Worlds() {
  const { push } = useRouterAPI()
  return (
    <Screen title="Worlds">
      <PlayButton />
      <Button gamepadAlias="go" onClick={() => push(`${PATH}/friends`)} inputLegend="Open">
        To friends
      </Button>
    </Screen>
  )
}

function Friends() {
  const { goBack } = useRouterAPI()
  // Drives the Mount below, so the late button and its alias are absent until this turns true.
  const [isLateShown, setIsLateShown] = useFacetState(false)
  useEffect(() => {
    const timer = setTimeout(() => setIsLateShown(true), 1000)
    // If the screen unmounts within the second, the timer is cancelled and the setter is not
    // called for a screen that is gone.
    return () => clearTimeout(timer)
  }, [setIsLateShown])
  return (
    <Screen title="Friends">
      <PlayButton />
      <Button gamepadAlias="go" onClick={goBack} inputLegend="Back">
        To worlds
      </Button>
      <Mount when={isLateShown}>
        <Button gamepadAlias="late" inputLegend="Join">
          Just come online
        </Button>
      </Mount>
    </Screen>
  )
}
