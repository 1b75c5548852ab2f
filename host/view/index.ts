import { drawPictures } from './pictures'
import { takePixels } from './pixelStyles'
import { readStyleRules } from './styleRules'

/** What the game's view has and a browser lacks. The view itself is left as it is. */
if (!('topPX' in document.documentElement.style)) {
  takePixels()
  drawPictures()
  readStyleRules()
}
