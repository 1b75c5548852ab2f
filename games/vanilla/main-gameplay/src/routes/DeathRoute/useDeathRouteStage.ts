import { useRouteIsActive, useRouteIsInBackground } from '@pallix/router'
import { useScreenAnimationEnabled } from '@pallix/ui-primitive'
import {
  useFacetCallback,
  useFacetEffect,
  useFacetMap,
  useFacetState,
  type Facet,
} from '@pallix/vessa'
import type { PlayerRespawnFacet } from '@vanilla/engine-gameplay'
import { useCallback, useRef } from 'react'
import { settleLook } from '../../helper/settleLook'
import { DeathRouteStage } from './DeathRouteStage'

const {
  Start,
  ImmediateRespawnInitialWait,
  OverlayStart,
  ContentPrompt,
  ContentButton,
  ContentEnd,
  Respawning,
  End,
  Hidden,
  Background,
  ContentButtonInstant,
} = DeathRouteStage

/** Milliseconds that each step of the screen takes. */
const STEP = 500
const RETRY_RESWPAN_INTERVAL = 1000

interface Options {
  playerRespawn: Facet<PlayerRespawnFacet>
  immediateRespawn: Facet<boolean>
  historyGoBack: () => void
  onNewShowing: () => void
}

/**
 * Moves the screen through its stages. It is mounted for the page's life, so one death after the
 * other runs through the same state, and each new showing begins at the start.
 */
export function useDeathRouteStage({
  playerRespawn,
  immediateRespawn,
  historyGoBack,
  onNewShowing,
}: Options) {
  const [stage, setStage] = useFacetState<DeathRouteStage>(Hidden)
  const isActive = useRouteIsActive()
  const timer = useRef<ReturnType<typeof setTimeout>>()

  const requestRespawn = useFacetCallback((player) => () => player.respawn(), [], [playerRespawn])
  const requestAgain = useFacetCallback(
    (player) => () => {
      // A player who came back before the page heard of the death never "becomes" alive.
      if (player.isAlive) setStage(End)
      else player.respawn()
    },
    [setStage],
    [playerRespawn],
  )
  const leaveAgain = useFacetCallback(
    (player) => () => {
      if (player.isAlive) historyGoBack()
    },
    [historyGoBack],
    [playerRespawn],
  )

  useFacetEffect(
    (stage, immediateRespawn, isAnimated) => {
      const after = (delay: number, act: () => void) => {
        timer.current = setTimeout(act, delay)
      }
      // Not an animation frame: that one would come before this stage has been drawn.
      const afterDrawing = (next: DeathRouteStage) =>
        after(0, () => {
          settleLook()
          setStage(next)
        })
      const repeat = (act: () => void) =>
        after(RETRY_RESWPAN_INTERVAL, () => {
          // First of all, so that an act which ends this stage also ends the repetition.
          repeat(act)
          act()
        })

      clearTimeout(timer.current)
      if (stage === Start && immediateRespawn) {
        setStage(ImmediateRespawnInitialWait)
        requestRespawn()
      } else if (stage === Start) {
        afterDrawing(OverlayStart)
      } else if (stage === OverlayStart) {
        if (isAnimated) after(STEP, () => setStage(ContentPrompt))
        else setStage(ContentPrompt)
      } else if (stage === ContentPrompt) {
        after(STEP, () => setStage(ContentButton))
      } else if (stage === ContentButtonInstant) {
        afterDrawing(ContentButton)
      } else if (stage === ImmediateRespawnInitialWait || stage === ContentEnd) {
        after(STEP, () => setStage(Respawning))
      } else if (stage === Respawning) {
        repeat(requestAgain)
      } else if (stage === End) {
        historyGoBack()
        // Another death may have come and gone before the page heard of it, and left its screen.
        if (isActive.get() === true) repeat(leaveAgain)
      }
      return () => clearTimeout(timer.current)
    },
    [setStage, isActive, requestRespawn, requestAgain, historyGoBack, leaveAgain],
    [stage, immediateRespawn, useScreenAnimationEnabled()],
  )

  const startOver = useCallback(() => {
    onNewShowing()
    setStage(Start)
  }, [onNewShowing, setStage])

  const isAlive = useFacetMap(({ isAlive }) => isAlive, [], [playerRespawn])
  useFacetEffect(
    (isAlive) => {
      if (isAlive) {
        // Under the game menu the screen can't leave yet; it does so when the menu closes.
        if (stage.get() !== Background) setStage(End)
      } else if (stage.get() === End && isActive.get() === true) {
        // Dead again before the game took the screen away: it may never hear that it had to go.
        startOver()
      }
    },
    [stage, setStage, isActive, startOver],
    [isAlive],
  )

  useFacetEffect(
    (isActive, isInBackground) => {
      if (!isActive) {
        setStage(isInBackground ? Background : Hidden)
      } else if (stage.get() === Background) {
        // The overlay is there again, and the rest fades in over it.
        settleLook()
        setStage(isAlive.get() === true ? End : ContentButtonInstant)
      } else {
        // Whether the player is alive says nothing here: the news may come after the screen.
        startOver()
      }
    },
    [stage, setStage, isAlive, startOver],
    [isActive, useRouteIsInBackground()],
  )

  return [stage, setStage] as const
}
