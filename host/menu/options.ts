/*
 * Registers what the player has set: the interface chosen for each screen, the general options,
 * the layout of the play screen and the warnings that are no longer wanted. Each of these goes
 * through `remembered` with the name of its facet as key and a set of first values. The simulation
 * distances are a fixed list, so they are registered but neither remembered nor returned.
 */
import {
  NOTIFICATION_OPTIONS_FACET,
  OPTIONS_FACET,
  PlayScreenWorldLayoutMode,
  SCREEN_SPECIFIC_OPTIONS_FACET,
  SCREEN_TECH_STACK_FACET,
  SIMULATION_DISTANCE_FACET,
  TouchControlSchemeEnum,
  UITechStack,
  type NotificationOptionsFacet,
  type OptionsFacet,
  type ScreenSpecificOptionsFacet,
  type ScreenTechStackFacet,
  type SimulationDistanceFacet,
} from '@vanilla/engine'
import type { History } from '../core/router'
import type { Game } from '../game'
import { remembered } from '../remembered'

/** What players have set. It survives a reload. */
export function options(game: Game, history: History) {
  // `chosen` isn't part of the facet's own type. It is added here so that both methods can reach
  // it through `this`.
  const techStack = game.service<
    ScreenTechStackFacet & { chosen: Record<string, UITechStack | undefined> }
  >(SCREEN_TECH_STACK_FACET, {
    chosen: remembered(SCREEN_TECH_STACK_FACET, {}),
    getTechStackForScreen(screen) {
      // A screen without a choice, or with `undefined` stored for it, falls back to this one.
      return this.chosen[screen] ?? UITechStack.PallixUI
    },
    selectTechStackForScreen(screen, techStack) {
      // Has to come before the history is replaced, so that the new choice is there when the
      // screen is worked out again.
      this.chosen[screen] = techStack
      // The screen that shows can be another one now.
      const { pathname, search } = history.list[history.list.length - 1]
      // Puts the same address in place of the last entry. A push would add a step, and going back
      // would lead to the same page.
      history.replace(pathname + search, '')
    },
  })
  game.facet<SimulationDistanceFacet>(SIMULATION_DISTANCE_FACET, {
    simulationDistanceOptions: [4, 6, 8, 10, 12],
  })
  return {
    techStack,
    general: game.facet<OptionsFacet>(
      OPTIONS_FACET,
      remembered(OPTIONS_FACET, {
        renderDistance: 24,
        defaultRenderDistance: 16,
        showRenderDistanceWarningModal: true,
        touchControlScheme: TouchControlSchemeEnum.TOUCH,
        showTouchControlSelectionScreen: false,
        playVideoInTouchControlSelectionScreen: true,
        useMobileDataOnce: false,
      }),
    ),
    screens: game.facet<ScreenSpecificOptionsFacet>(
      SCREEN_SPECIFIC_OPTIONS_FACET,
      remembered(SCREEN_SPECIFIC_OPTIONS_FACET, {
        playScreenWorldLayoutMode: PlayScreenWorldLayoutMode.Default,
      }),
    ),
    notifications: game.facet<NotificationOptionsFacet>(
      NOTIFICATION_OPTIONS_FACET,
      remembered(NOTIFICATION_OPTIONS_FACET, {
        doNotShowOldWorldsWarning: false,
        doNotShowHiddenLocalWorldsWarning: false,
        doNotShowHiddenAlternativeStorageWorldsWarning: false,
        doNotShowUsingExternalStorageWarning: false,
        doNotShowAlternativeStorageHasWorlds: false,
        doNotShowMultiplayerIpSafetyWarning: false,
        doNotShowMultiplayerOnlineSafetyWarning: false,
        doNotShowHardcoreModeWarning: false,
        doNotShowAddFriendTutorialMessage: false,
      }),
    ),
  }
}
