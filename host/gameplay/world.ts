/*
 * Puts the world beneath the page's history, keeps the furnace running and offers buttons for what
 * a player can do there. The buttons act on the history or the other parts. The bar then follows
 * the history, by listening to the same updates that the page gets.
 */
import type { History } from '../core/router'
import type { Game } from '../game'
import type { Gameplay } from './index'
import picture from './images/world.png?inline'

/** Where a player is who looks at no screen of the page. */
export const WORLD = '/world'

/** The world itself, behind the page and under everything in the history. */
export function world(game: Game, history: History, { life, bed, containers, packs }: Gameplay) {
  // `/gameplay/hud` alone becomes `/world`, `/gameplay/hud`, so going back from the first page
  // ends in the world.
  if (history.list[0].pathname !== WORLD) {
    history.list = [{ pathname: WORLD, search: '', hash: '', state: '' }, ...history.list]
  }
  setInterval(containers.smelt, 1000)

  const packSets = ['copper', 'ice', 'none'] as const
  let nextPack = 0
  const things = {
    'Fall into lava': life.die,
    'Go to bed': bed.sleep,
    'Open the furnace': () => history.push('/gameplay/furnace', ''),
    'Hot bar': () => history.push('/gameplay/hud', ''),
    'Another pack': () => packs.useSet(packSets[nextPack++ % packSets.length]),
  }
  const bar = document.createElement('div')
  Object.assign(bar.style, {
    position: 'fixed',
    bottom: '16px',
    left: '16px',
    right: '16px',
    display: 'none',
    flexFlow: 'row wrap',
    justifyContent: 'center',
    gap: '8px',
  })
  for (const [name, act] of Object.entries(things)) {
    const button = document.createElement('button')
    button.textContent = name
    button.onclick = act
    bar.append(button)
  }

  // Waits for the document, as the body may not exist yet when this runs.
  document.addEventListener('DOMContentLoaded', () => {
    document.body.style.background = `center / cover url(${picture})`
    document.body.style.imageRendering = 'pixelated'
    document.body.append(bar)
  })
  // The game sends this only after the page has asked for the facet, so the bar stays hidden until
  // then.
  game.engine.on('facet:updated:core.router', () => {
    const isHere = history.list[history.list.length - 1].pathname === WORLD
    bar.style.display = isHere ? 'flex' : 'none'
  })
}
