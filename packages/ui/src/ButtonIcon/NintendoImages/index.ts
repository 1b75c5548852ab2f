/*
 * Makes the glyph set where select shows Select and both triggers are flat.
 */
import { createGlyphSet } from '../createGlyphSet'
import styles from './NintendoImages.module.css'

export const NintendoImages = /* @__PURE__ */ createGlyphSet(styles, {
  start: ['Menu', 'homeNintendo'],
  select: ['Select', 'minusNintendo'],
  trigger: 'flatTriggers',
})
