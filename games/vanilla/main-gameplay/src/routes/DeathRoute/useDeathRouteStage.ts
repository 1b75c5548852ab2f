import { useRouteIsActive, useRouteIsInBackground } from '@pallix/router'
import { useScreenAnimationEnabled } from '@pallix/ui-primitive'
import {
  NO_VALUE,
  useFacetCallback,
  useFacetEffect,
  useFacetMap,
  useFacetState,
  type Facet,
} from '@pallix/vessa'
import type { PlayerRespawnFacet } from '@vanilla/engine-gameplay'
import { useCallback } from 'react'
import { leaveUntilGone } from '../../helper/leaveUntilGone'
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

const STEP = 500
const RETRY_RESWPAN_INTERVAL = 1000

/** How long a stage lasts that ends by itself, in milliseconds, and what follows it. */
const timetable: Partial<Record<DeathRouteStage, [duration: number, next: DeathRouteStage]>> = {
  // Drawn once in its first look. An animation frame would end before that.
  [Start]: [0, OverlayStart],
  [OverlayStart]: [STEP, ContentPrompt],
  [ContentPrompt]: [STEP, ContentButton],
  [ContentButtonInstant]: [0, ContentButton],
  [ImmediateRespawnInitialWait]: [STEP, Respawning],
  [ContentEnd]: [STEP, Respawning],
}

/** Where it leads, from the present stage, when something happens to the screen or the player. */
const reactions = {
  // Whether the player is alive says nothing here: the news may come after the screen.
  shown: (stage) => (stage === Background ? ContentButtonInstant : Start),
  covered: () => Background,
  hidden: () => Hidden,
  // Under the game menu the screen can't leave yet; it does so when the menu closes.
  revived: (stage) => (stage === Background || stage === Hidden ? stage : End),
  // Dead again before the game took the screen away: it may never hear that it had to go.
  died: (stage) => (stage === End ? Start : stage),
} satisfies Record<string, (stage: DeathRouteStage) => DeathRouteStage>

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
  const enter = useCallback(
    (next: DeathRouteStage) => {
      settleLook()
      setStage(next)
    },
    [setStage],
  )

  const requestRespawn = useFacetCallback((player) => () => player.respawn(), [], [playerRespawn])
  /** As the game knows it now, which the page may not have heard yet. */
  const isPlayerAlive = useFacetCallback(
    (player) => () => player.isAlive,
    [],
    [playerRespawn],
    false,
  )

  useFacetEffect(
    (stage, immediateRespawn, isAnimated) => {
      const isChoice = stage === ContentButton || stage === ContentButtonInstant
      // Who was revived before the page heard of the death, or under the game menu, need not choose.
      if (isChoice && isPlayerAlive()) return enter(End)
      if (stage === End) return leaveUntilGone(historyGoBack, isPlayerAlive)
      if (stage === Respawning) {
        const retry = () => (isPlayerAlive() ? enter(End) : requestRespawn())
        const timer = setInterval(retry, RETRY_RESWPAN_INTERVAL)
        return () => clearInterval(timer)
      }
      if (stage === Start) onNewShowing()
      if (stage === Start && immediateRespawn) {
        enter(ImmediateRespawnInitialWait)
        return void requestRespawn()
      }
      if (stage === OverlayStart && !isAnimated) return enter(ContentPrompt)

      const follower = timetable[stage]
      if (!follower) return
      const [duration, next] = follower
      const timer = setTimeout(() => enter(next), duration)
      return () => clearTimeout(timer)
    },
    [enter, isPlayerAlive, requestRespawn, historyGoBack, onNewShowing],
    [stage, immediateRespawn, useScreenAnimationEnabled()],
  )

  const react = useCallback(
    (happening: keyof typeof reactions) => {
      const present = stage.get()
      if (present !== NO_VALUE) enter(reactions[happening](present))
    },
    [stage, enter],
  )
  useFacetEffect(
    (isAlive) => react(isAlive ? 'revived' : 'died'),
    [react],
    [useFacetMap(({ isAlive }) => isAlive, [], [playerRespawn])],
  )
  useFacetEffect(
    (isActive, isInBackground) => react(isActive ? 'shown' : isInBackground ? 'covered' : 'hidden'),
    [react],
    [useRouteIsActive(), useRouteIsInBackground()],
  )

  return [stage, setStage] as const
}
