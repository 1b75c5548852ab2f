/*
 * Makes the glyph set where select shows Touchpad at the size sharePS5.
 */
import { createGlyphSet } from '../createGlyphSet'
import styles from './PS5Images.module.css'

export const PS5Images = /* @__PURE__ */ createGlyphSet(styles, {
  start: ['Menu', 'optionsPS5'],
  select: ['Touchpad', 'sharePS5'],
  trigger: 'flatTriggers',
})
