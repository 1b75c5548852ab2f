import worlds from '../../images/play/UI_Menu_WorldsTab.png'
import sunset from '../../images/play/UI_Menu_WorldsTab_Alt01.png'
import retro from '../../images/play/UI_Menu_WorldsTab_Alt02.png'

const drawFrom1To = (count: number) => Math.floor(Math.random() * count) + 1

const RANDOM_RETRO_WORLD = drawFrom1To(9600)
const RANDOM_SUNSET_WORLD = drawFrom1To(100)

export function getWorldIcon(retroDraw: number, sunsetDraw: number): string {
  if (retroDraw === 9600) return retro
  return sunsetDraw === 10 ? sunset : worlds
}

/** Nearly always the usual picture. Whoever is lucky keeps theirs as long as the page lives. */
export const WORLD_ICON = getWorldIcon(RANDOM_RETRO_WORLD, RANDOM_SUNSET_WORLD)
