/*
 * Makes the glyph set whose triggers take the size triggers, not flatTriggers.
 */
import { createGlyphSet } from '../createGlyphSet'
import styles from './ZentroImages.module.css'

export const ZentroImages = /* @__PURE__ */ createGlyphSet(styles, {
  start: ['Menu', 'startZentro'],
  select: ['Select', 'toggleViewZentro'],
  trigger: 'triggers',
})
