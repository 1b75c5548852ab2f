import type { History } from '../core/router'

/** The beginning of the path of a running world. */
export const RUNNING = '/running/'

/** Screens that stand between a press and the world. Whoever leaves the world is back before them. */
const questions = [
  '/online-play-warning/',
  '/play/touch-control-selection/',
  '/touch-control-selection',
]

/** Takes the player into a world, which is a page of the game. */
export function enterWorld(history: History, worldId: string) {
  const path = RUNNING + encodeURIComponent(worldId)
  const { pathname } = history.list[history.list.length - 1]
  if (questions.some((question) => pathname.startsWith(question))) history.replace(path, '')
  else history.push(path, '')
}
