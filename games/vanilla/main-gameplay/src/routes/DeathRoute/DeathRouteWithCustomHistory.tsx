/*
 * Connects the death screen to the game: it reads the game's facets, takes the stage from
 * useDeathRouteStage and gives DeathComponent both, together with the callbacks for clicks. The
 * hook moves the stage by timers, by the player's life and by the route, while respawn and
 * exitWorld here set it directly. The click count and the secondary button's state outlive a
 * single death, so the hook calls onNewShowing at Start to reset them.
 */
import { useIsLastInputGamepad } from '@pallix/device-information'
import { RenderTrackingEvent } from '@pallix/render-tracking'
import { useScreenAnimationEnabled } from '@pallix/ui-primitive'
import { useFacetCallback, useFacetMap, useSharedFacet } from '@pallix/vessa'
import { telemetryFacet } from '@vanilla/engine'
import {
  activeLevelHardcoreModeSharedFacet,
  immediateRespawnSharedFacet,
  leaveGameSharedFacet,
  playerDeathInfoSharedFacet,
  playerRespawnSharedFacet,
} from '@vanilla/engine-gameplay'
import { useCallback, useRef } from 'react'
import { useShouldShowOverlay } from '../../hooks/useShouldShowOverlay'
import { DeathComponent } from './DeathComponent'
import { DeathRouteStage } from './DeathRouteStage'
import { useDeathRouteStage } from './useDeathRouteStage'
import { useSecondaryButton } from './useSecondaryButton'

const GAME_MENU = '/gameplay/menu'

export interface DeathRouteWithCustomHistoryProps {
  historyGoBack: () => void
  historyPush: (path: string) => void
}

/** Asks the game for what the player chooses, and leaves once the player is alive. */
export function DeathRouteWithCustomHistory({
  historyGoBack,
  historyPush,
}: DeathRouteWithCustomHistoryProps) {
  const playerRespawn = useSharedFacet(playerRespawnSharedFacet)
  const immediateRespawn = useFacetMap(
    ({ immediateRespawn }) => immediateRespawn === true,
    [],
    [useSharedFacet(immediateRespawnSharedFacet)],
  )
  const clicksBesideButtons = useRef(0)
  const isLastInputGamepad = useIsLastInputGamepad()
  const secondaryButton = useSecondaryButton(isLastInputGamepad)

  // Taken out because useSecondaryButton returns a new object on each render, while reset itself
  // is memoized. Depending on the object would renew onNewShowing every time, and the stage effect
  // that lists it would run again and restart its timer.
  const resetSecondaryButton = secondaryButton.reset
  const onNewShowing = useCallback(() => {
    resetSecondaryButton()
    clicksBesideButtons.current = 0
  }, [resetSecondaryButton])

  const [stage, setStage] = useDeathRouteStage({
    playerRespawn,
    immediateRespawn,
    historyGoBack,
    onNewShowing,
  })

  const reportRespawn = useFacetCallback(
    (telemetry) => () =>
      telemetry.fireEventButtonPressed('Respawn_Player_Button_PallixUI', {
        nonActionableClickCount: String(clicksBesideButtons.current),
      }),
    [],
    [useSharedFacet(telemetryFacet)],
  )
  const respawn = useFacetCallback(
    (player) => () => {
      // Once the stage is ContentEnd, a further click sends neither a second report nor a second
      // request.
      if (stage.get() !== DeathRouteStage.ContentButton) return
      reportRespawn()
      // Before the request: the game may bring the player back inside the call.
      setStage(DeathRouteStage.ContentEnd)
      // If this brings nobody back, ContentEnd passes to Respawning after 500 ms, which asks again
      // every 1000 ms, so first about 1500 ms after the click.
      player.respawn()
    },
    [stage, setStage, reportRespawn],
    [playerRespawn],
  )
  const openGameMenu = useCallback(() => {
    if (stage.get() === DeathRouteStage.ContentButton) historyPush(GAME_MENU)
  }, [stage, historyPush])
  // ExitingWorld has no entry in the timetable, so no timer leads out of it.
  const exitWorld = useFacetCallback(
    (game) => () => {
      setStage(DeathRouteStage.ExitingWorld)
      game.leaveGame()
    },
    [setStage],
    [useSharedFacet(leaveGameSharedFacet)],
  )
  const countClick = useCallback(() => void clicksBesideButtons.current++, [])

  // The meaningful event waits for the stage where this path settles. With animation that is
  // ContentButton, about 1000 ms after Start; with immediate respawn it is Respawning, about 500
  // ms after, as ContentButton is not on that way.
  return (
    <>
      <RenderTrackingEvent type="contentful" renderingCompleted />
      <RenderTrackingEvent
        type="meaningful"
        renderingCompleted={useFacetMap(
          (stage, immediateRespawn) =>
            stage ===
            (immediateRespawn ? DeathRouteStage.Respawning : DeathRouteStage.ContentButton),
          [],
          [stage, immediateRespawn],
        )}
      />
      <DeathComponent
        stage={stage}
        deathInfo={useFacetMap(
          ({ deathInfo }) => deathInfo,
          [],
          [useSharedFacet(playerDeathInfoSharedFacet)],
        )}
        isHardcoreMode={useFacetMap(
          ({ isHardcoreMode }) => isHardcoreMode === true,
          [],
          [useSharedFacet(activeLevelHardcoreModeSharedFacet)],
        )}
        isScreenAnimationEnabled={useScreenAnimationEnabled()}
        isSecondaryButtonVisible={secondaryButton.isVisible}
        shouldShowOverlay={useShouldShowOverlay()}
        onClickRespawn={respawn}
        onClickGameMenu={openGameMenu}
        onClickExit={exitWorld}
        onClickNonInteractive={countClick}
      />
    </>
  )
}
