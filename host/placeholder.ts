import type { History } from './core/router'
import type { Game } from './game'
import { WORLD } from './gameplay/world'
import { RUNNING } from './menu/running'

/** What can be done on one of the game's own screens. */
export interface Offer {
  label: string
  act: () => void
}

/**
 * Stands for the game's own screens: paths that the page does not draw show their address, what
 * they offer, and a way back. The page tells only of the first of several such paths in a row, so
 * after that the placeholder looks for itself whether something is drawn.
 */
export function placeholder(
  game: Game,
  history: History,
  offerAt: (pathname: string) => Offer | undefined,
  /** Whether the game draws a screen of its own over the page's. */
  isCovered: (pathname: string) => boolean,
) {
  const box = document.createElement('div')
  const path = document.createElement('p')
  const back = document.createElement('button')
  back.textContent = 'Back'
  back.onclick = () => history.goBack()
  const offered = document.createElement('button')
  offered.onclick = () => offerAt(here())?.act()
  box.append(path, offered, back)
  Object.assign(box.style, {
    position: 'fixed',
    inset: '0',
    zIndex: '1000',
    display: 'none',
    alignItems: 'center',
    justifyContent: 'center',
    gap: '16px',
    background: '#24303c',
    color: '#fff',
    font: '20px sans-serif',
  })
  document.addEventListener('DOMContentLoaded', () => {
    document.body.append(box)
    if (isCovered(here())) show()
  })

  let announced = ''
  const here = () => history.list[history.list.length - 1].pathname
  const show = () => {
    const pathname = here()
    if (pathname === WORLD) return void (box.style.display = 'none')
    path.textContent = pathname.startsWith(RUNNING)
      ? `World running: ${decodeURIComponent(pathname.slice(RUNNING.length))}`
      : `The game’s own screen: ${pathname}`
    const offer = offerAt(pathname)
    offered.textContent = offer?.label ?? ''
    offered.style.display = offer ? '' : 'none'
    box.style.display = 'flex'
  }
  const isPageEmpty = () => {
    const page = document.getElementById('root')
    const pictures = Array.from(page?.querySelectorAll('img') ?? [])
    return !page?.innerText.trim() && !pictures.some((picture) => picture.offsetParent)
  }
  const isShown = () => box.style.display !== 'none'

  // Before the page hears of the key, which may open such a screen with it.
  const leave = ({ key }: KeyboardEvent) => {
    if (key === 'Escape' && isShown() && isPageEmpty()) history.goBack()
  }
  window.addEventListener('keydown', leave, { capture: true })
  const look = () => {
    if (here() === announced) return
    if (isPageEmpty() || isCovered(here())) show()
    else box.style.display = 'none'
  }
  // With late answers the page can speak of a path that the game has left already. The next one is
  // then looked at when the page hears of it.
  let known = ''
  let isBehind = false
  game.engine.on('core:routing:not-found', () => {
    isBehind = known !== here()
    announced = isBehind ? '' : known
    if (!isBehind) show()
  })
  game.engine.on('facet:updated:core.router', () => {
    known = here()
    if (isCovered(known)) return show()
    if (!isShown() && !isBehind) return
    isBehind = false
    // Again once the last screen has slid out and a new one has brought its content.
    for (const wait of [50, 600, 2000]) setTimeout(look, wait)
  })
}
